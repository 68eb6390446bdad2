import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { TAB } from '@/core/navigation/rootRoutes';

const { SCREEN } = FIDELITY_STACK;

/** Text keys of what the menu and the home call a place, where its route is called otherwise. */
export const placeNames: Readonly<Record<string, string | undefined>> = {
  [TAB.TAB_QR]: 'drawer-menu:menu-items:scan-qr-code',
  [SCREEN.AVAILABLE_STORES]: 'screen-not-available:stores',
  [SCREEN.EXPRESS_CASHIER]: 'express-cashier:header-title',
  [SCREEN.FIND_STORES]: 'drawer-menu:menu-items:stores',
  [SCREEN.MGM_CREATE_SHARE]: 'home-section:member-get-member:title',
  [SCREEN.MY_PRIZES]: 'common:my-prizes',
};
