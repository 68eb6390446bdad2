import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { LOGIN_STACK } from '@/core/navigation/loginStack';

import { screenOf } from '../screenOf';
import { withBaseNavigator } from '../withBaseNavigator';
import { titled } from './titled';

const { SCREEN } = LOGIN_STACK;
const bare = { hideShadow: true, overlayStyle: { backgroundColor: 'transparent' } };
const backToLogin = { backButtonAccessibilityText: 'sign-up:accessibility:back-to-login-screen' };

export const LoginNavigator = withBaseNavigator(SCREEN.HOME, [
  { name: SCREEN.HOME, component: screenOf('LoginScreenConnected'), initialParams: { topBar: { visible: false } } },
  {
    name: SCREEN.INITIAL_AUTH_FORM,
    component: screenOf('InitialAuthFormScreen'),
    initialParams: { topBar: { ...bare, visible: false } },
  },
  {
    name: SCREEN.SIGN_UP_SECOND_STEP,
    component: screenOf('SignupSecondStepScreenConnected'),
    initialParams: titled('sign-up:second-step:header-title', backToLogin),
  },
  { name: SCREEN.METHOD_SELECTION, component: screenOf('MethodSelectionScreen'), initialParams: { topBar: bare } },
  { name: SCREEN.TERMS, component: screenOf('TermsScreenConnected') },
  { name: SCREEN.ABOUT, component: screenOf('AboutScreen') },
  { name: SCREEN.FIND_STORE, component: screenOf('FindStoreScreenConnected') },
  { name: SCREEN.DOCUMENT_FRONT_WARNING, component: screenOf('DocumentFrontWarningScreen') },
  { name: SCREEN.DOCUMENT_FRONT_CAPTURE, component: screenOf('DocumentFrontCaptureScreen') },
  { name: SCREEN.DOCUMENT_FRONT_PREVIEW, component: screenOf('DocumentFrontPreviewScreen') },
  { name: SCREEN.DOCUMENT_BACK_WARNING, component: screenOf('DocumentBackWarningScreen') },
  { name: SCREEN.DOCUMENT_BACK_CAPTURE, component: screenOf('DocumentBackCaptureScreen') },
  { name: SCREEN.DOCUMENT_BACK_PREVIEW, component: screenOf('DocumentBackPreviewScreen') },
  { name: SCREEN.DOCUMENT_SELFIE_WARNING, component: screenOf('DocumentSelfieWarningScreen') },
  { name: SCREEN.DOCUMENT_SELFIE_CAPTURE, component: screenOf('SelfieWithDocumentScreen') },
  { name: SCREEN.DOCUMENT_SELFIE_PREVIEW, component: screenOf('DocumentSelfiePreviewScreen') },
  { name: SCREEN.ALL_PHOTOS_PREVIEW, component: screenOf('PreviewAllPhotosScreen') },
  { name: SCREEN.FIND_STORE_DETAIL, component: screenOf('StoreDetailScreenConnected') },
  { name: SCREEN.SIGN_UP, component: screenOf('SignUpScreenConnected') },
  { name: SCREEN.USER_TERMS, component: screenOf('UserTermsScreenConnected') },
  { name: SCREEN.PROGRAM_REGULATIONS, component: screenOf('ProgramRegulationScreenConnected') },
  { name: SCREEN.PRIVACY_POLITICS, component: screenOf('PrivacyPoliticsScreenConnected') },
  { name: SCREEN.SCAN_AND_GO_TERMS, component: screenOf('ScanAndGoRegulationScreenConnected') },
  { name: SCREEN.VIRTUAL_MENU_TERMS, component: screenOf('VirtualMenuRegulationScreenConnected') },
  {
    name: SCREEN.RESET_PASSWORD,
    component: screenOf('ResetPasswordScreenConnected'),
    initialParams: {
      layout: { hasTabBar: false },
      ...titled('reset-password:title', { visible: true, hideOnScroll: false, hideBackButton: false }),
    },
  },
  { name: SCREEN.CHATBOT_CPF, component: screenOf('ChatbotCpfScreenConnected') },
  { name: SCREEN.CHATBOT, component: screenOf('ChatbotScreenConnected') },
  { name: SCREEN.FAQ, component: screenOf('FAQScreenConnected') },
  { name: FIDELITY_STACK.SCREEN.VALIDATE_CELLPHONE, component: screenOf('ValidateCellphoneScreenConnected') },
  {
    name: SCREEN.FORGOT_PASSWORD_UPDATE_DATA,
    component: screenOf('ForgotPasswordUpdateDataScreenConnected'),
    initialParams: titled('forgot-password:update-data:screen-name'),
  },
  {
    name: SCREEN.NEW_PASSWORD,
    component: screenOf('NewPasswordScreenConnected'),
    initialParams: { topBar: bare },
    options: { gestureEnabled: false },
  },
  {
    name: SCREEN.PASSWORD_RECOVERY_SMS,
    component: screenOf('PasswordRecoverySmsScreenConnected'),
    initialParams: { topBar: bare },
  },
  {
    name: SCREEN.PASSWORD_RECOVERY_EMAIL,
    component: screenOf('PasswordRecoveryEmailScreenConnected'),
    initialParams: { topBar: bare },
  },
  {
    name: SCREEN.VALIDATION_SERASA,
    component: screenOf('ValidationSerasaScreenConnected'),
    initialParams: titled('sign-up:serasa:namescreen', { ...bare, ...backToLogin }),
  },
  {
    name: SCREEN.SIGN_IN,
    component: screenOf('SignInScreenConnected'),
    initialParams: { topBar: { ...bare, visible: false } },
  },
  {
    name: SCREEN.USAGE_CONTRACT,
    component: screenOf('UsageContractScreenConnected'),
    initialParams: titled('sign-up:second-step:contract-usage-title', {
      hideShadow: true,
      backButtonAccessibilityText: 'sign-up:accessibility:back-to-signup-screen',
    }),
  },
  {
    name: SCREEN.DATA_USAGE,
    component: screenOf('DataUsageScreenConnected'),
    initialParams: { topBar: { visible: false } },
    options: { presentation: 'fullScreenModal' },
  },
]);
