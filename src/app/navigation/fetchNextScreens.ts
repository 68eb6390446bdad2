import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { TAB } from '@/core/navigation/rootRoutes';
import { OrbyEntry } from '@/partner-sdk';
import { preloadWhenIdle } from '@/platform/lazy/preloadWhenIdle';

import {
  ContactScreen,
  FAQScreenConnected,
  GuidedPurchaseFidelityScreenConnected,
  MyCardsScreenConnected,
  MyPrizesScreenConnected,
  NotificationScreenConnected,
  OrbyScreen,
  PreferencesScreenConnected,
  ProductSearchResultScreen,
  ProductSearchScreenConnected,
  ProductsListScreenConnected,
  SignUpScreenConnected,
  StoreDeliveryScreenConnected,
  StoreHomeScreenConnected,
  StoreMyOrdersScreenConnected,
  StoreOrderDetailScreenConnected,
  StoreOrderSummaryScreenConnected,
  StoreOrderTrackingScreenConnected,
  StorePaymentMethodSelectionScreenConnected,
  StorePaymentSummaryScreen,
  StorePixPaymentScreenConnected,
  StoreProductDetailScreenConnected,
  StoreScheduleScreenConnected,
  TaxCouponActionsScreenConnected,
  WalletScreenConnected,
  ZOVMenuScreen,
} from '../lazyScreens';

const { SCREEN } = ECOM_STACK;

/** The screens that customers mostly open next, by route. */
const nextScreens: Readonly<Record<string, Parameters<typeof preloadWhenIdle>[0]>> = {
  [FIDELITY_STACK.SCREEN.HOME]: [
    GuidedPurchaseFidelityScreenConnected,
    StoreDeliveryScreenConnected,
    StoreMyOrdersScreenConnected,
    ZOVMenuScreen,
  ],
  [FIDELITY_STACK.SCREEN.MY_PRIZES]: [OrbyScreen, OrbyEntry],
  [TAB.TAB_MENU]: [
    SignUpScreenConnected,
    NotificationScreenConnected,
    MyCardsScreenConnected,
    TaxCouponActionsScreenConnected,
    WalletScreenConnected,
    MyPrizesScreenConnected,
    PreferencesScreenConnected,
    FAQScreenConnected,
    ContactScreen,
  ],
  [TAB.TAB_MY_ORDERS]: [StoreOrderTrackingScreenConnected],
  [SCREEN.DELIVERY]: [StoreHomeScreenConnected],
  [SCREEN.HOME]: [ProductsListScreenConnected, StoreProductDetailScreenConnected, ProductSearchScreenConnected],
  [SCREEN.SEARCH]: [ProductSearchResultScreen],
  [SCREEN.PRODUCT_DETAIL]: [StoreScheduleScreenConnected, StorePaymentMethodSelectionScreenConnected],
  [SCREEN.PAYMENT_METHOD_SELECTION]: [StorePaymentSummaryScreen, StoreOrderSummaryScreenConnected],
  [SCREEN.ORDER_SUMMARY]: [StoreOrderDetailScreenConnected, StorePixPaymentScreenConnected],
};

/** Prefetches the code of the screens that customers mostly open next. */
export const fetchNextScreens = (route: string) => void preloadWhenIdle(nextScreens[route] ?? []);
