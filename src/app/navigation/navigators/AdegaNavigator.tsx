import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ADEGA_STACK } from '@/core/navigation/adegaStack';

import { screenOf } from '../screenOf';
import { withDepartmentNavigator } from '../withDepartmentNavigator';

const { SCREEN } = ADEGA_STACK;

export const AdegaNavigator = withDepartmentNavigator(ZOVEcomTypeEnum.ADEGA, SCREEN.DELIVERY, [
  { name: SCREEN.DELIVERY, component: screenOf('AdegaDeliveryScreenConnected') },
  {
    name: SCREEN.SCHEDULE,
    component: screenOf('AdegaScheduleScreenConnected'),
    initialParams: { footerButtonText: 'schedule:footer-button:schedule' },
  },
  { name: SCREEN.PAYMENT_METHOD_SELECTION, component: screenOf('AdegaPaymentMethodSelectionScreenConnected') },
  { name: SCREEN.CREDIT_CARD_FORM, component: screenOf('AdegaCreditCardFormScreenConnected') },
  { name: SCREEN.ORDER_SUMMARY, component: screenOf('AdegaOrderSummaryScreenConnected') },
  { name: SCREEN.ORDER_DETAIL, component: screenOf('AdegaOrderDetailScreenConnected') },
  { name: SCREEN.MY_ADDRESSES, component: screenOf('AdegaMyAddressesScreenConnected') },
  { name: SCREEN.STORE, component: screenOf('AdegaStoreSwitchScreenConnected') },
  { name: SCREEN.ADD_EDIT_ADDRESS, component: screenOf('AdegaAddressFormScreenConnected') },
  { name: SCREEN.HOME, component: screenOf('AdegaHomeScreenConnected') },
  { name: SCREEN.PRODUCT_SPECIAL, component: screenOf('AdegaProductSpecialScreenConnected') },
  { name: SCREEN.ALREADY_BOUGHT, component: screenOf('AdegaAlreadyBoughtScreenConnected') },
  {
    name: SCREEN.PRODUCT_DETAIL,
    component: screenOf('AdegaProductDetailScreenConnected'),
    initialParams: { topBar: { hideOnScroll: false, backButtonIcon: 'close', backButtonIconSize: 16 } },
  },
  { name: SCREEN.MY_ORDERS, component: screenOf('AdegaMyOrdersScreen') },
  { name: SCREEN.ORDER_TRACKING, component: screenOf('AdegaOrderTrackingScreen') },
  { name: SCREEN.SEARCH, component: screenOf('AdegaProductSearchScreenConnected') },
  {
    name: SCREEN.ORDER_RESCHEDULE,
    component: screenOf('AdegaScheduleScreenConnected'),
    initialParams: { footerButtonText: 'schedule:footer-button:reschedule', isReschedule: true },
  },
  { name: SCREEN.RESULT, component: screenOf('AdegaProductSearchResultScreen') },
  { name: SCREEN.PAYMENT_SUMMARY, component: screenOf('AdegaPaymentSummaryScreen') },
  {
    name: SCREEN.CART_DELIVERY,
    component: screenOf('AdegaDeliveryScreenConnected'),
    options: { gestureEnabled: false },
  },
]);
