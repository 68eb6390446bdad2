/*
 * Builds the navigator for the ADEGA department by handing withDepartmentNavigator a department
 * type, a set of route names, one key singled out as a string and a table that ties keys to
 * screens. The call runs once, when the module is first loaded, and its result is the exported
 * component. A table entry carries the component plus, where needed, starting params and
 * navigation options, so one component can serve two routes with different settings.
 * FidelityNavigator nests the result under its own ADEGA key.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ADEGA_STACK } from '@/core/navigation/adegaStack';
import { AdegaAlreadyBoughtScreenConnected } from '@/features/catalogue/bought/screens';
import { AdegaProductDetailScreenConnected } from '@/features/catalogue/productDetail/screens';
import { AdegaProductSearchResultScreen, AdegaProductSearchScreenConnected } from '@/features/catalogue/search/screens';
import { AdegaProductSpecialScreenConnected } from '@/features/catalogue/specialProduct/screens';
import { AdegaAddressFormScreenConnected, AdegaMyAddressesScreenConnected } from '@/features/checkout/address/screens';
import { AdegaDeliveryScreenConnected } from '@/features/checkout/deliveryOptions/screens';
import {
  AdegaOrderDetailScreenConnected,
  AdegaOrderSummaryScreenConnected,
} from '@/features/checkout/orderConclusion/screens';
import {
  AdegaCreditCardFormScreenConnected,
  AdegaPaymentMethodSelectionScreenConnected,
  AdegaPaymentSummaryScreen,
} from '@/features/checkout/payment/screens';
import { AdegaScheduleScreenConnected } from '@/features/checkout/schedule/screens';
import { AdegaMyOrdersScreen, AdegaOrderTrackingScreen } from '@/features/orders/myOrders/screens';
import { AdegaHomeScreenConnected } from '@/features/shops/wineStore/screens';
import { AdegaStoreSwitchScreenConnected } from '@/features/stores/storeFinder/screens';

import { withDepartmentNavigator } from '../withDepartmentNavigator';

/**
 * The table keys below belong to this stack's SCREEN. The other navigators destructure the same
 * name from their own stacks, so an entry copied from one of them needs its key checked against
 * ADEGA_STACK.
 */
const { SCREEN } = ADEGA_STACK;

/**
 * The 'DELIVERY' argument must stay in step with the key of the same name in the table. SCHEDULE
 * and ORDER_RESCHEDULE open the same component, and only their params tell them apart: the second
 * swaps the footer text key and adds isReschedule: true. DELIVERY and CART_DELIVERY also share a
 * component, but the latter turns off the swipe back. React Navigation merges initialParams
 * shallowly, so a caller that passes its own topBar to PRODUCT_DETAIL replaces the whole object,
 * close icon included.
 */
export const AdegaNavigator = withDepartmentNavigator(ZOVEcomTypeEnum.ADEGA, SCREEN, 'DELIVERY', {
  DELIVERY: { component: AdegaDeliveryScreenConnected },
  SCHEDULE: {
    component: AdegaScheduleScreenConnected,
    initialParams: { footerButtonText: 'schedule:footer-button:schedule' },
  },
  PAYMENT_METHOD_SELECTION: { component: AdegaPaymentMethodSelectionScreenConnected },
  CREDIT_CARD_FORM: { component: AdegaCreditCardFormScreenConnected },
  ORDER_SUMMARY: { component: AdegaOrderSummaryScreenConnected },
  ORDER_DETAIL: { component: AdegaOrderDetailScreenConnected },
  MY_ADDRESSES: { component: AdegaMyAddressesScreenConnected },
  STORE: { component: AdegaStoreSwitchScreenConnected },
  ADD_EDIT_ADDRESS: { component: AdegaAddressFormScreenConnected },
  HOME: { component: AdegaHomeScreenConnected },
  PRODUCT_SPECIAL: { component: AdegaProductSpecialScreenConnected },
  ALREADY_BOUGHT: { component: AdegaAlreadyBoughtScreenConnected },
  PRODUCT_DETAIL: {
    component: AdegaProductDetailScreenConnected,
    initialParams: { topBar: { hideOnScroll: false, backButtonIcon: 'close', backButtonIconSize: 16 } },
  },
  MY_ORDERS: { component: AdegaMyOrdersScreen },
  ORDER_TRACKING: { component: AdegaOrderTrackingScreen },
  SEARCH: { component: AdegaProductSearchScreenConnected },
  ORDER_RESCHEDULE: {
    component: AdegaScheduleScreenConnected,
    initialParams: { footerButtonText: 'schedule:footer-button:reschedule', isReschedule: true },
  },
  RESULT: { component: AdegaProductSearchResultScreen },
  PAYMENT_SUMMARY: { component: AdegaPaymentSummaryScreen },
  CART_DELIVERY: {
    component: AdegaDeliveryScreenConnected,
    options: { gestureEnabled: false },
  },
  // Fixed names without a screen.
  CART: null,
  PRODUCT_LIST: null,
});
