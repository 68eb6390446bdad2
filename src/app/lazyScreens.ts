// The screens that navigators open, each loaded when first shown.
export { AppUnderMaintenanceScreen, LoadingScreenConnected } from './screens/screens';
export { WebViewScreen } from '@/components/screen/screens';
export {
  AboutScreen,
  UserTermsScreenConnected,
  ProgramRegulationScreenConnected,
  PrivacyPoliticsScreenConnected,
  ScanAndGoRegulationScreenConnected,
  VirtualMenuRegulationScreenConnected,
} from '@/features/account/about/screens';
export {
  InitialAuthFormScreen,
  ResetPasswordScreenConnected,
  SignInScreenConnected,
  MethodSelectionScreen,
  NewPasswordScreenConnected,
  PasswordRecoveryEmailScreenConnected,
  PasswordRecoverySmsScreenConnected,
  DataUsageScreenConnected,
  SignupSecondStepScreenConnected,
  TermsScreenConnected,
  UsageContractScreenConnected,
  ValidateCellphoneScreenConnected,
  ValidationSerasaScreenConnected,
  SignUpScreenConnected,
  DocumentBackCaptureScreen,
  DocumentBackPreviewScreen,
  DocumentBackWarningScreen,
  DocumentFrontCaptureScreen,
  DocumentFrontPreviewScreen,
  DocumentFrontWarningScreen,
  DocumentSelfiePreviewScreen,
  DocumentSelfieWarningScreen,
  ForgotPasswordUpdateDataScreenConnected,
  PreviewAllPhotosScreen,
  SelfieWithDocumentScreen,
  DeleteUserDataScreen,
  DeleteUserDataValidationScreen,
  LoginScreenConnected,
} from '@/features/account/screens';
export { AlreadyBoughtScreenConnected, AdegaAlreadyBoughtScreenConnected } from '@/features/catalogue/bought/screens';
export { CategoryDetailScreenConnected } from '@/features/catalogue/categories/screens';
export {
  StoreProductDetailScreenConnected,
  DepartmentProductDetailScreenConnected,
  ProductDetailcreenConnected,
  AdegaProductDetailScreenConnected,
} from '@/features/catalogue/productDetail/screens';
export {
  ProductsListScreenConnected,
  DepartmentProductsListScreenConnected,
} from '@/features/catalogue/products/screens';
export {
  ProductSearchScreenConnected,
  ProductSearchResultScreen,
  AdegaProductSearchScreenConnected,
  AdegaProductSearchResultScreen,
} from '@/features/catalogue/search/screens';
export {
  ProductSpecialScreenConnected,
  AdegaProductSpecialScreenConnected,
} from '@/features/catalogue/specialProduct/screens';
export {
  AddressFormScreenConnected,
  DepartmentAddressFormScreenConnected,
  DepartmentMyAddressesScreenConnected,
  MyAddressesScreenConnected,
  AdegaAddressFormScreenConnected,
  AdegaMyAddressesScreenConnected,
} from '@/features/checkout/address/screens';
export {
  AdegaDeliveryScreenConnected,
  DepartmentDeliveryScreenConnected,
  StoreDeliveryScreenConnected,
} from '@/features/checkout/deliveryOptions/screens';
export {
  CardDetailsScreenConnected,
  MyCardsScreenConnected,
  SaveCardCreditCardScreenConnected,
} from '@/features/checkout/myCards/screens';
export {
  StoreOrderSummaryScreenConnected,
  DepartmentOrderSummaryScreenConnected,
  AdegaOrderSummaryScreenConnected,
  StoreOrderDetailScreenConnected,
  DepartmentOrderDetailScreenConnected,
  AdegaOrderDetailScreenConnected,
  OrderErrorScreen,
  DepartmentOrderErrorScreen,
} from '@/features/checkout/orderConclusion/screens';
export {
  DepartmentCreditCardFormScreenConnect,
  DepartmentPaymentMethodSelectionScreenConnected,
  DepartmentPaymentSummaryScreen,
  StoreCreditCardFormScreenConnected,
  StorePaymentMethodSelectionScreenConnected,
  StorePaymentSummaryScreen,
  AdegaCreditCardFormScreenConnected,
  AdegaPaymentSummaryScreen,
  AdegaPaymentMethodSelectionScreenConnected,
} from '@/features/checkout/payment/screens';
export { StorePixPaymentScreenConnected, PixPaymentScreenConnected } from '@/features/checkout/pix/screens';
export {
  DepartmentScheduleScreenConnected,
  StoreScheduleScreenConnected,
  AdegaScheduleScreenConnected,
} from '@/features/checkout/schedule/screens';
export {
  NURWebViewScreen,
  NURPreApprovedScreen,
  HomeScreenConnected,
  InfoLoginScreenConnected,
  InvoiceScreenConnected,
  InvoicePaymentScreenConnected,
  AttendanceScreenConnected,
  DoubtScreenConnected,
  BenefitsScreenConnected,
} from '@/features/creditCard/screens';
export { HomeFidelityScreenConnected, HomeTutorialScreen } from '@/features/home/homeModules/screens';
export { ZOVMenuScreen } from '@/features/home/menu/screens';
export {
  DepartmentMyOrdersConnected,
  DepartmentOrderTrackingScreenConnected,
  StoreMyOrdersScreenConnected,
  StoreOrderTrackingScreenConnected,
  AdegaMyOrdersScreen,
  AdegaOrderTrackingScreen,
} from '@/features/orders/myOrders/screens';
export { LatestNewsScreenConnected } from '@/features/promotions/banners/screens';
export {
  GuidedPurchaseFidelityScreenConnected,
  GuidedPurchaseFidelityTutorialScreenConnected,
} from '@/features/promotions/discountsTab/screens';
export { PromotionsScreenConnected, WineClubWebViewScreen } from '@/features/promotions/leaflets/screens';
export {
  GuidedPurchaseStoreScreenConnected,
  GuidedPurchaseStoreTutorialScreenConnected,
} from '@/features/promotions/shopOffers/screens';
export {
  MGMCreateAndShareScreenConnected,
  MGMVoucherHistoricScreenConnected,
} from '@/features/rewards/memberGetMember/screens';
export { OrbyScreen } from '@/features/rewards/partnerProgramme/screens';
export {
  MyPrizesScreenConnected,
  MyPrizesTutorialScreenConnected,
  MyPrizesEarnScreen,
  OrbyPartnersScreen,
  PrizeRegulationWebViewScreen,
} from '@/features/rewards/prize/screens';
export { WalletPrizeDetailScreenConnected } from '@/features/rewards/prizeDetail/screens';
export {
  WalletScreenConnected,
  CashbackStatementScreen,
  CashbackInfoScreenConnected,
} from '@/features/rewards/wallet/screens';
export {
  OrderTypeSelectionConnected,
  BagSelectionScreenConnected,
  AlcoholicQrCodeValidationScreenConnected,
} from '@/features/scan/beforePayment/screens';
export { QrCodeReaderScreenConnected } from '@/features/scan/qrReader/screens';
export { ScanAndGoCartScreen } from '@/features/scan/scanCart/screens';
export { ScanAndGoMenuCoffeeScreen } from '@/features/scan/scanMenuCoffee/screens';
export {
  ScanAndGoMyCardsConnected,
  ScanAndGoCardDetailsScreenConnected,
  ScanInputSecurityCodeConnected,
  ScanAndGoCreditCardScreenConnected,
} from '@/features/scan/scanMyCards/screens';
export {
  ScanAndGoOrdersScreenConnected,
  ScanAndGoPurchasedOrderDetailScreen,
} from '@/features/scan/scanOrders/screens';
export {
  ScanAndGoPaymentMethodsConnected,
  ScanAndGoOrderSummaryScreenConnected,
  ScanAndGoOrderDetailScreenConnected,
  PaymentQrCodeValidationScreenConnected,
  ScanPixScreenConnected,
  ScanOrderErrorScreenConnected,
} from '@/features/scan/scanPayment/screens';
export {
  CameraScreenConnected,
  ScanProductScreen,
  TypeBarcodeScreenConnected,
} from '@/features/scan/scanProduct/screens';
export { ScanAndGoTutorialScreenConnected } from '@/features/scan/scanStore/screens';
export {
  TutorialScreenConnected,
  AddressSelectionScreenConnected,
  ShopAndGoAddressFormScreenConnected,
  PhoneConfirmationScreenConnected,
  PhoneEditScreenConnected,
  QrCodeFinishScreenConnected,
  ServiceConfirmationConnected,
  PurchaseHistoryScreenConnected,
  PurchaseHistoryDetailsScreen,
} from '@/features/scan/shopAndGo/screens';
export {
  CozivoHomeScreenConnected,
  CozivoOrdersCategoryListScreenConnected,
  CozivoOrdersWebviewScreen,
} from '@/features/shops/mealKit/screens';
export { SameHourHomeScreenConnected } from '@/features/shops/sameHour/screens';
export {
  ExplanationScreen,
  FormScreenConnected,
  NameScreenConnected,
  ScheduledPurchaseProductListScreenConnected,
  ScheduledPurchaseWebViewScreen,
  SearchOptionsScreen,
  SubscriptionSearchScreen,
} from '@/features/shops/scheduledPurchase/screens';
export { StoreHomeScreenConnected } from '@/features/shops/storeHome/screens';
export { AdegaHomeScreenConnected } from '@/features/shops/wineStore/screens';
export {
  ExpressCashierSelectStoreScreenConnected,
  ExpressCashierSelectTimeScreenConnected,
  ExpressCashierTimeWaitingScreenConnected,
  ExpressCashierYourTurnScreenConnected,
  ExpressCashierServiceCompletedScreenConnected,
  ExpressCashierServiceRateScreenConnected,
  ExpressCashierStoresListScreenConnected,
} from '@/features/stores/expressCashier/screens';
export {
  TaxCouponActionsScreenConnected,
  TaxCouponListScreenConnected,
  TaxCouponDetailScreenConnected,
  AvailableStoresScreenConnected,
  AvailableStoreDetailScreenConnected,
} from '@/features/stores/receipts/screens';
export { MyEconomyScreenConnected, ConsumptionDetailScreenConnected } from '@/features/stores/savings/screens';
export {
  FindStoreScreenConnected,
  StoreDetailScreenConnected,
  StoreSwitchScreenConnected,
  AdegaStoreSwitchScreenConnected,
  DepartamentStoreSwitch,
  StoreSwitch,
} from '@/features/stores/storeFinder/screens';
export {
  IdAvailableStoresScreenConnected,
  InformationScreenConnected,
  TutorialIdentificationScreen,
} from '@/features/stores/tillIdentification/screens';
export { PreferencesScreenConnected } from '@/features/stores/tillPreferences/screens';
export { ChatbotCpfScreenConnected, ChatbotScreenConnected } from '@/features/support/chatbot/screens';
export { ContactScreen } from '@/features/support/contact/screens';
export { FAQScreenConnected } from '@/features/support/faq/screens';
export { NotificationScreenConnected } from '@/features/support/notification/screens';
export { ResearchScreenConnected } from '@/features/support/research/screens';
