/*
 * Defines the main store's navigator, covering browsing, search, checkout, payment and orders. It
 * goes through withStoreNavigator, unlike the department navigators, but uses the same kind of
 * table from route key to component, params and options. Settings needed by several routes sit in
 * small constants above the table, so one edit reaches each route that uses them. One entry is
 * itself a navigator, which nests the scheduled purchase flow inside this stack.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { AlreadyBoughtScreenConnected } from '@/features/catalogue/bought/screens';
import { CategoryDetailScreenConnected } from '@/features/catalogue/categories/screens';
import { StoreProductDetailScreenConnected } from '@/features/catalogue/productDetail/screens';
import { ProductsListScreenConnected } from '@/features/catalogue/products/screens';
import { ProductSearchResultScreen, ProductSearchScreenConnected } from '@/features/catalogue/search/screens';
import { ProductSpecialScreenConnected } from '@/features/catalogue/specialProduct/screens';
import { AddressFormScreenConnected, MyAddressesScreenConnected } from '@/features/checkout/address/screens';
import { StoreDeliveryScreenConnected } from '@/features/checkout/deliveryOptions/screens';
import {
  OrderErrorScreen,
  StoreOrderDetailScreenConnected,
  StoreOrderSummaryScreenConnected,
} from '@/features/checkout/orderConclusion/screens';
import {
  StoreCreditCardFormScreenConnected,
  StorePaymentMethodSelectionScreenConnected,
  StorePaymentSummaryScreen,
} from '@/features/checkout/payment/screens';
import { StorePixPaymentScreenConnected } from '@/features/checkout/pix/screens';
import { StoreScheduleScreenConnected } from '@/features/checkout/schedule/screens';
import { StoreMyOrdersScreenConnected, StoreOrderTrackingScreenConnected } from '@/features/orders/myOrders/screens';
import {
  GuidedPurchaseStoreScreenConnected,
  GuidedPurchaseStoreTutorialScreenConnected,
} from '@/features/promotions/shopOffers/screens';
import { StoreHomeScreenConnected } from '@/features/shops/storeHome/screens';
import { StoreSwitchScreenConnected } from '@/features/stores/storeFinder/screens';

import { withStoreNavigator } from '../withStoreNavigator';
import { ScheduledPurchaseNavigator } from './ScheduledPurchaseNavigator';

/**
 * Route names come from ECOM_STACK, and the keys of the table below have to exist there.
 */
const { SCREEN } = ECOM_STACK;
/**
 * Turns off the swipe that would leave the screen, for PIX_PAYMENT, ORDER_ERROR, SEARCH and
 * CART_DELIVERY. The four entries hold the same object, so a change here affects them together;
 * give a route its own options object if it has to differ. It governs the gesture only, not a back
 * button drawn by a screen.
 */
const noBackGesture = { gestureEnabled: false };
/**
 * Params that ask for a layout without the tab bar. STORE_SWITCH uses this object as it is, while
 * HOME spreads it and adds a topBar, giving { layout: { hasTabBar: false }, topBar: { type: STORE
 * } }. The spread is shallow, so both routes still share the inner layout object, and neither
 * should modify it in place.
 */
const withoutTabBar = { layout: { hasTabBar: false } };

/**
 * The constants above must be declared before this call, since the table reads them while the
 * module loads. SCHEDULED_PURCHASE uses getComponent, so the imported navigator is looked up when
 * the function is called rather than while this table is built. StoreScheduleScreenConnected
 * serves both SCHEDULE and ORDER_RESCHEDULE; isReschedule: true is set for the second only, so the
 * screen sees it as undefined on a plain SCHEDULE route unless a caller passes it. The entries set
 * to null have no component, so this table gives a navigation to them nothing to open.
 */
export const EcomNavigator = withStoreNavigator(ZOVEcomTypeEnum.STORE, SCREEN, 'DELIVERY', {
  DELIVERY: { component: StoreDeliveryScreenConnected },
  HOME: {
    component: StoreHomeScreenConnected,
    initialParams: { ...withoutTabBar, topBar: { type: ZOVEcomTypeEnum.STORE } },
  },
  STORE_SWITCH: { component: StoreSwitchScreenConnected, initialParams: withoutTabBar },
  MY_ORDERS: { component: StoreMyOrdersScreenConnected },
  ORDER_TRACKING: { component: StoreOrderTrackingScreenConnected },
  PRODUCT_DETAIL: {
    component: StoreProductDetailScreenConnected,
    initialParams: { topBar: { hideOnScroll: false, backButtonIcon: 'close', backButtonIconSize: 16 } },
  },
  PRODUCTS_LIST: { component: ProductsListScreenConnected },
  MY_ADDRESSES: { component: MyAddressesScreenConnected },
  ADD_EDIT_ADDRESS: { component: AddressFormScreenConnected },
  ALREADY_BOUGHT: { component: AlreadyBoughtScreenConnected },
  PRODUCT_SPECIAL: { component: ProductSpecialScreenConnected },
  SCHEDULE: {
    component: StoreScheduleScreenConnected,
    initialParams: { footerButtonText: 'schedule:footer-button:schedule' },
  },
  PAYMENT_METHOD_SELECTION: { component: StorePaymentMethodSelectionScreenConnected },
  PIX_PAYMENT: { component: StorePixPaymentScreenConnected, options: noBackGesture },
  ORDER_ERROR: { component: OrderErrorScreen, options: noBackGesture },
  CREDIT_CARD_FORM: { component: StoreCreditCardFormScreenConnected },
  ORDER_SUMMARY: { component: StoreOrderSummaryScreenConnected },
  ORDER_DETAIL: { component: StoreOrderDetailScreenConnected },
  SEARCH: { component: ProductSearchScreenConnected, options: noBackGesture },
  GUIDED_PURCHASE: { component: GuidedPurchaseStoreScreenConnected },
  SCHEDULED_PURCHASE: { getComponent: () => ScheduledPurchaseNavigator },
  RESULT: { component: ProductSearchResultScreen },
  CATEGORY_DETAIL: { component: CategoryDetailScreenConnected },
  ORDER_RESCHEDULE: {
    component: StoreScheduleScreenConnected,
    initialParams: { footerButtonText: 'schedule:footer-button:reschedule', isReschedule: true },
  },
  PAYMENT_SUMMARY: { component: StorePaymentSummaryScreen },
  TUTORIAL: { component: GuidedPurchaseStoreTutorialScreenConnected },
  CART_DELIVERY: { component: StoreDeliveryScreenConnected, options: noBackGesture },
  // Fixed names without a screen.
  MY_DISCOUNT_LIST: null,
  CART: null,
  GUIDED_PURCHASE_DETAIL: null,
  SCAN_PRODUCT: null,
  MY_DISCOUNT: null,
  PAYMENT_METHOD_VALUE_SELECTION: null,
});
