/*
 * Decides which screens' code to fetch ahead, given the route that has just opened.
 * `RootContainer` calls `fetchNextScreens` when the current route's name changes, and the table's
 * list for that name goes to `preloadWhenIdle`. A route without an entry gives an empty list, so
 * leaving it out of the table is fine. The result is discarded, so callers can't wait for the
 * fetch. The table accepts any string as a key, which means the compiler won't report an entry
 * whose key matches no route.
 */
import { ADEGA_STACK } from '@/core/navigation/adegaStack';
import { COZIVO_ORDERS_STACK } from '@/core/navigation/cozivoOrdersStack';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { LOGIN_STACK } from '@/core/navigation/loginStack';
import { TAB } from '@/core/navigation/rootRoutes';
import { SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import { WALLET_STACK } from '@/core/navigation/walletStack';
import {
  SignUpScreenConnected,
  SignupSecondStepScreenConnected,
  ValidationSerasaScreenConnected,
} from '@/features/account/screens';
import {
  AdegaProductDetailScreenConnected,
  DepartmentProductDetailScreenConnected,
  StoreProductDetailScreenConnected,
} from '@/features/catalogue/productDetail/screens';
import {
  DepartmentProductsListScreenConnected,
  ProductsListScreenConnected,
} from '@/features/catalogue/products/screens';
import {
  AdegaProductSearchResultScreen,
  AdegaProductSearchScreenConnected,
  ProductSearchResultScreen,
  ProductSearchScreenConnected,
} from '@/features/catalogue/search/screens';
import { StoreDeliveryScreenConnected } from '@/features/checkout/deliveryOptions/screens';
import { MyCardsScreenConnected } from '@/features/checkout/myCards/screens';
import {
  StoreOrderDetailScreenConnected,
  StoreOrderSummaryScreenConnected,
} from '@/features/checkout/orderConclusion/screens';
import {
  AdegaPaymentMethodSelectionScreenConnected,
  DepartmentPaymentMethodSelectionScreenConnected,
  StoreCreditCardFormScreenConnected,
  StorePaymentMethodSelectionScreenConnected,
  StorePaymentSummaryScreen,
} from '@/features/checkout/payment/screens';
import { StorePixPaymentScreenConnected } from '@/features/checkout/pix/screens';
import {
  AdegaScheduleScreenConnected,
  DepartmentScheduleScreenConnected,
  StoreScheduleScreenConnected,
} from '@/features/checkout/schedule/screens';
import { NURPreApprovedScreen } from '@/features/creditCard/screens';
import { ZOVMenuScreen } from '@/features/home/menu/screens';
import { StoreMyOrdersScreenConnected, StoreOrderTrackingScreenConnected } from '@/features/orders/myOrders/screens';
import { GuidedPurchaseFidelityScreenConnected } from '@/features/promotions/discountsTab/screens';
import { OrbyScreen } from '@/features/rewards/partnerProgramme/screens';
import { MyPrizesScreenConnected } from '@/features/rewards/prize/screens';
import { CashbackStatementScreen, WalletScreenConnected } from '@/features/rewards/wallet/screens';
import { BagSelectionScreenConnected } from '@/features/scan/beforePayment/screens';
import { QrCodeReaderScreenConnected } from '@/features/scan/qrReader/screens';
import { ScanAndGoCartScreen } from '@/features/scan/scanCart/screens';
import {
  ScanAndGoOrderSummaryScreenConnected,
  ScanAndGoPaymentMethodsConnected,
  ScanPixScreenConnected,
} from '@/features/scan/scanPayment/screens';
import { CameraScreenConnected, ScanProductScreen } from '@/features/scan/scanProduct/screens';
import { ScanAndGoTutorialScreenConnected } from '@/features/scan/scanStore/screens';
import { CozivoHomeScreenConnected } from '@/features/shops/mealKit/screens';
import { SameHourHomeScreenConnected } from '@/features/shops/sameHour/screens';
import { StoreHomeScreenConnected } from '@/features/shops/storeHome/screens';
import { AdegaHomeScreenConnected } from '@/features/shops/wineStore/screens';
import { TaxCouponActionsScreenConnected } from '@/features/stores/receipts/screens';
import { FindStoreScreenConnected } from '@/features/stores/storeFinder/screens';
import { TutorialIdentificationScreen } from '@/features/stores/tillIdentification/screens';
import { PreferencesScreenConnected } from '@/features/stores/tillPreferences/screens';
import { ChatbotScreenConnected } from '@/features/support/chatbot/screens';
import { ContactScreen } from '@/features/support/contact/screens';
import { FAQScreenConnected } from '@/features/support/faq/screens';
import { NotificationScreenConnected } from '@/features/support/notification/screens';
import { OrbyEntry } from '@/partner-sdk';
import { preloadWhenIdle } from '@/platform/lazy/preloadWhenIdle';

/**
 * Every stack calls its routes `SCREEN`, so four are renamed here and the plain name stays with
 * the grocery store's. The stacks share member names such as `DELIVERY`, `HOME` and
 * `PRODUCT_DETAIL`, so a wrong prefix below still compiles but attaches the list to another shop's
 * route. The route names themselves must differ between stacks: of two equal keys in the table,
 * the later list would silently replace the earlier.
 */
const { SCREEN } = ECOM_STACK;
/**
 * This shop has its own screens for every step: its delivery choice fetches the home, the home
 * fetches search, results and product detail, and the detail fetches schedule and payment.
 */
const { SCREEN: ADEGA } = ADEGA_STACK;
/**
 * Only the home screen is this shop's own in the table; its later steps use the department lists
 * below.
 */
const { SCREEN: SAME_HOUR } = SAME_HOUR_STACK;
/**
 * Follows the same three steps as the shop above, from delivery to home to product detail, with a
 * different home screen.
 */
const { SCREEN: COZIVO } = COZIVO_ORDERS_STACK;
/**
 * The scan journey begins outside this stack, at the QR tab, which fetches the tutorial and the
 * product scan. The tutorial then fetches the product scan and the camera, the product scan
 * fetches the camera, the cart and the bag selection, and the cart fetches the payment screens.
 * Neighbouring lists overlap on purpose of reach: a customer who enters at a later step still gets
 * what follows it.
 */
const { SCREEN: SCAN } = SCAN_AND_GO_STACK;

/**
 * Shared by the homes of two shops, `SAME_HOUR` and `COZIVO`, so adding a screen here makes both
 * of them fetch it. A screen that only one shop uses belongs in that shop's own entry.
 */
const departmentProducts = [DepartmentProductsListScreenConnected, DepartmentProductDetailScreenConnected];
/**
 * Fetched from the product detail of the same two shops. For example, opening `SAME_HOUR.HOME`
 * fetches the product list and detail, and moving on to `SAME_HOUR.PRODUCT_DETAIL` fetches these
 * two, one step before the customer needs them.
 */
const departmentCheckout = [DepartmentScheduleScreenConnected, DepartmentPaymentMethodSelectionScreenConnected];

/** The screens that customers mostly open next, by route. */
const nextScreens: Readonly<Record<string, Parameters<typeof preloadWhenIdle>[0]>> = {
  [LOGIN_STACK.SCREEN.INITIAL_AUTH_FORM]: [ValidationSerasaScreenConnected, SignupSecondStepScreenConnected],
  [FIDELITY_STACK.SCREEN.HOME]: [
    GuidedPurchaseFidelityScreenConnected,
    StoreDeliveryScreenConnected,
    StoreMyOrdersScreenConnected,
    ZOVMenuScreen,
    // Its many parts take longer to load than the choice of the delivery, which stands before it.
    StoreHomeScreenConnected,
  ],
  [FIDELITY_STACK.SCREEN.MY_PRIZES]: [OrbyScreen, OrbyEntry],
  [TAB.TAB_MENU]: [
    SignUpScreenConnected,
    NotificationScreenConnected,
    MyCardsScreenConnected,
    TaxCouponActionsScreenConnected,
    WalletScreenConnected,
    MyPrizesScreenConnected,
    PreferencesScreenConnected,
    FAQScreenConnected,
    ContactScreen,
    NURPreApprovedScreen,
    TutorialIdentificationScreen,
    QrCodeReaderScreenConnected,
    FindStoreScreenConnected,
    ChatbotScreenConnected,
  ],
  [TAB.TAB_MY_ORDERS]: [StoreOrderTrackingScreenConnected],
  [WALLET_STACK.SCREEN.HOME]: [CashbackStatementScreen],
  [SCREEN.DELIVERY]: [StoreHomeScreenConnected],
  [SCREEN.HOME]: [ProductsListScreenConnected, StoreProductDetailScreenConnected, ProductSearchScreenConnected],
  [SCREEN.SEARCH]: [ProductSearchResultScreen],
  [SCREEN.PRODUCT_DETAIL]: [StoreScheduleScreenConnected, StorePaymentMethodSelectionScreenConnected],
  [SCREEN.PAYMENT_METHOD_SELECTION]: [
    StoreCreditCardFormScreenConnected,
    StorePaymentSummaryScreen,
    StoreOrderSummaryScreenConnected,
  ],
  [SCREEN.ORDER_SUMMARY]: [StoreOrderDetailScreenConnected, StorePixPaymentScreenConnected],
  [SCREEN.ORDER_DETAIL]: [StoreMyOrdersScreenConnected, StoreOrderTrackingScreenConnected],
  [TAB.TAB_QR]: [ScanAndGoTutorialScreenConnected, ScanProductScreen],
  [SCAN.TUTORIAL_SCREEN]: [ScanProductScreen, CameraScreenConnected],
  [SCAN.SCAN_PRODUCT]: [CameraScreenConnected, ScanAndGoCartScreen, BagSelectionScreenConnected],
  [SCAN.CART]: [ScanAndGoPaymentMethodsConnected, ScanAndGoOrderSummaryScreenConnected, ScanPixScreenConnected],
  [ADEGA.DELIVERY]: [AdegaHomeScreenConnected],
  [ADEGA.HOME]: [AdegaProductSearchScreenConnected, AdegaProductSearchResultScreen, AdegaProductDetailScreenConnected],
  [ADEGA.PRODUCT_DETAIL]: [AdegaScheduleScreenConnected, AdegaPaymentMethodSelectionScreenConnected],
  [SAME_HOUR.DELIVERY]: [SameHourHomeScreenConnected],
  [SAME_HOUR.HOME]: departmentProducts,
  [SAME_HOUR.PRODUCT_DETAIL]: departmentCheckout,
  [COZIVO.DELIVERY]: [CozivoHomeScreenConnected],
  [COZIVO.HOME]: departmentProducts,
  [COZIVO.PRODUCT_DETAIL]: departmentCheckout,
};

/** Prefetches the code of the screens that customers mostly open next. */
export const fetchNextScreens = (route: string) => void preloadWhenIdle(nextScreens[route] ?? []);
