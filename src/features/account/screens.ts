import { lazyScreen } from '@/components/screen/lazyScreen';

// Not lazy: it is the first screen for customers who aren't signed in.
export { LoginScreenConnected } from './signIn/LoginScreenConnected';

export const InitialAuthFormScreen = lazyScreen(
  async () => (await import('./signIn/InitialAuthFormScreen')).InitialAuthFormScreen,
);
export const ResetPasswordScreenConnected = lazyScreen(
  async () =>
    (await import('./passwords/resetPassword/screens/ResetPasswordScreenConnected')).ResetPasswordScreenConnected,
);
export const SignInScreenConnected = lazyScreen(
  async () => (await import('./signIn/SignInScreenConnected')).SignInScreenConnected,
);
export const MethodSelectionScreen = lazyScreen(
  async () => (await import('./passwords/forgotPassword/screens/MethodSelectionScreen')).MethodSelectionScreen,
);
export const NewPasswordScreenConnected = lazyScreen(
  async () =>
    (await import('./passwords/forgotPassword/screens/NewPasswordScreenConnected')).NewPasswordScreenConnected,
);
export const PasswordRecoveryEmailScreenConnected = lazyScreen(
  async () =>
    (await import('./passwords/forgotPassword/screens/PasswordRecoveryEmailScreenConnected'))
      .PasswordRecoveryEmailScreenConnected,
);
export const PasswordRecoverySmsScreenConnected = lazyScreen(
  async () =>
    (await import('./passwords/forgotPassword/screens/PasswordRecoverySmsScreenConnected'))
      .PasswordRecoverySmsScreenConnected,
);
export const DataUsageScreenConnected = lazyScreen(
  async () => (await import('./signUp/screens/DataUsageScreenConnected')).DataUsageScreenConnected,
);
export const SignupSecondStepScreenConnected = lazyScreen(
  async () => (await import('./signUp/screens/SignupSecondStepScreenConnected')).SignupSecondStepScreenConnected,
);
export const TermsScreenConnected = lazyScreen(
  async () => (await import('./signUp/screens/TermsScreenConnected')).TermsScreenConnected,
);
export const UsageContractScreenConnected = lazyScreen(
  async () => (await import('./signUp/screens/UsageContractScreenConnected')).UsageContractScreenConnected,
);
export const ValidateCellphoneScreenConnected = lazyScreen(
  async () => (await import('./customer/screens/ValidateCellphoneScreenConnected')).ValidateCellphoneScreenConnected,
);
export const ValidationSerasaScreenConnected = lazyScreen(
  async () => (await import('./signUp/screens/ValidationSerasaScreenConnected')).ValidationSerasaScreenConnected,
);
export const SignUpScreenConnected = lazyScreen(
  async () => (await import('./customer/screens/SignUpScreenConnected')).SignUpScreenConnected,
);
export const DocumentBackCaptureScreen = lazyScreen(
  async () =>
    (await import('./passwords/identificationReview/screens/DocumentBackCaptureScreen')).DocumentBackCaptureScreen,
);
export const DocumentBackPreviewScreen = lazyScreen(
  async () =>
    (await import('./passwords/identificationReview/screens/DocumentBackPreviewScreen')).DocumentBackPreviewScreen,
);
export const DocumentBackWarningScreen = lazyScreen(
  async () =>
    (await import('./passwords/identificationReview/screens/DocumentBackWarningScreen')).DocumentBackWarningScreen,
);
export const DocumentFrontCaptureScreen = lazyScreen(
  async () =>
    (await import('./passwords/identificationReview/screens/DocumentFrontCaptureScreen')).DocumentFrontCaptureScreen,
);
export const DocumentFrontPreviewScreen = lazyScreen(
  async () =>
    (await import('./passwords/identificationReview/screens/DocumentFrontPreviewScreen')).DocumentFrontPreviewScreen,
);
export const DocumentFrontWarningScreen = lazyScreen(
  async () =>
    (await import('./passwords/identificationReview/screens/DocumentFrontWarningScreen')).DocumentFrontWarningScreen,
);
export const DocumentSelfiePreviewScreen = lazyScreen(
  async () =>
    (await import('./passwords/identificationReview/screens/DocumentSelfiePreviewScreen')).DocumentSelfiePreviewScreen,
);
export const DocumentSelfieWarningScreen = lazyScreen(
  async () =>
    (await import('./passwords/identificationReview/screens/DocumentSelfieWarningScreen')).DocumentSelfieWarningScreen,
);
export const ForgotPasswordUpdateDataScreenConnected = lazyScreen(
  async () =>
    (await import('./passwords/identificationReview/screens/ForgotPasswordUpdateDataScreenConnected'))
      .ForgotPasswordUpdateDataScreenConnected,
);
export const PreviewAllPhotosScreen = lazyScreen(
  async () => (await import('./passwords/identificationReview/screens/PreviewAllPhotosScreen')).PreviewAllPhotosScreen,
);
export const SelfieWithDocumentScreen = lazyScreen(
  async () =>
    (await import('./passwords/identificationReview/screens/SelfieWithDocumentScreen')).SelfieWithDocumentScreen,
);
export const DeleteUserDataScreen = lazyScreen(
  async () => (await import('./customer/screens/DeleteUserDataScreen')).DeleteUserDataScreen,
);
export const DeleteUserDataValidationScreen = lazyScreen(
  async () => (await import('./customer/screens/DeleteUserDataValidationScreen')).DeleteUserDataValidationScreen,
);
