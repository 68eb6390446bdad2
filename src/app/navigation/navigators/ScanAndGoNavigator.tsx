import { replaceToHome } from '@/core/navigation/fidelityStack';
import { SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';

import { screenOf } from '../screenOf';
import { withBaseNavigator } from '../withBaseNavigator';
import { titled } from './titled';

const { SCREEN } = SCAN_AND_GO_STACK;

export const ScanAndGoNavigator = withBaseNavigator(SCREEN.SCAN_PRODUCT, [
  {
    name: SCREEN.TUTORIAL_SCREEN,
    component: screenOf('ScanAndGoTutorialScreenConnected'),
    initialParams: {
      topBar: { visible: false },
      layout: { hasTabBar: false, forceSafeAreaViewInset: { bottom: 'always' } },
    },
  },
  {
    name: SCREEN.BAG_SELECTION,
    component: screenOf('BagSelectionScreenConnected'),
    initialParams: titled('bag-selection:header:title'),
  },
  {
    name: SCREEN.PAYMENT_METHODS,
    component: screenOf('ScanAndGoPaymentMethodsConnected'),
    initialParams: titled('payment-methods:title'),
  },
  {
    name: SCREEN.INPUT_SECURITY_CODE,
    component: screenOf('ScanInputSecurityCodeConnected'),
    initialParams: titled('credit:card:scan:header:title'),
  },
  {
    name: SCREEN.ORDER_SUMMARY,
    component: screenOf('ScanAndGoOrderSummaryScreenConnected'),
    initialParams: titled('scan-and-go:order-sumary:header-title'),
  },
  {
    name: SCREEN.ORDER_TYPE_SELECTION,
    component: screenOf('OrderTypeSelectionConnected'),
    initialParams: titled('scan-and-go:menu-coffee:order-type:title'),
  },
  {
    name: SCREEN.CREDIT_CARD_FORM,
    component: screenOf('ScanAndGoCreditCardScreenConnected'),
    initialParams: titled('scan-and-go:cart-form:header:title'),
  },
  { name: SCREEN.MY_CARDS, component: screenOf('ScanAndGoMyCardsConnected') },
  { name: SCREEN.CARD_DETAIL, component: screenOf('ScanAndGoCardDetailsScreenConnected') },
  {
    name: SCREEN.ALCOHOLIC_QRCODE_VALIDATION,
    component: screenOf('AlcoholicQrCodeValidationScreenConnected'),
    initialParams: titled('scan-and-go:header:alcoholic-qrcode-validation'),
  },
  {
    name: SCREEN.ORDER_DETAIL,
    component: screenOf('ScanAndGoOrderDetailScreenConnected'),
    initialParams: titled('scan-and-go:orderdetail:title', { hideBackButton: true }),
  },
  {
    name: SCREEN.TYPE_BARCODE,
    component: screenOf('TypeBarcodeScreenConnected'),
    initialParams: titled('type-barcode:navbar'),
  },
  { name: SCREEN.TUTORIAL_SCREEN_SHOP_AND_GO, component: screenOf('TutorialScreenConnected') },
  { name: SCREEN.ADDRESS_SCREEN, component: screenOf('AddressSelectionScreenConnected') },
  { name: SCREEN.ADD_EDIT_ADDRESS, component: screenOf('ShopAndGoAddressFormScreenConnected') },
  { name: SCREEN.PHONE_SCREEN, component: screenOf('PhoneConfirmationScreenConnected') },
  { name: SCREEN.EDIT_PHONE_SCREEN, component: screenOf('PhoneEditScreenConnected') },
  { name: SCREEN.QRCODE_FINISH, component: screenOf('QrCodeFinishScreenConnected') },
  { name: SCREEN.CONFIRMATION_SCREEN, component: screenOf('ServiceConfirmationConnected') },
  { name: SCREEN.CAMERA, component: screenOf('CameraScreenConnected'), initialParams: { topBar: { visible: false } } },
  {
    name: SCREEN.PAYMENT_QRCODE_VALIDATION,
    component: screenOf('PaymentQrCodeValidationScreenConnected'),
    initialParams: titled('scan-and-go:payment-qrcode-validation:header', { hideBackButton: true }),
    options: { gestureEnabled: false },
  },
  {
    name: SCREEN.LAST_PURCHASES,
    component: screenOf('ScanAndGoOrdersScreenConnected'),
    initialParams: titled('scan-and-go:last-purchases-title'),
  },
  {
    name: SCREEN.LAST_PURCHASES_DETAILS,
    component: screenOf('ScanAndGoPurchasedOrderDetailScreen'),
    initialParams: titled('scan-and-go:last-purchases-title'),
  },
  { name: SCREEN.CART, component: screenOf('ScanAndGoCartScreen'), initialParams: titled('common:cart') },
  { name: SCREEN.SCAN_PIX, component: screenOf('ScanPixScreenConnected') },
  { name: SCREEN.SCAN_ORDER_ERROR, component: screenOf('ScanOrderErrorScreenConnected') },
  {
    name: SCREEN.SCAN_PRODUCT,
    component: screenOf('ScanProductScreen'),
    initialParams: titled('scan:product:header:title', { onBackButtonPress: () => replaceToHome() }),
  },
  {
    name: SCREEN.MENU_COFFEE,
    component: screenOf('ScanAndGoMenuCoffeeScreen'),
    initialParams: titled('scan:cardapio:header:title', { onBackButtonPress: () => replaceToHome() }),
  },
]);
