// Every screen. For looking a name up; code inside the app takes the file itself.
export { AppUnderMaintenanceScreen, LoadingScreenConnected } from './screens/screens';
export { DummyScreen } from '@/components/screen/DummyScreen';
export { BaseKeyboardScreen } from '@/components/screen/BaseKeyboardScreen';
export { BaseScreen } from '@/components/screen/BaseScreen';
export {
  WebViewScreen,
  WebViewScreen as AdegaWebViewScreen,
  WebViewScreen as StoreWebViewScreen,
} from '@/components/screen/screens';
export { withBaseScreen } from '@/components/screen/withBaseScreen';
export {
  AboutScreen,
  PrivacyPoliticsScreenConnected,
  ProgramRegulationScreenConnected,
  ScanAndGoRegulationScreenConnected,
  UserTermsScreenConnected,
  VirtualMenuRegulationScreenConnected,
} from '@/features/account/about/screens';
export {
  DataUsageScreenConnected,
  DocumentBackCaptureScreen,
  DocumentBackPreviewScreen,
  DocumentBackWarningScreen,
  DocumentFrontCaptureScreen,
  DocumentFrontPreviewScreen,
  DocumentFrontWarningScreen,
  DocumentSelfiePreviewScreen,
  DocumentSelfieWarningScreen,
  ForgotPasswordUpdateDataScreenConnected,
  InitialAuthFormScreen,
  LoginScreenConnected,
  MethodSelectionScreen,
  NewPasswordScreenConnected,
  PasswordRecoveryEmailScreenConnected,
  PasswordRecoverySmsScreenConnected,
  PreviewAllPhotosScreen,
  ResetPasswordScreenConnected,
  SelfieWithDocumentScreen,
  SignInScreenConnected,
  SignUpScreenConnected,
  SignupSecondStepScreenConnected,
  TermsScreenConnected,
  UsageContractScreenConnected,
  ValidateCellphoneScreenConnected,
  ValidationSerasaScreenConnected,
} from '@/features/account/screens';
export { PreferencesScreenConnected } from '@/features/stores/tillPreferences/screens';
export { ZOVMenuScreen } from '@/features/home/menu/screens';
export { HomeFidelityScreenConnected, HomeTutorialScreen } from '@/features/home/homeModules/screens';
export {
  IdAvailableStoresScreenConnected,
  InformationScreenConnected,
  TutorialIdentificationScreen,
} from '@/features/stores/tillIdentification/screens';
export { LatestNewsScreenConnected } from '@/features/promotions/banners/screens';
export { PromotionsScreenConnected, WineClubWebViewScreen } from '@/features/promotions/leaflets/screens';
export { AlreadyBoughtScreen } from '@/features/catalogue/bought/components/AlreadyBoughtScreen';
export { AlreadyBoughtScreenConnected, AdegaAlreadyBoughtScreenConnected } from '@/features/catalogue/bought/screens';
export { CategoryDetailScreenConnected } from '@/features/catalogue/categories/screens';
export {
  DepartmentProductDetailScreenConnected,
  ProductDetailcreenConnected,
  StoreProductDetailScreenConnected,
  AdegaProductDetailScreenConnected,
} from '@/features/catalogue/productDetail/screens';
export {
  DepartmentProductsListScreenConnected,
  ProductsListScreenConnected,
  ProductsListScreenConnected as AdegaProductsListScreenConnected,
} from '@/features/catalogue/products/screens';
export { ProductDetailHeader } from '@/features/catalogue/productDetail/components/ProductDetailHeader';
export { ProductDetailScreen } from '@/features/catalogue/productDetail/components/ProductDetailScreen';
export {
  ProductSearchResultScreen,
  ProductSearchScreenConnected,
  AdegaProductSearchResultScreen,
  AdegaProductSearchScreenConnected,
} from '@/features/catalogue/search/screens';
export { ProductSearchResultScreenConnected } from '@/features/catalogue/search/components/ProductSearchResultScreenConnected';
export { ProductSearchScreen } from '@/features/catalogue/search/components/ProductSearchScreen';
export { ProductSpecialScreen } from '@/features/catalogue/specialProduct/components/ProductSpecialScreen';
export {
  ProductSpecialScreenConnected,
  AdegaProductSpecialScreenConnected,
} from '@/features/catalogue/specialProduct/screens';
export { AddressFormScreen } from '@/features/checkout/address/components/AddressFormScreen';
export {
  AddressFormScreenConnected,
  DepartmentAddressFormScreenConnected,
  DepartmentMyAddressesScreenConnected,
  MyAddressesScreenConnected,
  AdegaAddressFormScreenConnected,
  AdegaMyAddressesScreenConnected,
} from '@/features/checkout/address/screens';
export { BaseCreditCardFormScreenConnected } from '@/features/checkout/payment/cardForm/BaseCreditCardFormScreenConnected';
export { BaseOrderDetailScreen } from '@/features/checkout/orderConclusion/components/BaseOrderDetailScreen';
export { BaseOrderSummaryScreen } from '@/features/checkout/orderConclusion/components/BaseOrderSummaryScreen';
export { BasePaymentMethodSelectionScreen } from '@/features/checkout/payment/methods/BasePaymentMethodSelectionScreen';
export { BasePaymentSummaryScreen } from '@/features/checkout/payment/amounts/BasePaymentSummaryScreen';
export { BaseScheduleScreen } from '@/features/checkout/schedule/components/BaseScheduleScreen';
export { BaseStoreDeliveryScreenConnected } from '@/features/checkout/deliveryOptions/components/BaseStoreDeliveryScreenConnected';
export {
  DepartmentCreditCardFormScreenConnect,
  DepartmentPaymentMethodSelectionScreenConnected,
  DepartmentPaymentSummaryScreen,
  StoreCreditCardFormScreenConnected,
  StorePaymentMethodSelectionScreenConnected,
  StorePaymentSummaryScreen,
  AdegaCreditCardFormScreenConnected,
  AdegaPaymentMethodSelectionScreenConnected,
  AdegaPaymentSummaryScreen,
} from '@/features/checkout/payment/screens';
export {
  DepartmentDeliveryScreenConnected,
  StoreDeliveryScreenConnected,
  AdegaDeliveryScreenConnected,
} from '@/features/checkout/deliveryOptions/screens';
export {
  DepartmentOrderSummaryScreenConnected,
  StoreOrderSummaryScreenConnected,
  DepartmentOrderDetailScreenConnected,
  DepartmentOrderErrorScreen,
  OrderErrorScreen,
  StoreOrderDetailScreenConnected,
  AdegaOrderDetailScreenConnected,
  AdegaOrderSummaryScreenConnected,
} from '@/features/checkout/orderConclusion/screens';
export {
  DepartmentScheduleScreenConnected,
  StoreScheduleScreenConnected,
  AdegaScheduleScreenConnected,
} from '@/features/checkout/schedule/screens';
export { MyAddressesScreen } from '@/features/checkout/address/components/MyAddressesScreen';
export { PixPaymentScreenConnected, StorePixPaymentScreenConnected } from '@/features/checkout/pix/screens';
export { BaseMyOrdersScreenConnected } from '@/features/orders/myOrders/components/BaseMyOrdersScreenConnected';
export { BaseOrderTrackingScreenConnected } from '@/features/orders/myOrders/components/BaseOrderTrackingScreenConnected';
export {
  CardDetailsScreenConnected,
  MyCardsScreenConnected,
  SaveCardCreditCardScreenConnected,
} from '@/features/checkout/myCards/screens';
export {
  DepartmentMyOrdersConnected,
  DepartmentOrderTrackingScreenConnected,
  StoreMyOrdersScreenConnected,
  StoreOrderTrackingScreenConnected,
  AdegaMyOrdersScreen,
  AdegaOrderTrackingScreen,
} from '@/features/orders/myOrders/screens';
export {
  ExplanationScreen,
  FormScreenConnected,
  NameScreenConnected,
  ScheduledPurchaseProductListScreenConnected,
  ScheduledPurchaseWebViewScreen,
  SearchOptionsScreen,
  SubscriptionSearchScreen,
} from '@/features/shops/scheduledPurchase/screens';
export { AdegaHomeScreenConnected } from '@/features/shops/wineStore/screens';
export {
  AdegaStoreSwitchScreenConnected,
  DepartamentStoreSwitch,
  FindStoreScreenConnected,
  StoreDetailScreenConnected,
  StoreSwitch,
  StoreSwitchScreenConnected,
} from '@/features/stores/storeFinder/screens';
export {
  CozivoHomeScreenConnected,
  CozivoOrdersCategoryListScreenConnected,
  CozivoOrdersWebviewScreen,
} from '@/features/shops/mealKit/screens';
export { SameHourHomeScreenConnected } from '@/features/shops/sameHour/screens';
export { StoreHomeScreenConnected } from '@/features/shops/storeHome/screens';
export { QrCodeReaderScreenConnected } from '@/features/scan/qrReader/screens';
export { ConsumptionDetailScreenConnected, MyEconomyScreenConnected } from '@/features/stores/savings/screens';
export {
  MGMCreateAndShareScreenConnected,
  MGMVoucherHistoricScreenConnected,
} from '@/features/rewards/memberGetMember/screens';
export {
  MyPrizesEarnScreen,
  MyPrizesScreenConnected,
  MyPrizesTutorialScreenConnected,
  OrbyPartnersScreen,
} from '@/features/rewards/prize/screens';
export { ResearchScreenConnected } from '@/features/support/research/screens';
export {
  TaxCouponActionsScreenConnected,
  TaxCouponDetailScreenConnected,
  TaxCouponListScreenConnected,
  AvailableStoreDetailScreenConnected,
  AvailableStoresScreenConnected,
} from '@/features/stores/receipts/screens';
export { WalletPrizeDetailScreenConnected } from '@/features/rewards/prizeDetail/screens';
export { WalletScreenConnected } from '@/features/rewards/wallet/screens';
export {
  AddressSelectionScreenConnected,
  PhoneConfirmationScreenConnected,
  PhoneEditScreenConnected,
  PurchaseHistoryDetailsScreen,
  PurchaseHistoryScreenConnected,
  QrCodeFinishScreenConnected,
  ServiceConfirmationConnected,
  ShopAndGoAddressFormScreenConnected,
  TutorialScreenConnected,
} from '@/features/scan/shopAndGo/screens';
export {
  ExpressCashierSelectStoreScreenConnected,
  ExpressCashierSelectTimeScreenConnected,
  ExpressCashierServiceCompletedScreenConnected,
  ExpressCashierServiceRateScreenConnected,
  ExpressCashierStoresListScreenConnected,
  ExpressCashierTimeWaitingScreenConnected,
  ExpressCashierYourTurnScreenConnected,
} from '@/features/stores/expressCashier/screens';
export {
  GuidedPurchaseFidelityScreenConnected,
  GuidedPurchaseFidelityTutorialScreenConnected,
} from '@/features/promotions/discountsTab/screens';
export {
  GuidedPurchaseStoreScreenConnected,
  GuidedPurchaseStoreTutorialScreenConnected,
} from '@/features/promotions/shopOffers/screens';
export {
  NURWebViewScreen,
  AttendanceScreenConnected,
  BenefitsScreenConnected,
  DoubtScreenConnected,
  HomeScreenConnected,
  InfoLoginScreenConnected,
  InvoicePaymentScreenConnected,
  InvoiceScreenConnected,
} from '@/features/creditCard/screens';
export { ChatbotCpfScreenConnected, ChatbotScreenConnected } from '@/features/support/chatbot/screens';
export { ContactScreen } from '@/features/support/contact/screens';
export { FAQScreenConnected } from '@/features/support/faq/screens';
export { NotificationScreenConnected } from '@/features/support/notification/screens';
export {
  AlcoholicQrCodeValidationScreenConnected,
  BagSelectionScreenConnected,
  OrderTypeSelectionConnected,
} from '@/features/scan/beforePayment/screens';
export {
  CameraScreenConnected,
  ScanProductScreen,
  TypeBarcodeScreenConnected,
} from '@/features/scan/scanProduct/screens';
export {
  PaymentQrCodeValidationScreenConnected,
  PaymentQrCodeValidationScreenConnected as QRCodeFinishScreen,
  ScanAndGoOrderDetailScreenConnected,
  ScanAndGoOrderSummaryScreenConnected,
  ScanAndGoPaymentMethodsConnected,
  ScanOrderErrorScreenConnected,
  ScanPixScreenConnected,
} from '@/features/scan/scanPayment/screens';
export {
  ScanAndGoCardDetailsScreenConnected,
  ScanAndGoCreditCardScreenConnected,
  ScanAndGoMyCardsConnected,
  ScanInputSecurityCodeConnected,
} from '@/features/scan/scanMyCards/screens';
export { ScanAndGoCartScreen } from '@/features/scan/scanCart/screens';
export { ScanAndGoMenuCoffeeScreen } from '@/features/scan/scanMenuCoffee/screens';
export {
  ScanAndGoOrdersScreenConnected,
  ScanAndGoPurchasedOrderDetailScreen,
} from '@/features/scan/scanOrders/screens';
export { ScanAndGoProductDetailScreenConnected } from '@/features/scan/scanProductDetail/screens/ScanAndGoProductDetailScreenConnected';
export { ScanAndGoTutorialScreenConnected } from '@/features/scan/scanStore/screens';
