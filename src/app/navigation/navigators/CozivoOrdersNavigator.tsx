import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { COZIVO_ORDERS_STACK } from '@/core/navigation/cozivoOrdersStack';

import { screenOf } from '../screenOf';
import { withDepartmentNavigator } from '../withDepartmentNavigator';
import { titled } from './titled';

const { SCREEN } = COZIVO_ORDERS_STACK;

export const CozivoOrdersNavigator = withDepartmentNavigator(ZOVEcomTypeEnum.COZIVO_ORDERS, SCREEN.DELIVERY, [
  {
    name: SCREEN.DELIVERY,
    component: screenOf('DepartmentDeliveryScreenConnected'),
    initialParams: { hideDeliveryOptionDriveThru: false },
  },
  {
    name: SCREEN.HOME,
    component: screenOf('CozivoHomeScreenConnected'),
    initialParams: titled('header:cozivo-orders', { type: ZOVEcomTypeEnum.COZIVO_ORDERS }),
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
    initialParams: titled('header:cozivo-orders', { type: ZOVEcomTypeEnum.COZIVO_ORDERS, hideOnScroll: false }),
  },
  {
    name: SCREEN.STORE,
    component: screenOf('DepartamentStoreSwitch'),
    initialParams: titled('store:select:title', { hideOnScroll: false }),
  },
  {
    name: SCREEN.SCHEDULE,
    component: screenOf('DepartmentScheduleScreenConnected'),
    initialParams: { footerButtonText: 'schedule:footer-button:schedule' },
  },
  {
    name: SCREEN.CART_DELIVERY,
    component: screenOf('DepartmentDeliveryScreenConnected'),
    initialParams: { hideDeliveryOptionDriveThru: false },
    options: { gestureEnabled: false },
  },
  {
    name: SCREEN.PAYMENT_METHOD_SELECTION,
    component: screenOf('DepartmentPaymentMethodSelectionScreenConnected'),
  },
  { name: SCREEN.CREDIT_CARD_FORM, component: screenOf('DepartmentCreditCardFormScreenConnect') },
  { name: SCREEN.PAYMENT_SUMMARY, component: screenOf('DepartmentPaymentSummaryScreen') },
  {
    name: SCREEN.ORDER_SUMMARY,
    component: screenOf('DepartmentOrderSummaryScreenConnected'),
  },
  {
    name: SCREEN.MY_ORDERS,
    component: screenOf('DepartmentMyOrdersConnected'),
    initialParams: titled('common:orders', { type: ZOVEcomTypeEnum.COZIVO_ORDERS }),
  },
  { name: SCREEN.ORDER_DETAIL, component: screenOf('DepartmentOrderDetailScreenConnected') },
  {
    name: SCREEN.ORDER_ERROR,
    component: screenOf('DepartmentOrderErrorScreen'),
    options: { gestureEnabled: false },
  },
  {
    name: SCREEN.ORDER_TRACKING,
    component: screenOf('DepartmentOrderTrackingScreenConnected'),
    initialParams: { layout: { hasTabBar: false } },
  },
  { name: SCREEN.PIX_PAYMENT, component: screenOf('PixPaymentScreenConnected') },
  {
    name: SCREEN.CATEGORY_LIST,
    component: screenOf('CozivoOrdersCategoryListScreenConnected'),
    initialParams: titled('header:cozivo-orders', { type: ZOVEcomTypeEnum.COZIVO_ORDERS }),
  },
  {
    name: SCREEN.PRODUCT_DETAIL,
    component: screenOf('DepartmentProductDetailScreenConnected'),
    initialParams: { topBar: { backButtonIcon: 'close', backButtonIconSize: 16 } },
  },
]);
