/*
 * Builds the scan and go stack, which opens on SCAN_PRODUCT, and renders ZOVScanAndGoStomp as its
 * sibling. As a sibling it stays mounted while routes change and unmounts together with the
 * navigator. The top bars come from helpers: withMenu adds the menu, asFirstScreen also makes back
 * leave the flow, and withSecurityIcon puts the payment icon in the menu's place. The scan, coffee
 * and cart screens appear twice, as routes here and as tabs of MixedJourneyNavigator under
 * SCAN_AND_GO_COFFEE.
 */
import type { ComponentProps } from 'react';

import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import { ValidateCellphoneScreenConnected } from '@/features/account/screens';
import {
  AlcoholicQrCodeValidationScreenConnected,
  BagSelectionScreenConnected,
  OrderTypeSelectionConnected,
} from '@/features/scan/beforePayment/screens';
import { ZOVScanCartFooterBar } from '@/features/scan/scanCart/bars/ZOVScanCartFooterBar';
import { ZOVScanAndGoStomp } from '@/features/scan/scanCart/live/ZOVScanAndGoStomp';
import { ScanAndGoCartScreen } from '@/features/scan/scanCart/screens';
import { ScanAndGoMenuCoffeeScreen } from '@/features/scan/scanMenuCoffee/screens';
import {
  ScanAndGoCardDetailsScreenConnected,
  ScanAndGoCreditCardScreenConnected,
  ScanAndGoMyCardsConnected,
  ScanInputSecurityCodeConnected,
} from '@/features/scan/scanMyCards/screens';
import {
  ScanAndGoOrdersScreenConnected,
  ScanAndGoPurchasedOrderDetailScreen,
} from '@/features/scan/scanOrders/screens';
import {
  PaymentQrCodeValidationScreenConnected,
  ScanAndGoOrderDetailScreenConnected,
  ScanAndGoOrderSummaryScreenConnected,
  ScanAndGoPaymentMethodsConnected,
  ScanOrderErrorScreenConnected,
  ScanPixScreenConnected,
} from '@/features/scan/scanPayment/screens';
import {
  CameraScreenConnected,
  ScanProductScreen,
  TypeBarcodeScreenConnected,
} from '@/features/scan/scanProduct/screens';
import { ScanAndGoTutorialScreenConnected } from '@/features/scan/scanStore/screens';
import {
  AddressSelectionScreenConnected,
  PhoneConfirmationScreenConnected,
  PhoneEditScreenConnected,
  QrCodeFinishScreenConnected,
  ServiceConfirmationConnected,
  ShopAndGoAddressFormScreenConnected,
  TutorialScreenConnected,
} from '@/features/scan/shopAndGo/screens';

import { withBaseNavigator } from '../withBaseNavigator';
import { MixedJourneyNavigator } from './MixedJourneyNavigator';
import { asFirstScreen, withSecurityIcon, withMenu } from './scanAndGoBars';
import { titled } from './titled';
import { withFooter } from './withFooter';

const { SCREEN } = SCAN_AND_GO_STACK;
/**
 * Both routes that use this also set hideBackButton, so neither the swipe nor the top bar leads
 * back from them. The option concerns the swipe only, not Android's back button.
 */
const noBackGesture = { gestureEnabled: false };

/**
 * The footer bar takes its own height below the screen and the screen fills the rest. These
 * wrappers are made once here so that their types stay the same between renders.
 */
const Camera = withFooter(CameraScreenConnected, ZOVScanCartFooterBar);
/**
 * MixedJourneyNavigator wraps this same screen with FooterRoom instead, because there the tab bar
 * stands at the bottom. A change to the screen has to suit both footers.
 */
const ScanProduct = withFooter(ScanProductScreen, ZOVScanCartFooterBar);
const Coffee = withFooter(ScanAndGoMenuCoffeeScreen, ZOVScanCartFooterBar);

/**
 * The first screen is set by the 'SCAN_PRODUCT' argument, not by the order of the entries. The
 * helpers spread their topBar argument last, so its fields win: passing rightButtons to withMenu
 * or withSecurityIcon would replace the menu or the icon rather than add to it.
 */
