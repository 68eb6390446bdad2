import { ADEGA_STACK } from '@/core/navigation/adegaStack';
import { COZIVO_ORDERS_STACK } from '@/core/navigation/cozivoOrdersStack';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { TAB } from '@/core/navigation/rootRoutes';
import { SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { WALLET_STACK } from '@/core/navigation/walletStack';
import { OrbyEntry } from '@/partner-sdk';
import { preloadWhenIdle } from '@/platform/lazy/preloadWhenIdle';

import {
  AdegaHomeScreenConnected,
  AdegaPaymentMethodSelectionScreenConnected,
  AdegaProductDetailScreenConnected,
  AdegaProductSearchResultScreen,
  AdegaProductSearchScreenConnected,
  AdegaScheduleScreenConnected,
  CashbackStatementScreen,
  ContactScreen,
  CozivoHomeScreenConnected,
  DepartmentPaymentMethodSelectionScreenConnected,
  DepartmentProductDetailScreenConnected,
  DepartmentProductsListScreenConnected,
  DepartmentScheduleScreenConnected,
  FAQScreenConnected,
  GuidedPurchaseFidelityScreenConnected,
  MyCardsScreenConnected,
  MyPrizesScreenConnected,
  NotificationScreenConnected,
  NURPreApprovedScreen,
  OrbyScreen,
  PreferencesScreenConnected,
  ProductSearchResultScreen,
  ProductSearchScreenConnected,
  ProductsListScreenConnected,
  SameHourHomeScreenConnected,
  SignUpScreenConnected,
  StoreCreditCardFormScreenConnected,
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
const { SCREEN: ADEGA } = ADEGA_STACK;
const { SCREEN: SAME_HOUR } = SAME_HOUR_STACK;
const { SCREEN: COZIVO } = COZIVO_ORDERS_STACK;

const departmentProducts = [DepartmentProductsListScreenConnected, DepartmentProductDetailScreenConnected];
const departmentCheckout = [DepartmentScheduleScreenConnected, DepartmentPaymentMethodSelectionScreenConnected];

/** The screens that customers mostly open next, by route. */
const nextScreens: Readonly<Record<string, Parameters<typeof preloadWhenIdle>[0]>> = {
  [FIDELITY_STACK.SCREEN.HOME]: [
    GuidedPurchaseFidelityScreenConnected,
    StoreDeliveryScreenConnected,
    StoreMyOrdersScreenConnected,
    ZOVMenuScreen,
    // Its many parts take longer to load than the choice of the delivery, which stands before it.
    StoreHomeScreenConnected,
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
    NURPreApprovedScreen,
  ],
  [TAB.TAB_MY_ORDERS]: [StoreOrderTrackingScreenConnected],
  [WALLET_STACK.SCREEN.HOME]: [CashbackStatementScreen],
  [SCREEN.DELIVERY]: [StoreHomeScreenConnected],
  [SCREEN.HOME]: [ProductsListScreenConnected, StoreProductDetailScreenConnected, ProductSearchScreenConnected],
  [SCREEN.SEARCH]: [ProductSearchResultScreen],
  [SCREEN.PRODUCT_DETAIL]: [StoreScheduleScreenConnected, StorePaymentMethodSelectionScreenConnected],
  [SCREEN.PAYMENT_METHOD_SELECTION]: [
    StoreCreditCardFormScreenConnected,
    StorePaymentSummaryScreen,
    StoreOrderSummaryScreenConnected,
  ],
  [SCREEN.ORDER_SUMMARY]: [StoreOrderDetailScreenConnected, StorePixPaymentScreenConnected],
  [SCREEN.ORDER_DETAIL]: [StoreMyOrdersScreenConnected, StoreOrderTrackingScreenConnected],
  [ADEGA.DELIVERY]: [AdegaHomeScreenConnected],
  [ADEGA.HOME]: [AdegaProductSearchScreenConnected, AdegaProductSearchResultScreen, AdegaProductDetailScreenConnected],
  [ADEGA.PRODUCT_DETAIL]: [AdegaScheduleScreenConnected, AdegaPaymentMethodSelectionScreenConnected],
  [SAME_HOUR.DELIVERY]: [SameHourHomeScreenConnected],
  [SAME_HOUR.HOME]: departmentProducts,
  [SAME_HOUR.PRODUCT_DETAIL]: departmentCheckout,
  [COZIVO.DELIVERY]: [CozivoHomeScreenConnected],
  [COZIVO.HOME]: departmentProducts,
  [COZIVO.PRODUCT_DETAIL]: departmentCheckout,
};

/** Prefetches the code of the screens that customers mostly open next. */
export const fetchNextScreens = (route: string) => void preloadWhenIdle(nextScreens[route] ?? []);
