/*
 * Defines the actions of the sign-in: their type strings, payload types and creators. Sagas listen
 * for the requests, such as `LOGIN.FETCH_AUTH_INFO`, and report back through others, such as
 * `LOGIN.SET_LOADING`. Form submits carry callbacks in a `Submission`, so a handler can put errors
 * under the fields, while the other actions carry plain data or nothing. The creators return `as
 * const` objects, which keeps each `type` a literal from which the union at the end can be told
 * apart.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { ZOVValidateCpfEnum } from '@/core/enums/ZOVValidateCpfEnum';
import type { FieldErrors } from '@/core/form/actions';

import type { UnauthenticatedLinksEnum } from './UnauthenticatedLinksEnum';

export const ACTION_CHECK_CPF = 'LOGIN.CHECK_CPF';
/**
 * Sent only for a valid CPF that isn't blocked; the verdict follows in
 * `LOGIN.VALIDATE_CPF_SUCCESS`.
 */
export const ACTION_CHECK_CPF_SUCCESS = 'LOGIN.CHECK_CPF_SUCCESS';
/** Dispatched when the check failed, to end the loading state of the forms that wait for it. */
export const ACTION_CHECK_CPF_FAILED = 'LOGIN.CHECK_CPF_FAILED';
export const ACTION_VALIDATE_CPF_SUCCESS = 'LOGIN.VALIDATE_CPF_SUCCESS';
/**
 * Carries the same verdict as `LOGIN.VALIDATE_CPF_SUCCESS`, and `checkCpf` dispatches it right
 * after that one.
 */
export const ACTION_SET_CPF_INFO = 'LOGIN.SET_CPF_INFO';
export const ACTION_CLEAN_CPF_INFO = 'LOGIN.CLEAN_CPF_INFO';
export const ACTION_SET_CPF = 'LOGIN.SET_CPF';
export const ACTION_SET_LOADING = 'LOGIN.SET_LOADING';
export const ACTION_ENABLE_FORGOT_PASSWORD = 'LOGIN.ENABLE_FORGOT_PASSWORD';
export const ACTION_DISABLE_FORGOT_PASSWORD = 'LOGIN.DISABLE_FORGOT_PASSWORD';
/**
 * Set when the verdict is `USER_ON_SAP`. The sagas clear it before each routing, so that the flag
 * of an earlier customer doesn't linger.
 */
export const ACTION_SHOULD_FIDELITY_USER_UPDATE_REGISTER = 'LOGIN.SHOULD_FIDELITY_USER_UPDATE_REGISTER';
export const ACTION_CLEAR_SHOULD_FIDELITY_USER_UPDATE_REGISTER = 'LOGIN.CLEAR_SHOULD_FIDELITY_USER_UPDATE_REGISTER';
export const ACTION_FETCH_AUTH_INFO = 'LOGIN.FETCH_AUTH_INFO';
/**
 * Has no creator here: `loginSaga` declares the shape of this action itself.
 */
export const ACTION_VALIDATE_CPF_INFO = 'LOGIN.VALIDATE_CPF_INFO';
export const ACTION_LOGIN_ATTEMPT = 'LOGIN.LOGIN_ATTEMPT';
export const ACTION_LOGIN_SERASA = 'LOGIN.LOGIN_SERASA';
/**
 * Not exported, so other modules create this action through `loginSerasaSuccess`.
 */
const ACTION_LOGIN_SERASA_SUCCESS = 'LOGIN.LOGIN_SERASA_SUCCESS';
export const ACTION_GOOGLE_SIGNIN = 'LOGIN.GOOGLE_SIGNIN';
export const ACTION_FACEBOOK_SIGNIN = 'LOGIN.FACEBOOK_SIGNIN';
export const ACTION_APPLE_SIGNIN = 'LOGIN.APPLE_SIGNIN';
export const ACTION_SET_IS_SOCIAL_LOGIN_LOADING = 'LOGIN.SET_IS_SOCIAL_LOGIN_LOADING';
export const ACTION_CLEAR_SOCIAL_LOGIN_ATTEMPT = 'LOGIN.CLEAR_SOCIAL_LOGIN_ATTEMPT';
export const ACTION_FETCH_ACTIVE_LINKS = 'LOGIN.FETCH_ACTIVE_LINKS';
export const ACTION_FETCH_ACTIVE_LINKS_SUCCESS = 'LOGIN.FETCH_ACTIVE_LINKS_SUCCESS';

/** Payload of a form's submit, as `handleAsyncValidation` dispatches it. */
export interface Submission<T> {
  readonly data: T;
  /**
   * The password submit calls it when its handler ends without throwing. The CPF check doesn't
   * call it, since its result arrives through the store.
   */
  readonly resolve?: (value?: unknown) => void;
  /** Receives the errors to show under the fields; undefined when a toast shows the failure. */
  readonly reject?: (errors?: FieldErrors) => void;
}

/** Result of checking a CPF. */
export interface CpfInfo {
  /**
   * Decides where the customer goes next. `checkCpf` adds a `message` only to `INVALID_USER`.
   */
  readonly code: ZOVValidateCpfEnum;
  /** Reason for blocking the customer. */
  readonly message?: string;
}