const Stack = withBaseNavigator(
  SCREEN,
  'SCAN_PRODUCT',
  {
    TUTORIAL_SCREEN: {
      component: ScanAndGoTutorialScreenConnected,
      initialParams: {
        topBar: { visible: false },
        layout: { hasTabBar: false, forceSafeAreaViewInset: { bottom: 'always' } },
      },
    },
    SCAN_AND_GO_COFFEE: { getComponent: () => MixedJourneyNavigator },
    BAG_SELECTION: {
      component: BagSelectionScreenConnected,
      initialParams: titled('bag-selection:header:title'),
    },
    PAYMENT_METHODS: {
      component: ScanAndGoPaymentMethodsConnected,
      initialParams: withSecurityIcon('payment-methods:title'),
    },
    INPUT_SECURITY_CODE: {
      component: ScanInputSecurityCodeConnected,
      initialParams: withSecurityIcon('credit:card:scan:header:title'),
    },
    ORDER_SUMMARY: {
      component: ScanAndGoOrderSummaryScreenConnected,
      initialParams: withSecurityIcon('scan-and-go:order-sumary:header-title'),
    },
    ORDER_TYPE_SELECTION: {
      component: OrderTypeSelectionConnected,
      initialParams: withMenu('scan-and-go:menu-coffee:order-type:title'),
    },
    CREDIT_CARD_FORM: {
      component: ScanAndGoCreditCardScreenConnected,
      initialParams: withSecurityIcon('scan-and-go:cart-form:header:title'),
    },
    MY_CARDS: { component: ScanAndGoMyCardsConnected },
    CARD_DETAIL: { component: ScanAndGoCardDetailsScreenConnected },
    ALCOHOLIC_QRCODE_VALIDATION: {
      component: AlcoholicQrCodeValidationScreenConnected,
      initialParams: withMenu('scan-and-go:header:alcoholic-qrcode-validation'),
    },
    ORDER_DETAIL: {
      component: ScanAndGoOrderDetailScreenConnected,
      initialParams: withSecurityIcon('scan-and-go:orderdetail:title', { hideBackButton: true }),
      options: noBackGesture,
    },
    TYPE_BARCODE: {
      component: TypeBarcodeScreenConnected,
      initialParams: withMenu('type-barcode:navbar'),
    },
    TUTORIAL_SCREEN_SHOP_AND_GO: { component: TutorialScreenConnected },
    ADDRESS_SCREEN: { component: AddressSelectionScreenConnected },
    ADD_EDIT_ADDRESS: { component: ShopAndGoAddressFormScreenConnected },
    PHONE_SCREEN: { component: PhoneConfirmationScreenConnected },
    EDIT_PHONE_SCREEN: { component: PhoneEditScreenConnected },
    QRCODE_FINISH: { component: QrCodeFinishScreenConnected },
    CONFIRMATION_SCREEN: { component: ServiceConfirmationConnected },
    CAMERA: {
      // The wrapped screen is an ordinary component, not a lazyScreen result, so it goes through
      // getComponent. The function must return the same component each time; calling withFooter in
      // it would remount the camera.
      getComponent: () => Camera,
      initialParams: { topBar: { visible: false } },
    },
    PAYMENT_QRCODE_VALIDATION: {
      component: PaymentQrCodeValidationScreenConnected,
      initialParams: titled('scan-and-go:payment-qrcode-validation:header', { hideBackButton: true }),
      options: noBackGesture,
    },
    LAST_PURCHASES: {
      component: ScanAndGoOrdersScreenConnected,
      initialParams: titled('scan-and-go:last-purchases-title'),
    },
    LAST_PURCHASES_DETAILS: {
      component: ScanAndGoPurchasedOrderDetailScreen,
      initialParams: titled('scan-and-go:last-purchases-title'),
    },
    CART: { component: ScanAndGoCartScreen, initialParams: withMenu('common:cart') },
    SCAN_PIX: { component: ScanPixScreenConnected },
    SCAN_ORDER_ERROR: { component: ScanOrderErrorScreenConnected },
    SCAN_PRODUCT: {
      // As the initial route this has no screen below it in the stack, so its back button calls
      // replaceToHome instead of popping.
      getComponent: () => ScanProduct,
      initialParams: asFirstScreen('scan:product:header:title'),
    },
    MENU_COFFEE: {
      // The resulting topBar holds the title text, the menu in rightButtons, the onBackButtonPress
      // that leaves the flow, and hideShadow: true.
      getComponent: () => Coffee,
      initialParams: asFirstScreen('scan:cardapio:header:title', { hideShadow: true }),
    },
  },
  {
    // To verify a changed phone number: the loyalty tab's route would leave scan and go.
    [FIDELITY_STACK.SCREEN.VALIDATE_CELLPHONE]: { component: ValidateCellphoneScreenConnected },
  },
);

/** All scan and go screens. The cart gets its live updates while one of them is open. */
export const ScanAndGoNavigator = (props: ComponentProps<typeof Stack>) => (
  <>
    <Stack {...props} />
    <ZOVScanAndGoStomp />
  </>
);
