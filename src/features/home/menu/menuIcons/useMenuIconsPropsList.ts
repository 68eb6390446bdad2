/*
 * Supplies the table of targets for the menu's main list. `MenuIcons` looks up the ids from the
 * home modules in it, so an entry shows only if the store's list names it, and the order here
 * doesn't matter. Most targets are screens of the loyalty tab, opened through `inFidelity`; the
 * others dispatch an action, open a web page or switch tabs. Two entries also take data from the
 * app settings, which may not be there yet.
 */
import settings from '#settings';
import type { AppSettings } from '@/core/appSettings/types';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVMenuLinksEnum } from '@/core/enums/ZOVMenuLinksEnum';
import type { TextKey } from '@/core/getText';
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
  pushToShopAndGoPurchaseHistory,
  pushToTaxCoupon,
  pushToTutorial,
} from '@/core/navigation/fidelityStack';
import { jumpToGuidedPurchaseFidelity } from '@/core/navigation/guidedPurchaseFidelityStack';
import { jumpTo } from '@/core/navigation/navigate';
import { pushToWebView } from '@/core/navigation/openPage';
import { TAB } from '@/core/navigation/rootRoutes';
import { setCurrentEcom } from '@/core/shop/actions';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { PrizeToggleService } from '@/core/toggles/PrizeToggleService';
import { brandSelect } from '@/environments/brand';
import { removeLoggedUser } from '@/features/account/customer/actions';
import { checkFlowUserToFastMenu } from '@/features/creditCard/offer/actions';
import { fetchMyOrders } from '@/features/orders/myOrders/actions';
import { openCourier } from '@/features/stores/nearestStore/openCourier';
import { handleMobilePaymentNavigation } from '@/features/stores/tillIdentification/actions';
import type { IconName } from '@/theme/icons/iconList';

import { inFidelity } from '../inFidelity';

/**
 * Unlike a shortcut of the fast row, an entry has no action to run beforehand: `MenuIcons` calls
 * `onPress` alone, so any preparation belongs inside it.
 */
export interface MenuIcon {
  readonly iconName: IconName;
  /**
   * Must be a text key, because the row passes it to `textKey`. It also ends up in the row's test
   * id and in analytics, so changing a key affects both.
   */
  readonly label: TextKey;
  readonly onPress: () => void;
}

/**
 * Merges a further field into the settings interface. This affects types only and adds no value at
 * run time. Both the object and its link are optional, so readers have to handle either being
 * absent.
 */
declare module '@/core/appSettings/types' {
  interface AppSettings {
    readonly get_ninjas?: { readonly link?: string };
  }
}

/**
 * One shared object for the time without settings. An object created inside the selector would be
 * a new reference at each call, and the component would render again after every store change.
 */
const none: AppSettings = {};
const selectSettings = ({ appSettings }: RootState) => appSettings.settings ?? none;

