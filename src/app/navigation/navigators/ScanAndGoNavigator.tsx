import type { ComponentProps } from 'react';

import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import { ZOVScanCartFooterBar } from '@/features/scan/scanCart/bars/ZOVScanCartFooterBar';
import { ZOVScanAndGoStomp } from '@/features/scan/scanCart/live/ZOVScanAndGoStomp';

import { screenOf, type ScreenOfIndex } from '../screenOf';
import { withBaseNavigator } from '../withBaseNavigator';
import { MixedJourneyNavigator } from './MixedJourneyNavigator';
import { asFirstScreen, withSecurityIcon, withMenu } from './scanAndGoBars';
import { titled } from './titled';
import { withFooter } from './withFooter';

const { SCREEN } = SCAN_AND_GO_STACK;
const noBackGesture = { gestureEnabled: false };

const aboveCartBar = (name: ScreenOfIndex) => withFooter(name, ZOVScanCartFooterBar);

const Stack = withBaseNavigator(SCREEN.SCAN_PRODUCT, [
  {
    name: SCREEN.TUTORIAL_SCREEN,
    component: screenOf('ScanAndGoTutorialScreenConnected'),
    initialParams: {
      topBar: { visible: false },
      layout: { hasTabBar: false, forceSafeAreaViewInset: { bottom: 'always' } },
    },
  },
  { name: SCREEN.SCAN_AND_GO_COFFEE, component: MixedJourneyNavigator },
  {
    name: SCREEN.BAG_SELECTION,
    component: screenOf('BagSelectionScreenConnected'),
    initialParams: titled('bag-selection:header:title'),
  },
  {
    name: SCREEN.PAYMENT_METHODS,
    component: screenOf('ScanAndGoPaymentMethodsConnected'),
    initialParams: withSecurityIcon('payment-methods:title'),
  },
  {
    name: SCREEN.INPUT_SECURITY_CODE,
    component: screenOf('ScanInputSecurityCodeConnected'),
    initialParams: withSecurityIcon('credit:card:scan:header:title'),
  },
  {
    name: SCREEN.ORDER_SUMMARY,
    component: screenOf('ScanAndGoOrderSummaryScreenConnected'),
    initialParams: withSecurityIcon('scan-and-go:order-sumary:header-title'),
  },
  {
    name: SCREEN.ORDER_TYPE_SELECTION,
    component: screenOf('OrderTypeSelectionConnected'),
    initialParams: withMenu('scan-and-go:menu-coffee:order-type:title'),
  },
  {
    name: SCREEN.CREDIT_CARD_FORM,
    component: screenOf('ScanAndGoCreditCardScreenConnected'),
    initialParams: withSecurityIcon('scan-and-go:cart-form:header:title'),
  },
  { name: SCREEN.MY_CARDS, component: screenOf('ScanAndGoMyCardsConnected') },
  { name: SCREEN.CARD_DETAIL, component: screenOf('ScanAndGoCardDetailsScreenConnected') },
  {
    name: SCREEN.ALCOHOLIC_QRCODE_VALIDATION,
    component: screenOf('AlcoholicQrCodeValidationScreenConnected'),
    initialParams: withMenu('scan-and-go:header:alcoholic-qrcode-validation'),
  },
  {
    name: SCREEN.ORDER_DETAIL,
    component: screenOf('ScanAndGoOrderDetailScreenConnected'),
    initialParams: withSecurityIcon('scan-and-go:orderdetail:title', { hideBackButton: true }),
    options: noBackGesture,
  },
  {
    name: SCREEN.TYPE_BARCODE,
    component: screenOf('TypeBarcodeScreenConnected'),
    initialParams: withMenu('type-barcode:navbar'),
  },
  { name: SCREEN.TUTORIAL_SCREEN_SHOP_AND_GO, component: screenOf('TutorialScreenConnected') },
  { name: SCREEN.ADDRESS_SCREEN, component: screenOf('AddressSelectionScreenConnected') },
  { name: SCREEN.ADD_EDIT_ADDRESS, component: screenOf('ShopAndGoAddressFormScreenConnected') },
  { name: SCREEN.PHONE_SCREEN, component: screenOf('PhoneConfirmationScreenConnected') },
  { name: SCREEN.EDIT_PHONE_SCREEN, component: screenOf('PhoneEditScreenConnected') },
  // Registered here too, to verify a changed phone number: the loyalty tab's route would leave scan and go.
  { name: FIDELITY_STACK.SCREEN.VALIDATE_CELLPHONE, component: screenOf('ValidateCellphoneScreenConnected') },
  { name: SCREEN.QRCODE_FINISH, component: screenOf('QrCodeFinishScreenConnected') },
  { name: SCREEN.CONFIRMATION_SCREEN, component: screenOf('ServiceConfirmationConnected') },
  {
    name: SCREEN.CAMERA,
    component: aboveCartBar('CameraScreenConnected'),
    initialParams: { topBar: { visible: false } },
  },
  {
    name: SCREEN.PAYMENT_QRCODE_VALIDATION,
    component: screenOf('PaymentQrCodeValidationScreenConnected'),
    initialParams: titled('scan-and-go:payment-qrcode-validation:header', { hideBackButton: true }),
    options: noBackGesture,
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
  { name: SCREEN.CART, component: screenOf('ScanAndGoCartScreen'), initialParams: withMenu('common:cart') },
  { name: SCREEN.SCAN_PIX, component: screenOf('ScanPixScreenConnected') },
  { name: SCREEN.SCAN_ORDER_ERROR, component: screenOf('ScanOrderErrorScreenConnected') },
  {
    name: SCREEN.SCAN_PRODUCT,
    component: aboveCartBar('ScanProductScreen'),
    initialParams: asFirstScreen('scan:product:header:title'),
  },
  {
    name: SCREEN.MENU_COFFEE,
    component: aboveCartBar('ScanAndGoMenuCoffeeScreen'),
    initialParams: asFirstScreen('scan:cardapio:header:title', { hideShadow: true }),
  },
]);

/** All scan and go screens. The cart gets its live updates while one of them is open. */
export const ScanAndGoNavigator = (props: ComponentProps<typeof Stack>) => (
  <>
    <Stack {...props} />
    <ZOVScanAndGoStomp />
  </>
);
