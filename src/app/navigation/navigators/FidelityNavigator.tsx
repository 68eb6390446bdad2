import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';

import { screenOf } from '../screenOf';
import { withBaseNavigator } from '../withBaseNavigator';
import { AdegaNavigator } from './AdegaNavigator';
import { ExpressCashierNavigator } from './ExpressCashierNavigator';
import { MyPrizesNavigator } from './MyPrizesNavigator';
import { titled } from './titled';
import { WalletNavigator } from './WalletNavigator';

const { SCREEN } = FIDELITY_STACK;

export const FidelityNavigator = withBaseNavigator(SCREEN.HOME, [
  { name: SCREEN.CONTACT, component: screenOf('ContactScreen') },
  { name: SCREEN.HOME, component: screenOf('HomeFidelityScreenConnected') },
  { name: SCREEN.PREFERENCES, component: screenOf('PreferencesScreenConnected') },
  { name: SCREEN.NOTIFICATION, component: screenOf('NotificationScreenConnected') },
  { name: SCREEN.EXPRESS_CASHIER, getComponent: () => ExpressCashierNavigator },
  { name: SCREEN.MY_PRIZES, getComponent: () => MyPrizesNavigator },
  { name: SCREEN.ADEGA, getComponent: () => AdegaNavigator },
  { name: SCREEN.DIGITAL_WALLET, getComponent: () => WalletNavigator },
  { name: SCREEN.SAVED_CARDS, component: screenOf('MyCardsScreenConnected') },
  { name: SCREEN.FAQ, component: screenOf('FAQScreenConnected') },
  { name: SCREEN.SIGN_UP, component: screenOf('SignUpScreenConnected') },
  {
    name: SCREEN.RESET_PASSWORD,
    component: screenOf('ResetPasswordScreenConnected'),
    initialParams: titled('reset-password:title'),
  },
  { name: SCREEN.AVAILABLE_STORES, component: screenOf('AvailableStoresScreenConnected') },
  { name: SCREEN.AVAILABLE_STORE_DETAILS, component: screenOf('AvailableStoreDetailScreenConnected') },
  { name: SCREEN.FIND_STORES, component: screenOf('FindStoreScreenConnected') },
  { name: SCREEN.FIND_STORE_DETAIL, component: screenOf('StoreDetailScreenConnected') },
  { name: SCREEN.TUTORIAL, component: screenOf('HomeTutorialScreen') },
  { name: SCREEN.ABOUT, component: screenOf('AboutScreen') },
  { name: SCREEN.TAX_COUPON, component: screenOf('TaxCouponActionsScreenConnected') },
  { name: SCREEN.TAX_COUPON_LIST, component: screenOf('TaxCouponListScreenConnected') },
  { name: SCREEN.TAX_COUPON_DETAILS, component: screenOf('TaxCouponDetailScreenConnected') },
  { name: SCREEN.ADD_NEW_CARD, component: screenOf('SaveCardCreditCardScreenConnected') },
  { name: SCREEN.CARD_DETAILS, component: screenOf('CardDetailsScreenConnected') },
  { name: SCREEN.USER_TERMS, component: screenOf('UserTermsScreenConnected') },
  { name: SCREEN.PROGRAM_REGULATIONS, component: screenOf('ProgramRegulationScreenConnected') },
  { name: SCREEN.PRIVACY_POLITICS, component: screenOf('PrivacyPoliticsScreenConnected') },
  { name: SCREEN.SCAN_GO_TERMS, component: screenOf('ScanAndGoRegulationScreenConnected') },
  { name: SCREEN.VIRTUAL_MENU_TERMS, component: screenOf('VirtualMenuRegulationScreenConnected') },
  { name: SCREEN.VALIDATE_CELLPHONE, component: screenOf('ValidateCellphoneScreenConnected') },
  { name: SCREEN.CONSUMPTION_DETAIL, component: screenOf('ConsumptionDetailScreenConnected') },
  { name: SCREEN.MY_ECONOMY, component: screenOf('MyEconomyScreenConnected') },
  { name: SCREEN.RESEARCH, component: screenOf('ResearchScreenConnected') },
  { name: SCREEN.PURCHASE_HISTORY_SCREEN, component: screenOf('PurchaseHistoryScreenConnected') },
  { name: SCREEN.PURCHASE_HISTORY_SCREEN_DETAILS, component: screenOf('PurchaseHistoryDetailsScreen') },
  { name: SCREEN.MGM_CREATE_SHARE, component: screenOf('MGMCreateAndShareScreenConnected') },
  {
    name: SCREEN.MGM_VOUCHER_HISTORIC,
    component: screenOf('MGMVoucherHistoricScreenConnected'),
    initialParams: titled('mgm:historic:title'),
  },
  { name: SCREEN.ORDER_TRACKING, component: screenOf('StoreOrderTrackingScreenConnected') },
  { name: SCREEN.PRODUCT_INFORMATION, component: screenOf('ProductDetailcreenConnected') },
  { name: SCREEN.CHATBOT, component: screenOf('ChatbotScreenConnected') },
  // The swipe gesture of iOS would close the programme from any of its pages.
  { name: SCREEN.ORBY, component: screenOf('OrbyScreen'), options: { gestureEnabled: false } },
  { name: SCREEN.NURPREAPPROVEDSCREEN, component: screenOf('NURPreApprovedScreen') },
  { name: SCREEN.LATEST_NEWS, component: screenOf('LatestNewsScreenConnected') },
  { name: SCREEN.PROMOTIONS, component: screenOf('PromotionsScreenConnected') },
  { name: SCREEN.WINE_CLUB, component: screenOf('WineClubWebViewScreen') },
  { name: SCREEN.NUR_WEBVIEW, component: screenOf('NURWebViewScreen'), initialParams: titled('nur-webview:title') },
  {
    name: SCREEN.MY_PRIZES_EARN,
    component: screenOf('MyPrizesEarnScreen'),
    initialParams: titled('my-prizes:home-buttons:earn-brand'),
  },
  {
    name: SCREEN.COZIVO_ORDERS,
    component: screenOf('CozivoOrdersWebviewScreen'),
    initialParams: titled('header:cozivo-orders'),
  },
  {
    name: SCREEN.DELETE_USER_DATA,
    component: screenOf('DeleteUserDataScreen'),
    initialParams: titled('delete-user-data:screen-title'),
  },
  {
    name: SCREEN.DELETE_USER_DATA_VALIDATION,
    component: screenOf('DeleteUserDataValidationScreen'),
    initialParams: titled('delete-user-data:screen-validation-title'),
  },
  {
    name: SCREEN.LOGIN_OPEN_BANKING,
    component: screenOf('InfoLoginScreenConnected'),
    initialParams: titled('login:access-banner:button:access', { onBackButtonPress: goBack }),
  },
  { name: SCREEN.TUTORIAL_IDENTIFICATION, component: screenOf('TutorialIdentificationScreen') },
  { name: SCREEN.INFORMATION, component: screenOf('InformationScreenConnected') },
  { name: SCREEN.ID_AVAILABLE_STORES, component: screenOf('IdAvailableStoresScreenConnected') },
]);
