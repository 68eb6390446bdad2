/*
 * Builds the stack of the same-hour store, from the delivery choice through products and payment
 * to order tracking. withDepartmentNavigator wraps it in this store's colours, withStoreNavigator
 * attaches the cart guard as a listener on all its screens, and withBaseNavigator creates the
 * routes. When a screen gains focus, the guard compares the shared cart and delivery with
 * SAME_HOUR and may reset the stack to the delivery choice, so a screen here can't count on
 * staying open after focus.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { DepartmentProductDetailScreenConnected } from '@/features/catalogue/productDetail/screens';
import { DepartmentProductsListScreenConnected } from '@/features/catalogue/products/screens';
import {
  DepartmentAddressFormScreenConnected,
  DepartmentMyAddressesScreenConnected,
} from '@/features/checkout/address/screens';
import { DepartmentDeliveryScreenConnected } from '@/features/checkout/deliveryOptions/screens';
import {
  DepartmentOrderDetailScreenConnected,
  DepartmentOrderErrorScreen,
  DepartmentOrderSummaryScreenConnected,
} from '@/features/checkout/orderConclusion/screens';
import {
  DepartmentCreditCardFormScreenConnect,
  DepartmentPaymentMethodSelectionScreenConnected,
  DepartmentPaymentSummaryScreen,
} from '@/features/checkout/payment/screens';
import { PixPaymentScreenConnected } from '@/features/checkout/pix/screens';
import { DepartmentScheduleScreenConnected } from '@/features/checkout/schedule/screens';
import {
  DepartmentMyOrdersConnected,
  DepartmentOrderTrackingScreenConnected,
} from '@/features/orders/myOrders/screens';
import { SameHourHomeScreenConnected } from '@/features/shops/sameHour/screens';

import { withDepartmentNavigator } from '../withDepartmentNavigator';
import { titled } from './titled';

const { SCREEN } = SAME_HOUR_STACK;

/**
 * The guard skips DELIVERY, which lets its reset end there instead of starting another. For
 * example, if PRODUCTS_LIST gains focus while the cart is ADEGA's, SAME_HOUR becomes the current
 * store and the stack is reset to DELIVERY, where the guard returns early. CART_DELIVERY shows the
 * same component under a name that isn't exempt, so there the guard does run. A new route that
 * neither shows nor fills the cart needs its key in the guard's exempt list.
 */
export const SameHourNavigator = withDepartmentNavigator(ZOVEcomTypeEnum.SAME_HOUR, SCREEN, 'DELIVERY', {
  DELIVERY: { component: DepartmentDeliveryScreenConnected },
  HOME: {
    component: SameHourHomeScreenConnected,
    initialParams: titled('common:cold-beer', { type: ZOVEcomTypeEnum.SAME_HOUR }),
  },
  MY_ADDRESSES: {
    component: DepartmentMyAddressesScreenConnected,
    initialParams: titled('myaddressesscreen:header:title', { hideOnScroll: false }),
  },
  ADD_EDIT_ADDRESS: { component: DepartmentAddressFormScreenConnected },
  PRODUCTS_LIST: {
    component: DepartmentProductsListScreenConnected,
    initialParams: titled('common:cold-beer', { type: ZOVEcomTypeEnum.SAME_HOUR, hideOnScroll: false }),
  },
  PRODUCT_DETAIL: {
    component: DepartmentProductDetailScreenConnected,
    initialParams: { topBar: { backButtonIcon: 'close', backButtonIconSize: 16 } },
  },
  SCHEDULE: {
    component: DepartmentScheduleScreenConnected,
    initialParams: { footerButtonText: 'schedule:footer-button:schedule' },
  },
  CART_DELIVERY: {
    component: DepartmentDeliveryScreenConnected,
    initialParams: { hideDeliveryOptionDriveThru: true },
    options: { gestureEnabled: false },
  },
  PIX_PAYMENT: { component: PixPaymentScreenConnected },
  PAYMENT_METHOD_SELECTION: { component: DepartmentPaymentMethodSelectionScreenConnected },
  CREDIT_CARD_FORM: { component: DepartmentCreditCardFormScreenConnect },
  ORDER_SUMMARY: { component: DepartmentOrderSummaryScreenConnected },
  PAYMENT_SUMMARY: { component: DepartmentPaymentSummaryScreen },
  ORDER_DETAIL: { component: DepartmentOrderDetailScreenConnected },
  ORDER_ERROR: {
    component: DepartmentOrderErrorScreen,
    options: { gestureEnabled: false },
  },
  MY_ORDERS: {
    component: DepartmentMyOrdersConnected,
    initialParams: { layout: { hasTabBar: false }, ...titled('common:orders', { type: ZOVEcomTypeEnum.SAME_HOUR }) },
  },
  ORDER_TRACKING: {
    component: DepartmentOrderTrackingScreenConnected,
    initialParams: { layout: { hasTabBar: false } },
  },
  // Fixed names without a screen.
  STORE: null,
});
