/*
 * Builds the large general navigator that gathers home, account, cards, receipts, savings, store
 * finder, rewards and support screens in one stack. Complete flows such as the wine department,
 * the express cashier, prizes and the wallet are not flattened into it but nested as navigators,
 * each with its own table of routes. To reach an inner page, a caller therefore targets the outer
 * route and names the inner screen in its params, as is usual for nested navigators in React
 * Navigation. Several screens here are also registered by the login or store navigators, so a
 * change to such a component shows in more than one flow.
 */
import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import {
  AboutScreen,
  PrivacyPoliticsScreenConnected,
  ProgramRegulationScreenConnected,
  ScanAndGoRegulationScreenConnected,
  UserTermsScreenConnected,
  VirtualMenuRegulationScreenConnected,
} from '@/features/account/about/screens';
import {
  DeleteUserDataScreen,
  DeleteUserDataValidationScreen,
  ResetPasswordScreenConnected,
  SignUpScreenConnected,
  ValidateCellphoneScreenConnected,
} from '@/features/account/screens';
import { ProductDetailcreenConnected } from '@/features/catalogue/productDetail/screens';
import {
  CardDetailsScreenConnected,
  MyCardsScreenConnected,
  SaveCardCreditCardScreenConnected,
} from '@/features/checkout/myCards/screens';
import { InfoLoginScreenConnected, NURPreApprovedScreen, NURWebViewScreen } from '@/features/creditCard/screens';
import { HomeFidelityScreenConnected, HomeTutorialScreen } from '@/features/home/homeModules/screens';
import { StoreOrderTrackingScreenConnected } from '@/features/orders/myOrders/screens';
import { LatestNewsScreenConnected } from '@/features/promotions/banners/screens';
import { PromotionsScreenConnected, WineClubWebViewScreen } from '@/features/promotions/leaflets/screens';
import {
  MGMCreateAndShareScreenConnected,
  MGMVoucherHistoricScreenConnected,
} from '@/features/rewards/memberGetMember/screens';
import { OrbyScreen } from '@/features/rewards/partnerProgramme/screens';
import { MyPrizesEarnScreen } from '@/features/rewards/prize/screens';
import { PurchaseHistoryDetailsScreen, PurchaseHistoryScreenConnected } from '@/features/scan/shopAndGo/screens';
import { CozivoOrdersWebviewScreen } from '@/features/shops/mealKit/screens';
import {
  AvailableStoreDetailScreenConnected,
  AvailableStoresScreenConnected,
  TaxCouponActionsScreenConnected,
  TaxCouponDetailScreenConnected,
  TaxCouponListScreenConnected,
} from '@/features/stores/receipts/screens';
import { ConsumptionDetailScreenConnected, MyEconomyScreenConnected } from '@/features/stores/savings/screens';
import { FindStoreScreenConnected, StoreDetailScreenConnected } from '@/features/stores/storeFinder/screens';
import {
  IdAvailableStoresScreenConnected,
  InformationScreenConnected,
  TutorialIdentificationScreen,
} from '@/features/stores/tillIdentification/screens';
import { PreferencesScreenConnected } from '@/features/stores/tillPreferences/screens';
import { ChatbotScreenConnected } from '@/features/support/chatbot/screens';
import { ContactScreen } from '@/features/support/contact/screens';
import { FAQScreenConnected } from '@/features/support/faq/screens';
import { NotificationScreenConnected } from '@/features/support/notification/screens';
import { ResearchScreenConnected } from '@/features/support/research/screens';

import { withBaseNavigator } from '../withBaseNavigator';
import { AdegaNavigator } from './AdegaNavigator';
import { ExpressCashierNavigator } from './ExpressCashierNavigator';
import { MyPrizesNavigator } from './MyPrizesNavigator';
import { titled } from './titled';
import { WalletNavigator } from './WalletNavigator';

/**
 * These names are also used outside this navigator: LoginNavigator registers
 * FIDELITY_STACK.SCREEN.VALIDATE_CELLPHONE as an additional route, with the same component as
 * here. Renaming or removing that key therefore affects the login flow too. Keys are not uniform
 * across stacks either: the store finder is FIND_STORES here and FIND_STORE in the login stack,
 * and the scan and go terms are SCAN_GO_TERMS here and SCAN_AND_GO_TERMS there.
 */
const { SCREEN } = FIDELITY_STACK;

/**
 * Nested navigators go through getComponent, which defers reading the import until the function is
 * called. COZIVO_ORDERS opens a web view screen, not CozivoOrdersNavigator. LOGIN_OPEN_BANKING
 * passes goBack as a reference; writing goBack() would navigate while the module loads. Some keys
 * differ by little: CARD_DETAILS has a screen but CARD_DETAIL is null, and CHATBOT_CPF is null
 * here although LoginNavigator gives its own key of that name a screen. Check the exact key before
 * navigating. Where titled gets only a text key, the entry adds no other top bar settings of its
 * own.
 */
