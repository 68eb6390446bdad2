/*
 * Defines the routes of the login area and the functions that lead through sign-in, registration,
 * password recovery and the photos of a document. Steps that allow going back use `navigate`.
 * `replaceToLogin` and `resetToSignUp` act on the root and so leave any other area, while
 * `resetAboveHome` rebuilds only the stack with the login home at the bottom. The param types tell
 * the screens how they were reached.
 */
import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { CHATBOT_SCREENS } from './chatbotScreens';
import { navigate, replace, reset } from './navigate';
import { replaceRoot } from './rootNavigation';
import { ROOT_STACKS } from './rootRoutes';

/**
 * Route names are case-sensitive: TERMS, "Termos de Uso", and USER_TERMS, "Termos de uso", are two
 * routes that differ in one letter.
 */
export const LOGIN_STACK = addAppProductPrefixToRoutes(ZOVAppProductEnum.FIDELITY, {
  NAME: 'login-stack',
  TAB_NAME: 'login-tab',
  SCREEN: {
    HOME: 'autenticacao:home',
    INITIAL_AUTH_FORM: 'autenticacao:login:cpf',
    SIGN_IN: 'autenticacao:login:senha',
    VALIDATION_SERASA: 'autenticacao:cadastro:dados-pessoais',
    SIGN_UP_SECOND_STEP: 'autenticacao:cadastro:dados-login',
    SIGN_UP: 'Cadastro de dados do usuario',
    RESET_PASSWORD: 'Resete Senha',
    METHOD_SELECTION: 'autenticacao:esqueci-senha:metodo-recuperacao',
    PASSWORD_RECOVERY_SMS: 'autenticacao:esqueci-senha:sms-codigo',
    PASSWORD_RECOVERY_EMAIL: 'autenticacao:esqueci-senha:email-link',
    NEW_PASSWORD: 'autenticacao:esqueci-senha:nova-senha',
    FORGOT_PASSWORD_UPDATE_DATA: 'autenticacao:reset-senha:dados-pessoais',
    DOCUMENT_FRONT_WARNING: 'autenticacao:reset-senha:intro-frente',
    DOCUMENT_FRONT_CAPTURE: 'autenticacao:reset-senha:foto-frente',
    DOCUMENT_FRONT_PREVIEW: 'autenticacao:reset-senha:verificar-frente',
    DOCUMENT_BACK_WARNING: 'autenticacao:reset-senha:intro-verso',
    DOCUMENT_BACK_CAPTURE: 'autenticacao:reset-senha:foto-verso',
    DOCUMENT_BACK_PREVIEW: 'autenticacao:reset-senha:verificar-verso',
    DOCUMENT_SELFIE_WARNING: 'autenticacao:reset-senha:intro-selfie',
    DOCUMENT_SELFIE_CAPTURE: 'autenticacao:reset-senha:foto-selfie',
    DOCUMENT_SELFIE_PREVIEW: 'autenticacao:reset-senha:verificar-selfie',
    ALL_PHOTOS_PREVIEW: 'autenticacao:reset-senha:confirmacao',
    TERMS: 'Termos de Uso',
    USER_TERMS: 'Termos de uso',
    PROGRAM_REGULATIONS: 'Regulamentos do programa',
    PRIVACY_POLITICS: 'Politicas de Privacidade',
    SCAN_AND_GO_TERMS: 'Termos do Dozu rud Az',
    VIRTUAL_MENU_TERMS: 'Termos do Cardapio Virtual',
    USAGE_CONTRACT: 'Tela de termos de uso',
    DATA_USAGE: 'Tela de como usamos seus dados',
    ABOUT: 'Sobre',
    FIND_STORE: 'Encontrar Loja',
    FIND_STORE_DETAIL: 'Detalhes da Loja',
    FAQ: 'FAQ',
    ...CHATBOT_SCREENS,
  },
});

const { SCREEN } = LOGIN_STACK;

/** Resets the app to the home of the login area. */
export const replaceToLogin = (params?: object) => replaceRoot(ROOT_STACKS.LOGIN, SCREEN.HOME, params);
/**
 * Goes through the root, so it also works from outside the login area, where `pushToSignUp` relies
 * on the route being reachable.
 */
export const resetToSignUp = () => replaceRoot(ROOT_STACKS.LOGIN, SCREEN.SIGN_UP);

/**
 * Both fields are optional, as the form is also opened without params. The loyalty area uses this
 * type too, for its own sign-up route.
 */
export interface SignUpParams {
  /** Whether the sign-in requires the customer to confirm the registration. */
  readonly screen?: { readonly pushFromLogin?: boolean };
  /**
   * Whether the customer chose to receive fewer messages instead of deleting the account: opens the form at its end.
   */
  readonly isDeleteUserFlow?: boolean;
}
/**
 * Replaces the current route, so going back does not return to the sign-in step. The params are
 * the third argument of `replace`; the second is left undefined. `{ pushFromLogin: true }` arrives
 * wrapped, as `{ screen: { pushFromLogin: true } }`.
 */