/** Icon, label and target of each menu entry that the home modules may name. */
export function useMenuIconsPropsList(): Readonly<Partial<Record<ZOVMenuLinksEnum, MenuIcon>>> {
  const dispatch = useAppDispatch();
  // Both values are undefined while there are no settings. The press handlers below keep the
  // values of the render that created them, and a settings change brings a render with new
  // handlers.
  const { get_ninjas: services, telvo_delivery: telvo } = useAppSelector(selectSettings);

  // Needs several steps, unlike the other targets, and therefore stands outside the table.
  const openOrders = () => {
    // The shop is switched before the orders are requested, so whatever handles the request runs
    // after the switch. With the order reversed, the request could still meet the shop that was
    // open before.
    dispatch(setCurrentEcom(ZOVEcomTypeEnum.STORE));
    dispatch(fetchMyOrders(null, false, 0));
    // Opens the tab without waiting for the orders to arrive.
    jumpTo(TAB.TAB_MY_ORDERS);
  };

  // `inFidelity(...)` runs while the table is built but opens nothing then; it returns the handler
  // for the press. Its timer is shared, so if two entries are pressed while the tab is still
  // mounting, only the later screen opens. The prize toggle is also read here, so a change to it
  // shows at the next render and not at once.
  return {
    [ZOVMenuLinksEnum.MY_ACCOUNT]: {
      iconName: 'account',
      label: 'drawer-menu:menu-items:account',
      onPress: inFidelity(pushToMyAccount),
    },
    [ZOVMenuLinksEnum.CHANGE_PASSWORD]: {
      iconName: 'lock3',
      label: 'drawer-menu:menu-items:change-password',
      onPress: inFidelity(pushToResetPassword),
    },
    [ZOVMenuLinksEnum.MY_PREFERENCES]: {
      iconName: 'preferences',
      label: 'drawer-menu:menu-items:my-preferences',
      onPress: inFidelity(pushToPreferences),
    },
    [ZOVMenuLinksEnum.MY_ORDERS]: {
      iconName: 'truck-fast',
      label: 'drawer-menu:menu-items:my-orders',
      onPress: openOrders,
    },
    [ZOVMenuLinksEnum.NOTIFICATIONS]: {
      iconName: 'notification',
      label: 'drawer-menu:menu-items:notifications',
      onPress: inFidelity(pushToNotifications),
    },
    [ZOVMenuLinksEnum.SAVED_CARDS]: {
      iconName: 'credit-card',
      label: 'drawer-menu:menu-items:save-cards',
      onPress: inFidelity(pushToSavedCards),
    },
    [ZOVMenuLinksEnum.TAX_COUPON]: {
      iconName: 'receipt',
      label: 'drawer-menu:menu-items:tax-coupon',
      onPress: inFidelity(pushToTaxCoupon),
    },
    [ZOVMenuLinksEnum.WALLET]: {
      iconName: 'wallet2',
      label: 'drawer-menu:menu-items:wallet',
      onPress: inFidelity(pushToDigitalWallet),
    },
    [ZOVMenuLinksEnum.MY_DISCOUNT]: {
      iconName: 'discount',
      label: 'drawer-menu:menu-items:guided-purchase',
      onPress: inFidelity(jumpToGuidedPurchaseFidelity),
    },
    [ZOVMenuLinksEnum.MY_PRIZES]: {
      iconName: 'my-prizes',
      label: PrizeToggleService.isNewLayoutMyPrizes() ? 'drawer-menu:menu-items:my-prizes' : 'common:my-prizes',
      onPress: inFidelity(pushToMyPrizes),
    },
    [ZOVMenuLinksEnum.QR_CODES]: {
      iconName: 'scan-qr-code',
      label: 'drawer-menu:menu-items:scan-qr-code',
      onPress: () => dispatch(handleMobilePaymentNavigation()),
    },
    [ZOVMenuLinksEnum.BLOG]: {
      // "ke" has no outlined icon.
      iconName: brandSelect<IconName>({ ru: 'blog-outline', ke: 'blog' }),
      label: 'drawer-menu:menu-items:ruvena-blog',
      // The page's title uses the same text key as the entry.
      onPress: () => pushToWebView(settings.URL_BLOG, 'drawer-menu:menu-items:ruvena-blog'),
    },
    [ZOVMenuLinksEnum.TUTORIAL]: {
      iconName: 'tutorial',
      label: 'drawer-menu:menu-items:tutorial',
      onPress: inFidelity(pushToTutorial),
    },
    [ZOVMenuLinksEnum.FAQ]: {
      iconName: 'faq',
      label: 'drawer-menu:menu-items:faq',
      onPress: inFidelity(pushToFaq),
    },
    [ZOVMenuLinksEnum.CONTACT_US]: {
      iconName: 'contact',
      label: 'drawer-menu:menu-items:contact-us',
      onPress: inFidelity(pushToContact),
    },
    [ZOVMenuLinksEnum.LOGOUT]: {
      iconName: 'exit',
      label: 'drawer-menu:menu-items:logout',
      // Only dispatches; the handler itself neither asks for confirmation nor navigates.
      onPress: () => dispatch(removeLoggedUser()),
    },
    [ZOVMenuLinksEnum.GET_NINJAS]: {
      iconName: 'get-ninjas',
      label: 'drawer-menu:menu-items:get-ninjas',
      onPress: () => pushToWebView(services?.link ?? '', 'home:buttons:getninja:title'),
    },
    [ZOVMenuLinksEnum.STORES]: {
      iconName: 'store2',
      label: 'drawer-menu:menu-items:stores',
      onPress: inFidelity(pushToFindStores),
    },
    [ZOVMenuLinksEnum.BRAND]: {
      iconName: 'brand-simplified-logo',
      label: 'drawer-menu:menu-items:app',
      onPress: inFidelity(pushToAbout),
    },
    [ZOVMenuLinksEnum.EXPRESS_CASHIER]: {
      iconName: brandSelect<IconName>({ ru: 'express', ke: 'clock-plus' }),
      label: 'express-cashier:header-title',
      onPress: inFidelity(pushToExpressCashier),
    },
    [ZOVMenuLinksEnum.SHOPGO_HISTORY]: {
      iconName: 'my-order',
      label: 'menu:shopgo-history',
      onPress: inFidelity(pushToShopAndGoPurchaseHistory),
    },
    [ZOVMenuLinksEnum.MY_ECONOMY]: {
      iconName: 'piggy-bank',
      label: 'drawer-menu:menu-items:my-economy',
      onPress: inFidelity(pushToMyEconomy),
    },
    [ZOVMenuLinksEnum.CHATBOT]: { iconName: 'chat', label: 'chatbot:name', onPress: inFidelity(pushToChatbot) },
    [ZOVMenuLinksEnum.TELVO_DELIVERY]: {
      iconName: 'telvo-delivery-menu',
      label: 'common:telvo-delivery',
      // `telvo` is passed on as it is, undefined included, and the press doesn't wait for the
      // result.
      onPress: () => void openCourier(telvo),
    },
    [ZOVMenuLinksEnum.NUR]: {
      iconName: 'credit-card',
      label: 'drawer-menu:menu-items:nur',
      // The same action as the shortcut of this name in the fast row, so both places start the
      // same flow.
      onPress: () => dispatch(checkFlowUserToFastMenu()),
    },
  };
}