export const FidelityNavigator = withBaseNavigator(SCREEN, 'HOME', {
  CONTACT: { component: ContactScreen },
  HOME: { component: HomeFidelityScreenConnected },
  PREFERENCES: { component: PreferencesScreenConnected },
  NOTIFICATION: { component: NotificationScreenConnected },
  EXPRESS_CASHIER: { getComponent: () => ExpressCashierNavigator },
  MY_PRIZES: { getComponent: () => MyPrizesNavigator },
  ADEGA: { getComponent: () => AdegaNavigator },
  DIGITAL_WALLET: { getComponent: () => WalletNavigator },
  SAVED_CARDS: { component: MyCardsScreenConnected },
  FAQ: { component: FAQScreenConnected },
  SIGN_UP: { component: SignUpScreenConnected },
  RESET_PASSWORD: {
    component: ResetPasswordScreenConnected,
    initialParams: titled('reset-password:title'),
  },
  AVAILABLE_STORES: { component: AvailableStoresScreenConnected },
  AVAILABLE_STORE_DETAILS: { component: AvailableStoreDetailScreenConnected },
  FIND_STORES: { component: FindStoreScreenConnected },
  FIND_STORE_DETAIL: { component: StoreDetailScreenConnected },
  TUTORIAL: { component: HomeTutorialScreen },
  ABOUT: { component: AboutScreen },
  TAX_COUPON: { component: TaxCouponActionsScreenConnected },
  TAX_COUPON_LIST: { component: TaxCouponListScreenConnected },
  TAX_COUPON_DETAILS: { component: TaxCouponDetailScreenConnected },
  ADD_NEW_CARD: { component: SaveCardCreditCardScreenConnected },
  CARD_DETAILS: { component: CardDetailsScreenConnected },
  USER_TERMS: { component: UserTermsScreenConnected },
  PROGRAM_REGULATIONS: { component: ProgramRegulationScreenConnected },
  PRIVACY_POLITICS: { component: PrivacyPoliticsScreenConnected },
  SCAN_GO_TERMS: { component: ScanAndGoRegulationScreenConnected },
  VIRTUAL_MENU_TERMS: { component: VirtualMenuRegulationScreenConnected },
  VALIDATE_CELLPHONE: { component: ValidateCellphoneScreenConnected },
  CONSUMPTION_DETAIL: { component: ConsumptionDetailScreenConnected },
  MY_ECONOMY: { component: MyEconomyScreenConnected },
  RESEARCH: { component: ResearchScreenConnected },
  PURCHASE_HISTORY_SCREEN: { component: PurchaseHistoryScreenConnected },
  PURCHASE_HISTORY_SCREEN_DETAILS: { component: PurchaseHistoryDetailsScreen },
  MGM_CREATE_SHARE: { component: MGMCreateAndShareScreenConnected },
  MGM_VOUCHER_HISTORIC: {
    component: MGMVoucherHistoricScreenConnected,
    initialParams: titled('mgm:historic:title'),
  },
  ORDER_TRACKING: { component: StoreOrderTrackingScreenConnected },
  PRODUCT_INFORMATION: { component: ProductDetailcreenConnected },
  CHATBOT: { component: ChatbotScreenConnected },
  // The swipe gesture of iOS would close the programme from any of its pages.
  ORBY: { component: OrbyScreen, options: { gestureEnabled: false } },
  NURPREAPPROVEDSCREEN: { component: NURPreApprovedScreen },
  LATEST_NEWS: { component: LatestNewsScreenConnected },
  PROMOTIONS: { component: PromotionsScreenConnected },
  WINE_CLUB: { component: WineClubWebViewScreen },
  NUR_WEBVIEW: { component: NURWebViewScreen, initialParams: titled('nur-webview:title') },
  MY_PRIZES_EARN: {
    component: MyPrizesEarnScreen,
    initialParams: titled('my-prizes:home-buttons:earn-brand'),
  },
  COZIVO_ORDERS: {
    component: CozivoOrdersWebviewScreen,
    initialParams: titled('header:cozivo-orders'),
  },
  DELETE_USER_DATA: {
    component: DeleteUserDataScreen,
    initialParams: titled('delete-user-data:screen-title'),
  },
  DELETE_USER_DATA_VALIDATION: {
    component: DeleteUserDataValidationScreen,
    initialParams: titled('delete-user-data:screen-validation-title'),
  },
  LOGIN_OPEN_BANKING: {
    component: InfoLoginScreenConnected,
    initialParams: titled('login:access-banner:button:access', { onBackButtonPress: goBack }),
  },
  TUTORIAL_IDENTIFICATION: { component: TutorialIdentificationScreen },
  INFORMATION: { component: InformationScreenConnected },
  ID_AVAILABLE_STORES: { component: IdAvailableStoresScreenConnected },
  // Fixed names without a screen.
  MY_CARDS: null,
  CARD_DETAIL: null,
  MGM_HOW_IT_WORKS: null,
  MGM_PRIZE_DETAIL: null,
  LAST_PURCHASES: null,
  LAST_PURCHASES_DETAILS: null,
  CHATBOT_CPF: null,
});