export const replaceToUpdateUser = (screen: NonNullable<SignUpParams['screen']>) =>
  replace(SCREEN.SIGN_UP, undefined, { screen } satisfies SignUpParams);

/**
 * Leaves exactly two routes, so going back from the target leads to the login home, whatever was
 * open before.
 */
const resetAboveHome = (name: string) => reset([{ name: SCREEN.HOME }, { name }]);
/**
 * Resets despite its name: with HOME, SIGN_UP and USAGE_CONTRACT open, HOME and CHATBOT remain.
 * `pushToChatbotCpf` keeps the stack.
 */
export const pushToChatbot = () => resetAboveHome(SCREEN.CHATBOT);
/**
 * Drops the recovery steps already taken, while `pushToMethodSelection` keeps them beneath.
 */
export const resetToMethodSelection = () => resetAboveHome(SCREEN.METHOD_SELECTION);

export const pushToAbout = () => navigate(SCREEN.ABOUT);
export const pushToAllPhotosReview = () => navigate(SCREEN.ALL_PHOTOS_PREVIEW);
export const pushToChatbotCpf = () => navigate(SCREEN.CHATBOT_CPF);
export const pushToDataUsage = () => navigate(SCREEN.DATA_USAGE);
export const pushToDocumentBackPreview = () => navigate(SCREEN.DOCUMENT_BACK_PREVIEW);
export const pushToDocumentBackWarning = () => navigate(SCREEN.DOCUMENT_BACK_WARNING);
export const pushToDocumentFrontPreview = () => navigate(SCREEN.DOCUMENT_FRONT_PREVIEW);
export const pushToDocumentFrontWarning = () => navigate(SCREEN.DOCUMENT_FRONT_WARNING);
export const pushToFindStore = () => navigate(SCREEN.FIND_STORE);
export const pushToInitialAuthForm = () => navigate(SCREEN.INITIAL_AUTH_FORM);
export const pushToMethodSelection = () => navigate(SCREEN.METHOD_SELECTION);
export const pushToNewPassword = () => navigate(SCREEN.NEW_PASSWORD);
export const pushToPasswordRecoveryEmail = () => navigate(SCREEN.PASSWORD_RECOVERY_EMAIL);
export const pushToPasswordRecoverySms = () => navigate(SCREEN.PASSWORD_RECOVERY_SMS);
export const pushToPublicFaq = () => navigate(SCREEN.FAQ);
export const pushToSelfieWithDocumentPreview = () => navigate(SCREEN.DOCUMENT_SELFIE_PREVIEW);
export const pushToSelfieWithDocumentWarning = () => navigate(SCREEN.DOCUMENT_SELFIE_WARNING);
export const pushToSignInScreen = () => navigate(SCREEN.SIGN_IN);
export const pushToSignUp = () => navigate(SCREEN.SIGN_UP);
export const pushToSignUpSecondStep = () => navigate(SCREEN.SIGN_UP_SECOND_STEP);
export const pushToTerms = () => navigate(SCREEN.TERMS);
export const pushToUpdateData = () => navigate(SCREEN.FORGOT_PASSWORD_UPDATE_DATA);
export const pushToValidationSerasa = () => navigate(SCREEN.VALIDATION_SERASA);

/**
 * Shared by the three capture screens. The params are optional in their functions, so a missing
 * object has to be read as a photo that is not being retaken.
 */
export interface PhotoParams {
  /** Whether a photo is retaken from the review of all photos. */
  readonly fromReview: boolean;
}
export const pushToDocumentBackCapture = (params?: PhotoParams) => navigate(SCREEN.DOCUMENT_BACK_CAPTURE, params);
export const pushToDocumentFrontCapture = (params?: PhotoParams) => navigate(SCREEN.DOCUMENT_FRONT_CAPTURE, params);
export const pushToSelfieWithDocument = (params?: PhotoParams) => navigate(SCREEN.DOCUMENT_SELFIE_CAPTURE, params);

/**
 * `token` is optional, and so are the params as a whole: the screen has to handle being opened
 * without one.
 */
export interface ResetPasswordParams {
  readonly token?: string;
}
export const pushToResetPassword = (params?: ResetPasswordParams) => navigate(SCREEN.RESET_PASSWORD, params);

export interface UsageContractParams {
  /** Index of the tab to open. */
  readonly tab: number;
}
/**
 * `pushToUsageContract(1)` passes `{ tab: 1 }`. The index is not checked against the number of
 * tabs, so the caller has to stay within it.
 */
export const pushToUsageContract = (tab: UsageContractParams['tab']) =>
  navigate(SCREEN.USAGE_CONTRACT, { tab } satisfies UsageContractParams);
