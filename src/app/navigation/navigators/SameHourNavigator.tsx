import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';

import { screenOf } from '../screenOf';
import { withDepartmentNavigator } from '../withDepartmentNavigator';
import { titled } from './titled';

const { SCREEN } = SAME_HOUR_STACK;

export const SameHourNavigator = withDepartmentNavigator(ZOVEcomTypeEnum.SAME_HOUR, SCREEN.DELIVERY, [
  { name: SCREEN.DELIVERY, component: screenOf('DepartmentDeliveryScreenConnected') },
  {
    name: SCREEN.HOME,
    component: screenOf('SameHourHomeScreenConnected'),
    initialParams: titled('common:cold-beer', { type: ZOVEcomTypeEnum.SAME_HOUR }),
  },
  {
    name: SCREEN.MY_ADDRESSES,
    component: screenOf('DepartmentMyAddressesScreenConnected'),
    initialParams: titled('myaddressesscreen:header:title', { hideOnScroll: false }),
  },
  { name: SCREEN.ADD_EDIT_ADDRESS, component: screenOf('DepartmentAddressFormScreenConnected') },
  {
    name: SCREEN.PRODUCTS_LIST,
    component: screenOf('DepartmentProductsListScreenConnected'),
    initialParams: titled('common:cold-beer', { type: ZOVEcomTypeEnum.SAME_HOUR, hideOnScroll: false }),
  },
  {
    name: SCREEN.PRODUCT_DETAIL,
    component: screenOf('DepartmentProductDetailScreenConnected'),
    initialParams: { topBar: { backButtonIcon: 'close', backButtonIconSize: 16 } },
  },
  {
    name: SCREEN.SCHEDULE,
    component: screenOf('DepartmentScheduleScreenConnected'),
    initialParams: { footerButtonText: 'schedule:footer-button:schedule' },
  },
  {
    name: SCREEN.CART_DELIVERY,
    component: screenOf('DepartmentDeliveryScreenConnected'),
    initialParams: { hideDeliveryOptionDriveThru: true },
    options: { gestureEnabled: false },
  },
  { name: SCREEN.PIX_PAYMENT, component: screenOf('PixPaymentScreenConnected') },
  { name: SCREEN.PAYMENT_METHOD_SELECTION, component: screenOf('DepartmentPaymentMethodSelectionScreenConnected') },
  { name: SCREEN.CREDIT_CARD_FORM, component: screenOf('DepartmentCreditCardFormScreenConnect') },
  { name: SCREEN.ORDER_SUMMARY, component: screenOf('DepartmentOrderSummaryScreenConnected') },
  { name: SCREEN.PAYMENT_SUMMARY, component: screenOf('DepartmentPaymentSummaryScreen') },
  { name: SCREEN.ORDER_DETAIL, component: screenOf('DepartmentOrderDetailScreenConnected') },
  {
    name: SCREEN.ORDER_ERROR,
    component: screenOf('DepartmentOrderErrorScreen'),
    options: { gestureEnabled: false },
  },
  {
    name: SCREEN.MY_ORDERS,
    component: screenOf('DepartmentMyOrdersConnected'),
    initialParams: { layout: { hasTabBar: false }, ...titled('common:orders', { type: ZOVEcomTypeEnum.SAME_HOUR }) },
  },
  {
    name: SCREEN.ORDER_TRACKING,
    component: screenOf('DepartmentOrderTrackingScreenConnected'),
    initialParams: { layout: { hasTabBar: false } },
  },
]);
