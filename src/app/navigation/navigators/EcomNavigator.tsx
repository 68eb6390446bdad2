import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ECOM_STACK } from '@/core/navigation/ecomStack';

import { screenOf } from '../screenOf';
import { withStoreNavigator } from '../withStoreNavigator';
import { ScheduledPurchaseNavigator } from './ScheduledPurchaseNavigator';

const { SCREEN } = ECOM_STACK;
const noBackGesture = { gestureEnabled: false };
const withoutTabBar = { layout: { hasTabBar: false } };

export const EcomNavigator = withStoreNavigator(ZOVEcomTypeEnum.STORE, SCREEN.DELIVERY, [
  { name: SCREEN.DELIVERY, component: screenOf('StoreDeliveryScreenConnected') },
  {
    name: SCREEN.HOME,
    component: screenOf('StoreHomeScreenConnected'),
    initialParams: { ...withoutTabBar, topBar: { type: ZOVEcomTypeEnum.STORE } },
  },
  { name: SCREEN.STORE_SWITCH, component: screenOf('StoreSwitchScreenConnected'), initialParams: withoutTabBar },
  { name: SCREEN.MY_ORDERS, component: screenOf('StoreMyOrdersScreenConnected') },
  { name: SCREEN.ORDER_TRACKING, component: screenOf('StoreOrderTrackingScreenConnected') },
  {
    name: SCREEN.PRODUCT_DETAIL,
    component: screenOf('StoreProductDetailScreenConnected'),
    initialParams: { topBar: { hideOnScroll: false, backButtonIcon: 'close', backButtonIconSize: 16 } },
  },
  { name: SCREEN.PRODUCTS_LIST, component: screenOf('ProductsListScreenConnected') },
  { name: SCREEN.MY_ADDRESSES, component: screenOf('MyAddressesScreenConnected') },
  { name: SCREEN.ADD_EDIT_ADDRESS, component: screenOf('AddressFormScreenConnected') },
  { name: SCREEN.ALREADY_BOUGHT, component: screenOf('AlreadyBoughtScreenConnected') },
  { name: SCREEN.PRODUCT_SPECIAL, component: screenOf('ProductSpecialScreenConnected') },
  {
    name: SCREEN.SCHEDULE,
    component: screenOf('StoreScheduleScreenConnected'),
    initialParams: { footerButtonText: 'schedule:footer-button:schedule' },
  },
  { name: SCREEN.PAYMENT_METHOD_SELECTION, component: screenOf('StorePaymentMethodSelectionScreenConnected') },
  { name: SCREEN.PIX_PAYMENT, component: screenOf('StorePixPaymentScreenConnected'), options: noBackGesture },
  { name: SCREEN.ORDER_ERROR, component: screenOf('OrderErrorScreen'), options: noBackGesture },
  { name: SCREEN.CREDIT_CARD_FORM, component: screenOf('StoreCreditCardFormScreenConnected') },
  { name: SCREEN.ORDER_SUMMARY, component: screenOf('StoreOrderSummaryScreenConnected') },
  { name: SCREEN.ORDER_DETAIL, component: screenOf('StoreOrderDetailScreenConnected') },
  { name: SCREEN.SEARCH, component: screenOf('ProductSearchScreenConnected'), options: noBackGesture },
  { name: SCREEN.GUIDED_PURCHASE, component: screenOf('GuidedPurchaseStoreScreenConnected') },
  { name: SCREEN.SCHEDULED_PURCHASE, getComponent: () => ScheduledPurchaseNavigator },
  { name: SCREEN.RESULT, component: screenOf('ProductSearchResultScreen') },
  { name: SCREEN.CATEGORY_DETAIL, component: screenOf('CategoryDetailScreenConnected') },
  {
    name: SCREEN.ORDER_RESCHEDULE,
    component: screenOf('StoreScheduleScreenConnected'),
    initialParams: { footerButtonText: 'schedule:footer-button:reschedule', isReschedule: true },
  },
  { name: SCREEN.PAYMENT_SUMMARY, component: screenOf('StorePaymentSummaryScreen') },
  { name: SCREEN.TUTORIAL, component: screenOf('GuidedPurchaseStoreTutorialScreenConnected') },
  { name: SCREEN.CART_DELIVERY, component: screenOf('StoreDeliveryScreenConnected'), options: noBackGesture },
]);