/** What the back-end knows about a CPF. */
export interface CheckedCustomer {
  readonly cpf: string;
  /**
   * Empty when there is no loyalty record, like `motivoStatus` and `nickname`.
   */
  readonly bpartner: string;
  readonly motivoStatus: string;
  /**
   * True sends the customer to the password, even if a loyalty record exists as well.
   */
  readonly hasUserOnBase: boolean;
  readonly hasCrmInfo: boolean;
  /**
   * Status from the account data, whereas `motivoStatus` comes from the loyalty record.
   */
  readonly userInfoStatus: string;
  readonly nickname: string;
}

/**
 * The CPF may still have its mask; `signInWithPassword` converts it before the request.
 */
export interface Credentials {
  readonly cpf: string;
  readonly password: string;
  /** Name of the screen where the customer signs in. */
  readonly routeName?: string | undefined;
}

/**
 * A `firebaseToken` takes precedence: `handleLoginAttempt` then ignores the CPF and the password,
 * though the type still requires them.
 */
export interface LoginAttempt extends Credentials {
  /** Signs in with the social account instead of the password. */
  readonly firebaseToken?: string | undefined;
  /**
   * Read only together with `firebaseToken`.
   */
  readonly provider?: string | undefined;
}

/**
 * A link without an entry is undefined and not false, so test for truthiness.
 */
export type ActiveLinks = Readonly<Partial<Record<UnauthenticatedLinksEnum, boolean>>>;

/**
 * Shares its name with the saga in `checkCpf.ts`; a module that needs both must rename one on
 * import.
 */
export const checkCpf = (payload: Submission<{ readonly cpf: string }>) =>
  ({ type: ACTION_CHECK_CPF, payload }) as const;
export const checkCpfSuccess = (info: CheckedCustomer) =>
  ({ type: ACTION_CHECK_CPF_SUCCESS, payload: { ...info } }) as const;
export const checkCpfFailed = () => ({ type: ACTION_CHECK_CPF_FAILED }) as const;
export const validateCpfSuccess = (result: CpfInfo) =>
  ({ type: ACTION_VALIDATE_CPF_SUCCESS, payload: { ...result } }) as const;
export const setCpfInfo = (result: CpfInfo) => ({ type: ACTION_SET_CPF_INFO, payload: result }) as const;
export const cleanCpfInfo = () => ({ type: ACTION_CLEAN_CPF_INFO }) as const;
export const setCpf = (cpf: string) => ({ type: ACTION_SET_CPF, payload: { cpf } }) as const;
export const setInLoading = (isLoading: boolean) => ({ type: ACTION_SET_LOADING, payload: isLoading }) as const;
export const enableForgotPassword = () => ({ type: ACTION_ENABLE_FORGOT_PASSWORD }) as const;
export const disableForgotPassword = () => ({ type: ACTION_DISABLE_FORGOT_PASSWORD }) as const;
export const setShouldFidelityUserUpdateRegister = () =>
  ({ type: ACTION_SHOULD_FIDELITY_USER_UPDATE_REGISTER }) as const;
export const clearShouldFidelityUserUpdateRegister = () =>
  ({ type: ACTION_CLEAR_SHOULD_FIDELITY_USER_UPDATE_REGISTER }) as const;
/** Looks up a CPF or an e-mail, and opens the next screen. */
export const fetchAuthInfo = (identification: string) =>
  ({ type: ACTION_FETCH_AUTH_INFO, payload: { identification } }) as const;
export const loginAttempt = (data: LoginAttempt) => ({ type: ACTION_LOGIN_ATTEMPT, payload: { data } }) as const;
/** Submits the password screen. */
export const loginSerasa = (payload: Submission<Credentials>) => ({ type: ACTION_LOGIN_SERASA, payload }) as const;
export const loginSerasaSuccess = (payload?: unknown) => ({ type: ACTION_LOGIN_SERASA_SUCCESS, payload }) as const;
/**
 * The three social creators differ only in their type, which `loginSaga` maps to a provider.
 */
export const googleSignin = (routeName: string) => ({ type: ACTION_GOOGLE_SIGNIN, payload: { routeName } }) as const;
export const facebookSignin = (routeName: string) =>
  ({ type: ACTION_FACEBOOK_SIGNIN, payload: { routeName } }) as const;
export const appleSignin = (routeName: string) => ({ type: ACTION_APPLE_SIGNIN, payload: { routeName } }) as const;
export const setIsSocialLoginLoading = (isLoading: boolean) =>
  ({ type: ACTION_SET_IS_SOCIAL_LOGIN_LOADING, payload: { isLoading } }) as const;
export const clearSocialLoginAttempt = () => ({ type: ACTION_CLEAR_SOCIAL_LOGIN_ATTEMPT }) as const;
export const fetchActiveLinks = () => ({ type: ACTION_FETCH_ACTIVE_LINKS }) as const;
export const fetchActiveLinksSuccess = (links: ActiveLinks) =>
  ({ type: ACTION_FETCH_ACTIVE_LINKS_SUCCESS, payload: links }) as const;

/**
 * The module refers to itself in a type only, so nothing is imported at run time.
 */
export type LoginAction = ActionsOf<typeof import('./actions')>;
