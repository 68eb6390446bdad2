/*
 * Assembles the COZIVO_ORDERS department navigator, mostly from generic Department screens that
 * other departments could share, with its own components for the home page and the category list.
 * Because those screens are generic, what sets this department apart travels in initialParams: the
 * header title, the department type and layout flags. The titled helper builds the params for
 * routes that show a fixed title, while the remaining entries write their params by hand or have
 * none. Everything is evaluated once at module load and passed to withDepartmentNavigator.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { COZIVO_ORDERS_STACK } from '@/core/navigation/cozivoOrdersStack';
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
import { CozivoHomeScreenConnected, CozivoOrdersCategoryListScreenConnected } from '@/features/shops/mealKit/screens';
import { DepartamentStoreSwitch } from '@/features/stores/storeFinder/screens';

import { withDepartmentNavigator } from '../withDepartmentNavigator';
import { titled } from './titled';

/**
 * Supplies the route names for the keys used below, so a new entry needs a matching key in
 * COZIVO_ORDERS_STACK first.
 */
const { SCREEN } = COZIVO_ORDERS_STACK;

/**
 * HOME, PRODUCTS_LIST, MY_ORDERS and CATEGORY_LIST repeat the department type inside their titled
 * params, because the type given as first argument goes to the wrapper and not into these entries.
 * A new generic screen that depends on the type needs it in the same way. DELIVERY and
 * CART_DELIVERY share one component and must keep the same hideDeliveryOptionDriveThru value to
 * offer the same choices; they differ in the swipe back, which is off for CART_DELIVERY and for
 * ORDER_ERROR. The colon-separated titles are text keys, not wording to display.
 */
export const CozivoOrdersNavigator = withDepartmentNavigator(ZOVEcomTypeEnum.COZIVO_ORDERS, SCREEN, 'DELIVERY', {
  DELIVERY: {
    component: DepartmentDeliveryScreenConnected,
    initialParams: { hideDeliveryOptionDriveThru: false },
  },
  HOME: {
    component: CozivoHomeScreenConnected,
    initialParams: titled('header:cozivo-orders', { type: ZOVEcomTypeEnum.COZIVO_ORDERS }),
  },
  MY_ADDRESSES: {
    component: DepartmentMyAddressesScreenConnected,
    initialParams: titled('myaddressesscreen:header:title', { hideOnScroll: false }),
  },
  ADD_EDIT_ADDRESS: { component: DepartmentAddressFormScreenConnected },
  PRODUCTS_LIST: {
    component: DepartmentProductsListScreenConnected,
    initialParams: titled('header:cozivo-orders', { type: ZOVEcomTypeEnum.COZIVO_ORDERS, hideOnScroll: false }),
  },
  STORE: {
    component: DepartamentStoreSwitch,
    initialParams: titled('store:select:title', { hideOnScroll: false }),
  },
  SCHEDULE: {
    component: DepartmentScheduleScreenConnected,
    initialParams: { footerButtonText: 'schedule:footer-button:schedule' },
  },
  CART_DELIVERY: {
    component: DepartmentDeliveryScreenConnected,
    initialParams: { hideDeliveryOptionDriveThru: false },
    options: { gestureEnabled: false },
  },
  PAYMENT_METHOD_SELECTION: {
    component: DepartmentPaymentMethodSelectionScreenConnected,
  },
  CREDIT_CARD_FORM: { component: DepartmentCreditCardFormScreenConnect },
  PAYMENT_SUMMARY: { component: DepartmentPaymentSummaryScreen },
  ORDER_SUMMARY: {
    component: DepartmentOrderSummaryScreenConnected,
  },
  MY_ORDERS: {
    component: DepartmentMyOrdersConnected,
    initialParams: titled('common:orders', { type: ZOVEcomTypeEnum.COZIVO_ORDERS }),
  },
  ORDER_DETAIL: { component: DepartmentOrderDetailScreenConnected },
  ORDER_ERROR: {
    component: DepartmentOrderErrorScreen,
    options: { gestureEnabled: false },
  },
  ORDER_TRACKING: {
    component: DepartmentOrderTrackingScreenConnected,
    initialParams: { layout: { hasTabBar: false } },
  },
  PIX_PAYMENT: { component: PixPaymentScreenConnected },
  CATEGORY_LIST: {
    component: CozivoOrdersCategoryListScreenConnected,
    initialParams: titled('header:cozivo-orders', { type: ZOVEcomTypeEnum.COZIVO_ORDERS }),
  },
  PRODUCT_DETAIL: {
    component: DepartmentProductDetailScreenConnected,
    initialParams: { topBar: { backButtonIcon: 'close', backButtonIconSize: 16 } },
  },
});
