// The screens that every area may need. For looking a name up; code inside the app takes the file itself.
export {
  AboutScreen,
  PrivacyPoliticsScreenConnected,
  ProgramRegulationScreenConnected,
  ScanAndGoRegulationScreenConnected,
  UserTermsScreenConnected,
  VirtualMenuRegulationScreenConnected,
} from '@/features/account/about/screens';
export { AppUnderMaintenanceScreen, LoadingScreenConnected } from './screens/screens';
export { BaseKeyboardScreen } from '@/components/screen/BaseKeyboardScreen';
export {
  CardDetailsScreenConnected,
  MyCardsScreenConnected,
  SaveCardCreditCardScreenConnected,
} from '@/features/checkout/myCards/screens';
export { ContactScreen } from '@/features/support/contact/screens';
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
  LoginScreenConnected,
  PreviewAllPhotosScreen,
  ResetPasswordScreenConnected,
  SelfieWithDocumentScreen,
  TermsScreenConnected,
  ValidationSerasaScreenConnected,
} from '@/features/account/screens';
export { GuidedPurchaseFidelityTutorialScreenConnected } from '@/features/promotions/discountsTab/screens';
export { GuidedPurchaseStoreTutorialScreenConnected } from '@/features/promotions/shopOffers/screens';
export { HomeTutorialScreen } from '@/features/home/homeModules/screens';
export { NotificationScreenConnected } from '@/features/support/notification/screens';
export { PreferencesScreenConnected } from '@/features/stores/tillPreferences/screens';
export { QrCodeReaderScreenConnected } from '@/features/scan/qrReader/screens';
export { WebViewScreen } from '@/components/screen/screens';
