// The screens by the names that navigators know; each is loaded when it is first shown. A new screen is one more line
// here, and every route that names it shows it from then on.
import { lazyScreen } from '@/components/screen/lazyScreen';

// Every start begins with the first, and leads to the second unless somebody is signed in.
export { LoadingScreenConnected } from './screens/LoadingScreenConnected';
export { LoginScreenConnected } from '@/features/account/signIn/LoginScreenConnected';

// The frame that screens are drawn in.
export { BaseScreen } from '@/components/screen/BaseScreen';
export { withBaseScreen } from '@/components/screen/withBaseScreen';

export const BaseKeyboardScreen = lazyScreen(
  async () => (await import('@/components/screen/BaseKeyboardScreen')).BaseKeyboardScreen,
);

export const AppUnderMaintenanceScreen = lazyScreen(
  async () => (await import('./screens/AppUnderMaintenanceScreen')).AppUnderMaintenanceScreen,
);
export const DummyScreen = lazyScreen(async () => (await import('@/components/screen/DummyScreen')).DummyScreen);
export const HomeFidelityScreenConnected = lazyScreen(
  async () => (await import('@/features/homeModules/screens/HomeFidelityScreenConnected')).HomeFidelityScreenConnected,
);
export const InitialAuthFormScreen = lazyScreen(
  async () => (await import('@/features/account/signIn/InitialAuthFormScreen')).InitialAuthFormScreen,
);
export const ResetPasswordScreenConnected = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/resetPassword/screens/ResetPasswordScreenConnected'))
      .ResetPasswordScreenConnected,
);
export const SignInScreenConnected = lazyScreen(
  async () => (await import('@/features/account/signIn/SignInScreenConnected')).SignInScreenConnected,
);
export const WebViewScreen = lazyScreen(async () => (await import('@/components/media/WebViewScreen')).WebViewScreen);
export const ZOVMenuScreen = lazyScreen(
  async () => (await import('@/features/menu/screens/ZOVMenuScreen')).ZOVMenuScreen,
);
export const MethodSelectionScreen = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/forgotPassword/screens/MethodSelectionScreen')).MethodSelectionScreen,
);
export const NewPasswordScreenConnected = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/forgotPassword/screens/NewPasswordScreenConnected'))
      .NewPasswordScreenConnected,
);
export const PasswordRecoveryEmailScreenConnected = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/forgotPassword/screens/PasswordRecoveryEmailScreenConnected'))
      .PasswordRecoveryEmailScreenConnected,
);
export const PasswordRecoverySmsScreenConnected = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/forgotPassword/screens/PasswordRecoverySmsScreenConnected'))
      .PasswordRecoverySmsScreenConnected,
);
export const DataUsageScreenConnected = lazyScreen(
  async () => (await import('@/features/account/signUp/screens/DataUsageScreenConnected')).DataUsageScreenConnected,
);
export const SignupSecondStepScreenConnected = lazyScreen(
  async () =>
    (await import('@/features/account/signUp/screens/SignupSecondStepScreenConnected')).SignupSecondStepScreenConnected,
);
export const TermsScreenConnected = lazyScreen(
  async () => (await import('@/features/account/signUp/screens/TermsScreenConnected')).TermsScreenConnected,
);
export const UsageContractScreenConnected = lazyScreen(
  async () =>
    (await import('@/features/account/signUp/screens/UsageContractScreenConnected')).UsageContractScreenConnected,
);
export const ValidateCellphoneScreenConnected = lazyScreen(
  async () =>
    (await import('@/features/account/customer/screens/ValidateCellphoneScreenConnected'))
      .ValidateCellphoneScreenConnected,
);
export const ValidationSerasaScreenConnected = lazyScreen(
  async () =>
    (await import('@/features/account/signUp/screens/ValidationSerasaScreenConnected')).ValidationSerasaScreenConnected,
);
export const SignUpScreenConnected = lazyScreen(
  async () => (await import('@/features/account/customer/screens/SignUpScreenConnected')).SignUpScreenConnected,
);
export const DocumentBackCaptureScreen = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/identificationReview/screens/DocumentBackCaptureScreen'))
      .DocumentBackCaptureScreen,
);
export const DocumentBackPreviewScreen = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/identificationReview/screens/DocumentBackPreviewScreen'))
      .DocumentBackPreviewScreen,
);
export const DocumentBackWarningScreen = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/identificationReview/screens/DocumentBackWarningScreen'))
      .DocumentBackWarningScreen,
);
export const DocumentFrontCaptureScreen = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/identificationReview/screens/DocumentFrontCaptureScreen'))
      .DocumentFrontCaptureScreen,
);
export const DocumentFrontPreviewScreen = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/identificationReview/screens/DocumentFrontPreviewScreen'))
      .DocumentFrontPreviewScreen,
);
export const DocumentFrontWarningScreen = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/identificationReview/screens/DocumentFrontWarningScreen'))
      .DocumentFrontWarningScreen,
);
export const DocumentSelfiePreviewScreen = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/identificationReview/screens/DocumentSelfiePreviewScreen'))
      .DocumentSelfiePreviewScreen,
);
export const DocumentSelfieWarningScreen = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/identificationReview/screens/DocumentSelfieWarningScreen'))
      .DocumentSelfieWarningScreen,
);
export const ForgotPasswordUpdateDataScreenConnected = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/identificationReview/screens/ForgotPasswordUpdateDataScreenConnected'))
      .ForgotPasswordUpdateDataScreenConnected,
);
export const PreviewAllPhotosScreen = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/identificationReview/screens/PreviewAllPhotosScreen'))
      .PreviewAllPhotosScreen,
);
export const SelfieWithDocumentScreen = lazyScreen(
  async () =>
    (await import('@/features/account/passwords/identificationReview/screens/SelfieWithDocumentScreen'))
      .SelfieWithDocumentScreen,
);
export const AboutScreen = lazyScreen(async () => (await import('@/features/about/screens/AboutScreen')).AboutScreen);
export const PreferencesScreenConnected = lazyScreen(
  async () => (await import('@/features/preferences/screens/PreferencesScreenConnected')).PreferencesScreenConnected,
);
export const UserTermsScreenConnected = lazyScreen(
  async () => (await import('@/features/about/screens/legalScreens')).UserTermsScreenConnected,
);
export const ProgramRegulationScreenConnected = lazyScreen(
  async () => (await import('@/features/about/screens/legalScreens')).ProgramRegulationScreenConnected,
);
export const PrivacyPoliticsScreenConnected = lazyScreen(
  async () => (await import('@/features/about/screens/legalScreens')).PrivacyPoliticsScreenConnected,
);
export const ScanAndGoRegulationScreenConnected = lazyScreen(
  async () => (await import('@/features/about/screens/legalScreens')).ScanAndGoRegulationScreenConnected,
);
export const VirtualMenuRegulationScreenConnected = lazyScreen(
  async () => (await import('@/features/about/screens/legalScreens')).VirtualMenuRegulationScreenConnected,
);
