// The screens that navigators name.
export {
  BaseScreen,
  withBaseScreen,
  DummyScreen,
  BaseKeyboardScreen,
  WebViewScreen,
} from '@/components/screen/screens';
export { AppUnderMaintenanceScreen, LoadingScreenConnected } from './screens/screens';
export {
  AboutScreen,
  PrivacyPoliticsScreenConnected,
  ProgramRegulationScreenConnected,
  ScanAndGoRegulationScreenConnected,
  UserTermsScreenConnected,
  VirtualMenuRegulationScreenConnected,
} from '@/features/about/screens';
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
export { PreferencesScreenConnected } from '@/features/preferences/screens';
export { ZOVMenuScreen } from '@/features/menu/screens';
export { HomeFidelityScreenConnected, HomeTutorialScreen } from '@/features/homeModules/screens';
export {
  IdAvailableStoresScreenConnected,
  InformationScreenConnected,
  TutorialIdentificationScreen,
} from '@/features/mobilePayment/screens';
export { LatestNewsScreenConnected } from '@/features/banners/screens';
export { PromotionsScreenConnected, WineClubWebViewScreen } from '@/features/promotions/screens';
export { AlreadyBoughtScreenConnected, AdegaAlreadyBoughtScreenConnected } from '@/features/bought/screens';
export { CategoryDetailScreenConnected } from '@/features/categories/screens';
export {
  DepartmentProductDetailScreenConnected,
  ProductDetailHeader,
  ProductDetailScreen,
  ProductDetailcreenConnected,
  StoreProductDetailScreenConnected,
  AdegaProductDetailScreenConnected,
} from '@/features/productDetail/screens';
export { DepartmentProductsListScreenConnected, ProductsListScreenConnected } from '@/features/products/screens';
export {
  ProductSearchResultScreen,
  ProductSearchScreenConnected,
  AdegaProductSearchResultScreen,
  AdegaProductSearchScreenConnected,
} from '@/features/search/screens';
export { ProductSpecialScreenConnected, AdegaProductSpecialScreenConnected } from '@/features/specialProduct/screens';
export {
  AddressFormScreenConnected,
  DepartmentAddressFormScreenConnected,
  DepartmentMyAddressesScreenConnected,
  MyAddressesScreenConnected,
  AdegaAddressFormScreenConnected,
  AdegaMyAddressesScreenConnected,
} from '@/features/address/screens';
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
} from '@/features/payment/screens';
export {
  DepartmentDeliveryScreenConnected,
  StoreDeliveryScreenConnected,
  AdegaDeliveryScreenConnected,
} from '@/features/deliveryOptions/screens';
export {
  DepartmentOrderSummaryScreenConnected,
  StoreOrderSummaryScreenConnected,
  DepartmentOrderDetailScreenConnected,
  DepartmentOrderErrorScreen,
  OrderErrorScreen,
  StoreOrderDetailScreenConnected,
  AdegaOrderDetailScreenConnected,
  AdegaOrderSummaryScreenConnected,
} from '@/features/orderConclusion/screens';
export {
  DepartmentScheduleScreenConnected,
  StoreScheduleScreenConnected,
  AdegaScheduleScreenConnected,
} from '@/features/schedule/screens';
export { PixPaymentScreenConnected, StorePixPaymentScreenConnected } from '@/features/pix/screens';
export {
  CardDetailsScreenConnected,
  MyCardsScreenConnected,
  SaveCardCreditCardScreenConnected,
} from '@/features/myCards/screens';
export {
  DepartmentMyOrdersConnected,
  DepartmentOrderTrackingScreenConnected,
  StoreMyOrdersScreenConnected,
  StoreOrderTrackingScreenConnected,
  AdegaMyOrdersScreen,
  AdegaOrderTrackingScreen,
} from '@/features/myOrders/screens';
export {
  ExplanationScreen,
  FormScreenConnected,
  NameScreenConnected,
  ScheduledPurchaseProductListScreenConnected,
  ScheduledPurchaseWebViewScreen,
  SearchOptionsScreen,
  SubscriptionSearchScreen,
} from '@/features/scheduledPurchase/screens';
export { AdegaHomeScreenConnected } from '@/features/adega/screens';
export {
  AdegaStoreSwitchScreenConnected,
  DepartamentStoreSwitch,
  FindStoreScreenConnected,
  StoreDetailScreenConnected,
  StoreSwitch,
  StoreSwitchScreenConnected,
} from '@/features/store/screens';
export {
  CozivoHomeScreenConnected,
  CozivoOrdersCategoryListScreenConnected,
  CozivoOrdersWebviewScreen,
} from '@/features/mealKit/screens';
export { SameHourHomeScreenConnected } from '@/features/sameHour/screens';
export { StoreHomeScreenConnected } from '@/features/storeHome/screens';
export { AvailableStoreDetailScreenConnected, AvailableStoresScreenConnected } from '@/features/taxCoupon/screens';
export {
  GuidedPurchaseFidelityScreenConnected,
  GuidedPurchaseFidelityTutorialScreenConnected,
} from '@/features/guidedPurchaseFidelity/screens';
export {
  GuidedPurchaseStoreScreenConnected,
  GuidedPurchaseStoreTutorialScreenConnected,
} from '@/features/guidedPurchaseStore/screens';
