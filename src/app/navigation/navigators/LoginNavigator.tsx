import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { LOGIN_STACK } from '@/core/navigation/loginStack';
import { LoginScreenConnected } from '@/features/account/signIn/LoginScreenConnected';

import { screenOf } from '../screenOf';
import { withBaseNavigator } from '../withBaseNavigator';
import { titled } from './titled';

const { SCREEN } = LOGIN_STACK;
const bare = { hideShadow: true, overlayStyle: { backgroundColor: 'transparent' } };
const backToLogin = { backButtonAccessibilityText: 'sign-up:accessibility:back-to-login-screen' };

export const LoginNavigator = withBaseNavigator(SCREEN.HOME, [
  { name: SCREEN.HOME, component: LoginScreenConnected, initialParams: { topBar: { visible: false } } },
  {
    name: SCREEN.INITIAL_AUTH_FORM,
    getComponent: () => screenOf('InitialAuthFormScreen'),
    initialParams: { topBar: { ...bare, visible: false } },
  },
  {
    name: SCREEN.SIGN_UP_SECOND_STEP,
    getComponent: () => screenOf('SignupSecondStepScreenConnected'),
    initialParams: titled('sign-up:second-step:header-title', backToLogin),
  },
  {
    name: SCREEN.METHOD_SELECTION,
    getComponent: () => screenOf('MethodSelectionScreen'),
    initialParams: { topBar: bare },
  },
  { name: SCREEN.TERMS, getComponent: () => screenOf('TermsScreenConnected') },
  { name: SCREEN.ABOUT, getComponent: () => screenOf('AboutScreen') },
  { name: SCREEN.FIND_STORE, getComponent: () => screenOf('FindStoreScreenConnected') },
  { name: SCREEN.DOCUMENT_FRONT_WARNING, getComponent: () => screenOf('DocumentFrontWarningScreen') },
  { name: SCREEN.DOCUMENT_FRONT_CAPTURE, getComponent: () => screenOf('DocumentFrontCaptureScreen') },
  { name: SCREEN.DOCUMENT_FRONT_PREVIEW, getComponent: () => screenOf('DocumentFrontPreviewScreen') },
  { name: SCREEN.DOCUMENT_BACK_WARNING, getComponent: () => screenOf('DocumentBackWarningScreen') },
  { name: SCREEN.DOCUMENT_BACK_CAPTURE, getComponent: () => screenOf('DocumentBackCaptureScreen') },
  { name: SCREEN.DOCUMENT_BACK_PREVIEW, getComponent: () => screenOf('DocumentBackPreviewScreen') },
  { name: SCREEN.DOCUMENT_SELFIE_WARNING, getComponent: () => screenOf('DocumentSelfieWarningScreen') },
  { name: SCREEN.DOCUMENT_SELFIE_CAPTURE, getComponent: () => screenOf('SelfieWithDocumentScreen') },
  { name: SCREEN.DOCUMENT_SELFIE_PREVIEW, getComponent: () => screenOf('DocumentSelfiePreviewScreen') },
  { name: SCREEN.ALL_PHOTOS_PREVIEW, getComponent: () => screenOf('PreviewAllPhotosScreen') },
  { name: SCREEN.FIND_STORE_DETAIL, getComponent: () => screenOf('StoreDetailScreenConnected') },
  { name: SCREEN.SIGN_UP, getComponent: () => screenOf('SignUpScreenConnected') },
  { name: SCREEN.USER_TERMS, getComponent: () => screenOf('UserTermsScreenConnected') },
  { name: SCREEN.PROGRAM_REGULATIONS, getComponent: () => screenOf('ProgramRegulationScreenConnected') },
  { name: SCREEN.PRIVACY_POLITICS, getComponent: () => screenOf('PrivacyPoliticsScreenConnected') },
  { name: SCREEN.SCAN_AND_GO_TERMS, getComponent: () => screenOf('ScanAndGoRegulationScreenConnected') },
  { name: SCREEN.VIRTUAL_MENU_TERMS, getComponent: () => screenOf('VirtualMenuRegulationScreenConnected') },
  {
    name: SCREEN.RESET_PASSWORD,
    getComponent: () => screenOf('ResetPasswordScreenConnected'),
    initialParams: {
      layout: { hasTabBar: false },
      ...titled('reset-password:title', { visible: true, hideOnScroll: false, hideBackButton: false }),
    },
  },
  { name: SCREEN.CHATBOT_CPF, getComponent: () => screenOf('ChatbotCpfScreenConnected') },
  { name: SCREEN.CHATBOT, getComponent: () => screenOf('ChatbotScreenConnected') },
  { name: SCREEN.FAQ, getComponent: () => screenOf('FAQScreenConnected') },
  { name: FIDELITY_STACK.SCREEN.VALIDATE_CELLPHONE, getComponent: () => screenOf('ValidateCellphoneScreenConnected') },
  {
    name: SCREEN.FORGOT_PASSWORD_UPDATE_DATA,
    getComponent: () => screenOf('ForgotPasswordUpdateDataScreenConnected'),
    initialParams: titled('forgot-password:update-data:screen-name'),
  },
  {
    name: SCREEN.NEW_PASSWORD,
    getComponent: () => screenOf('NewPasswordScreenConnected'),
    initialParams: { topBar: bare },
    options: { gestureEnabled: false },
  },
  {
    name: SCREEN.PASSWORD_RECOVERY_SMS,
    getComponent: () => screenOf('PasswordRecoverySmsScreenConnected'),
    initialParams: { topBar: bare },
  },
  {
    name: SCREEN.PASSWORD_RECOVERY_EMAIL,
    getComponent: () => screenOf('PasswordRecoveryEmailScreenConnected'),
    initialParams: { topBar: bare },
  },
  {
    name: SCREEN.VALIDATION_SERASA,
    getComponent: () => screenOf('ValidationSerasaScreenConnected'),
    initialParams: titled('sign-up:serasa:namescreen', { ...bare, ...backToLogin }),
  },
  {
    name: SCREEN.SIGN_IN,
    getComponent: () => screenOf('SignInScreenConnected'),
    initialParams: { topBar: { ...bare, visible: false } },
  },
  {
    name: SCREEN.USAGE_CONTRACT,
    getComponent: () => screenOf('UsageContractScreenConnected'),
    initialParams: titled('sign-up:second-step:contract-usage-title', {
      hideShadow: true,
      backButtonAccessibilityText: 'sign-up:accessibility:back-to-signup-screen',
    }),
  },
  {
    name: SCREEN.DATA_USAGE,
    getComponent: () => screenOf('DataUsageScreenConnected'),
    initialParams: { topBar: { visible: false } },
    options: { presentation: 'fullScreenModal' },
  },
]);
