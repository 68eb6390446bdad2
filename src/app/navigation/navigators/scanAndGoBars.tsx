import type { TopBarParams } from '@/components/screen/ScreenParams';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { ZOVPaymentSecurityHeaderIcon } from '@/features/scan/scanPayment/ZOVPaymentSecurityHeaderIcon';

import { ScanAndGoMenu } from './ScanAndGoMenu';
import { titled } from './titled';

/** Params of a route whose top bar holds the menu of the visit. */
export const withMenu = (title: string, topBar?: TopBarParams) =>
  titled(title, { rightButtons: [{ component: ScanAndGoMenu }], ...topBar });

/** The same for the screens that a visit begins with: going back leaves the store. */
export const asFirstScreen = (title: string, topBar?: TopBarParams) =>
  withMenu(title, { onBackButtonPress: () => replaceToHome(), ...topBar });

export const isSafe = (title: string, topBar?: TopBarParams) =>
  titled(title, { rightButtons: [{ component: ZOVPaymentSecurityHeaderIcon }], ...topBar });
