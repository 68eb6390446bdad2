/*
 * Maps the entry ids that the home modules may name to an icon, a label and an action for the
 * menu. The menu screen looks up each id from the store here and leaves out those that give
 * undefined, so a new id shows up only once it is listed. The order of this map has no effect on
 * the screen, which follows the order of the list in the store. One icon, that of the express
 * cashier, depends on the brand.
 */
import { brandSelect } from '@/core/brand';
import {
  pushToAbout,
  pushToChatbot,
  pushToContact,
  pushToDigitalWallet,
  pushToExpressCashier,
  pushToFaq,
  pushToFindStores,
  pushToMyAccount,
  pushToMyEconomy,
  pushToMyPrizes,
  pushToNotifications,
  pushToPreferences,
  pushToResetPassword,
  pushToSavedCards,
  pushToTaxCoupon,
  pushToTutorial,
} from '@/core/navigation/fidelityStack';
import type { IconName } from '@/theme/icons/iconList';

/**
 * The actions only push a screen and don't switch tabs. Whoever runs one has to jump to the
 * loyalty tab first, as openInFidelity does in the menu screen.
 */
interface MenuItem {
  readonly icon: IconName;
  /**
   * A text key, not the finished text; the menu row uses it both for the visible label and for
   * accessibility.
   */
  readonly label: string;
  /** Opens a screen of the loyalty tab. */
  readonly open: () => void;
}

/** What the menu knows of the entries that the home modules may name. */
export const menuEntries: Readonly<Record<string, MenuItem | undefined>> = {
  'my-account': { icon: 'account', label: 'drawer-menu:menu-items:account', open: pushToMyAccount },
  'change-password': { icon: 'lock3', label: 'drawer-menu:menu-items:change-password', open: pushToResetPassword },
  'my-preferences': { icon: 'preferences', label: 'drawer-menu:menu-items:my-preferences', open: pushToPreferences },
  notifications: { icon: 'notification', label: 'drawer-menu:menu-items:notifications', open: pushToNotifications },
  'saved-cards': { icon: 'credit-card', label: 'drawer-menu:menu-items:save-cards', open: pushToSavedCards },
  'tax-coupon': { icon: 'receipt', label: 'drawer-menu:menu-items:tax-coupon', open: pushToTaxCoupon },
  wallet: { icon: 'wallet2', label: 'drawer-menu:menu-items:wallet', open: pushToDigitalWallet },
  'my-prizes': { icon: 'my-prizes', label: 'common:my-prizes', open: pushToMyPrizes },
  'my-economy': { icon: 'piggy-bank', label: 'drawer-menu:menu-items:my-economy', open: pushToMyEconomy },
  'express-cashier': {
    icon: brandSelect<IconName>({ ru: 'express', ke: 'clock-plus' }),
    label: 'express-cashier:header-title',
    open: pushToExpressCashier,
  },
  stores: { icon: 'store2', label: 'drawer-menu:menu-items:stores', open: pushToFindStores },
  chatbot: { icon: 'chat', label: 'chatbot:name', open: pushToChatbot },
  faq: { icon: 'faq', label: 'drawer-menu:menu-items:faq', open: pushToFaq },
  'contact-us': { icon: 'contact', label: 'drawer-menu:menu-items:contact-us', open: pushToContact },
  tutorial: { icon: 'tutorial', label: 'drawer-menu:menu-items:tutorial', open: pushToTutorial },
  brand: { icon: 'brand-simplified-logo', label: 'drawer-menu:menu-items:app', open: pushToAbout },
};
