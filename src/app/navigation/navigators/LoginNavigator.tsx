/*
 * Builds the navigator for visitors who are signing in, signing up or recovering a password,
 * together with the terms, help and store finder pages they may open on the way. Much of the table
 * concerns the top bar: some routes hide it, some strip its shadow and background, and others give
 * it a title. Shared fragments above the table are reused directly or spread into larger objects.
 * A separate last argument adds a route that belongs to another stack's names.
 */
import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { LOGIN_STACK } from '@/core/navigation/loginStack';
import {
  AboutScreen,
  PrivacyPoliticsScreenConnected,
  ProgramRegulationScreenConnected,
  ScanAndGoRegulationScreenConnected,
  UserTermsScreenConnected,
  VirtualMenuRegulationScreenConnected,
} from '@/features/account/about/screens';
import {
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
import { LoginScreenConnected } from '@/features/account/signIn/LoginScreenConnected';
import { FindStoreScreenConnected, StoreDetailScreenConnected } from '@/features/stores/storeFinder/screens';
import { ChatbotCpfScreenConnected, ChatbotScreenConnected } from '@/features/support/chatbot/screens';
import { FAQScreenConnected } from '@/features/support/faq/screens';

import { withBaseNavigator } from '../withBaseNavigator';
import { titled } from './titled';

/**
 * Covers the keys of the main table only; the additional route at the end takes its name from
 * FIDELITY_STACK instead.
 */
const { SCREEN } = LOGIN_STACK;
/**
 * Top bar settings for a bar with no shadow and a transparent background. Four routes use the
 * object directly, so they share one reference. INITIAL_AUTH_FORM and SIGN_IN spread it and add
 * visible: false, which yields { hideShadow: true, overlayStyle: { backgroundColor: 'transparent'
 * }, visible: false } and leaves the shared object unchanged.
 */
const bare = { hideShadow: true, overlayStyle: { backgroundColor: 'transparent' } };
/**
 * Text key that screen readers get for the back button on the two sign-up routes that return to
 * login. USAGE_CONTRACT sets its own key because its back button leads to the sign-up screen.
 * VALIDATION_SERASA spreads this together with bare; the two have no property in common, so their
 * order does not matter.
 */
const backToLogin = { backButtonAccessibilityText: 'sign-up:accessibility:back-to-login-screen' };

/**
 * The third argument is keyed by short SCREEN keys, while the fourth is keyed by the route name
 * itself, hence the computed property. Registering VALIDATE_CELLPHONE under its fidelity name lets
 * code that navigates by that name work in this stack too. In RESET_PASSWORD the titled params are
 * spread after layout, so a layout key returned by titled would override hasTabBar: false.
 * NEW_PASSWORD turns off the swipe back, and DATA_USAGE is presented as a full-screen modal with
 * its top bar hidden, so the screen itself has to offer a way out.
 */
export const LoginNavigator = withBaseNavigator(
  SCREEN,
  'HOME',
  {
    HOME: { getComponent: () => LoginScreenConnected, initialParams: { topBar: { visible: false } } },
    INITIAL_AUTH_FORM: {
      component: InitialAuthFormScreen,
      initialParams: { topBar: { ...bare, visible: false } },
    },
    SIGN_UP_SECOND_STEP: {
      component: SignupSecondStepScreenConnected,
      initialParams: titled('sign-up:second-step:header-title', backToLogin),
    },
    METHOD_SELECTION: {
      component: MethodSelectionScreen,
      initialParams: { topBar: bare },
    },
    TERMS: { component: TermsScreenConnected },
    ABOUT: { component: AboutScreen },
    FIND_STORE: { component: FindStoreScreenConnected },
    DOCUMENT_FRONT_WARNING: { component: DocumentFrontWarningScreen },
    DOCUMENT_FRONT_CAPTURE: { component: DocumentFrontCaptureScreen },
    DOCUMENT_FRONT_PREVIEW: { component: DocumentFrontPreviewScreen },
    DOCUMENT_BACK_WARNING: { component: DocumentBackWarningScreen },
    DOCUMENT_BACK_CAPTURE: { component: DocumentBackCaptureScreen },
    DOCUMENT_BACK_PREVIEW: { component: DocumentBackPreviewScreen },
    DOCUMENT_SELFIE_WARNING: { component: DocumentSelfieWarningScreen },
    DOCUMENT_SELFIE_CAPTURE: { component: SelfieWithDocumentScreen },
    DOCUMENT_SELFIE_PREVIEW: { component: DocumentSelfiePreviewScreen },
    ALL_PHOTOS_PREVIEW: { component: PreviewAllPhotosScreen },
    FIND_STORE_DETAIL: { component: StoreDetailScreenConnected },
    SIGN_UP: { component: SignUpScreenConnected },
    USER_TERMS: { component: UserTermsScreenConnected },
    PROGRAM_REGULATIONS: { component: ProgramRegulationScreenConnected },
    PRIVACY_POLITICS: { component: PrivacyPoliticsScreenConnected },
    SCAN_AND_GO_TERMS: { component: ScanAndGoRegulationScreenConnected },
    VIRTUAL_MENU_TERMS: { component: VirtualMenuRegulationScreenConnected },
    RESET_PASSWORD: {
      component: ResetPasswordScreenConnected,
      initialParams: {
        layout: { hasTabBar: false },
        ...titled('reset-password:title', { visible: true, hideOnScroll: false, hideBackButton: false }),
      },
    },
    CHATBOT_CPF: { component: ChatbotCpfScreenConnected },
    CHATBOT: { component: ChatbotScreenConnected },
    FAQ: { component: FAQScreenConnected },
    FORGOT_PASSWORD_UPDATE_DATA: {
      component: ForgotPasswordUpdateDataScreenConnected,
      initialParams: titled('forgot-password:update-data:screen-name'),
    },
    NEW_PASSWORD: {
      component: NewPasswordScreenConnected,
      initialParams: { topBar: bare },
      options: { gestureEnabled: false },
    },
    PASSWORD_RECOVERY_SMS: {
      component: PasswordRecoverySmsScreenConnected,
      initialParams: { topBar: bare },
    },
    PASSWORD_RECOVERY_EMAIL: {
      component: PasswordRecoveryEmailScreenConnected,
      initialParams: { topBar: bare },
    },
    VALIDATION_SERASA: {
      component: ValidationSerasaScreenConnected,
      initialParams: titled('sign-up:serasa:namescreen', { ...bare, ...backToLogin }),
    },
    SIGN_IN: {
      component: SignInScreenConnected,
      initialParams: { topBar: { ...bare, visible: false } },
    },
    USAGE_CONTRACT: {
      component: UsageContractScreenConnected,
      initialParams: titled('sign-up:second-step:contract-usage-title', {
        hideShadow: true,
        backButtonAccessibilityText: 'sign-up:accessibility:back-to-signup-screen',
      }),
    },
    DATA_USAGE: {
      component: DataUsageScreenConnected,
      initialParams: { topBar: { visible: false } },
      options: { presentation: 'fullScreenModal' },
    },
  },
  { [FIDELITY_STACK.SCREEN.VALIDATE_CELLPHONE]: { component: ValidateCellphoneScreenConnected } },
);
