/*
 * Defines the messages of the sign-up: a type string for each action and a function that creates
 * it. Screens and sagas dispatch them, and `SignUpReducer` turns many of them into state. Requests
 * come as a start, a success and a failure, where the start carries the input and the outcome
 * carries only what the state needs. `as const` keeps each type a literal, which lets a switch on
 * `type` narrow the payload.
 */
import type { ActionsOf } from '@/core/ActionsOf';

import type { Submission } from '../signIn/actions';

/**
 * These strings identify the actions across the whole store, so each must be unique. Two equal
 * values would set off each other's reducer cases and sagas.
 */
export const ACTION_SAVE_USER_ATTEMPT = 'SIGN_UP.SAVE_ATTEMPT';
export const ACTION_SAVE_USER_ATTEMPT_SUCCESS = 'SIGN_UP.SAVE_ATTEMPT_SUCCESS';
export const ACTION_SAVE_USER_ATTEMPT_FAILED = 'SIGN_UP.SAVE_ATTEMPT_FAILED';
export const ACTION_ACCEPT_PRIVACY_POLICY = 'SIGN_UP.ACTION_ACCEPT_PRIVACY_POLICY';
export const ACTION_FETCH_ADDRESS = 'SIGN_UP.FETCH_ADDRESS';
export const ACTION_FETCH_ADDRESS_SUCCESS = 'SIGN_UP.FETCH_ADDRESS_SUCCESS';
export const ACTION_FETCH_ADDRESS_FAILED = 'SIGN_UP.FETCH_ADDRESS_FAILED';
export const ACTION_RESET_ADDRESS = 'SIGN_UP.RESET_ADDRESS';
export const ACTION_RESET_FORM = 'SIGN_UP.RESET_FORM';
const ACTION_NAVIGATE_SIGN_UP_EDIT_USER = 'SIGN_UP.NAVIGATE_SIGN_UP_EDIT_USER';
export const ACTION_SET_USER_DEFAULT_INFO = 'SIGN_UP.SET_USER_DEFAULT_INFO';
export const ACTION_SAVE_FORM_VALUES = 'SIGN_UP.SAVE_FORM_VALUES';
export const ACTION_CLEAR_FORM_VALUES = 'SIGN_UP.CLEAR_FORM_VALUES';
export const ACTION_SAVE_USER_SERASA = 'SIGN_UP.SAVE_USER_SERASA';
export const ACTION_SAVE_USER_SERASA_SUCCESS = 'SIGN_UP.SAVE_USER_SERASA_SUCCESS';
export const ACTION_SAVE_USER_SERASA_FAILED = 'SIGN_UP.SAVE_USER_SERASA_SUCCESS_FAILED';
export const ACTION_SET_SAP_USER = 'SIGN_UP.SET_SAP_USER';
export const ACTION_GET_NEW_CELLPHONE_VALIDATE_TOKEN = 'SIGN_UP.GET_NEW_CELLPHONE_VALIDATE_TOKEN';
export const ACTION_VALIDATE_CELLPHONE_TOKEN = 'SIGN_UP.VALIDATE_CELLPHONE_TOKEN';
export const ACTION_SET_MGM_CODE = 'SIGN_UP.SET_MGM_CODE';
export const ACTION_GO_TO_SIGN_UP = 'SIGN_UP.GO_TO_SIGN_UP';
export const ACTION_BASIC_INFO_VALIDATION = 'SIGN_UP.BASIC_INFO_VALIDATION';
export const ACTION_BASIC_INFO_VALIDATION_SUCCESS = 'SIGN_UP.BASIC_INFO_VALIDATION_SUCCESS';
export const ACTION_BASIC_INFO_VALIDATION_FAILED = 'SIGN_UP.BASIC_INFO_VALIDATION_FAILED';

/**
 * Deliberately open: the fields of a customer are not checked at this level.
 */
type Values = Readonly<Record<string, unknown>>;

/** Address of a postal code. */
export interface FoundAddress {
  /**
   * All parts are optional, so an empty object stands for no address, as in the initial state and
   * after a failed lookup.
   */
  readonly city?: string;
  readonly district?: string;
  readonly state?: string;
  readonly street?: string;
}

/** Values shared by the steps of the sign-up. After a social sign-in they include those of the provider. */
export interface SignUpValues {
  /**
   * The named fields may be absent, and the nick, e-mail and phone may also be null, so readers
   * must handle both.
   */
  readonly provider?: string;
  readonly nick?: string | null;
  readonly email?: string | null;
  readonly cellPhone?: string | null;
  readonly firebaseToken?: string;
  readonly mgmCode?: string;
  readonly address?: FoundAddress;
  /**
   * Lets steps keep further fields. They are read as `unknown` and need a check or a cast before
   * use.
   */
  readonly [field: string]: unknown;
}

/**
 * `isShopAndGo` is false unless given, so the payload has all three keys in any case.
 */
export const saveUserAttempt = (user: Values, isEdit: boolean, isShopAndGo = false) =>
  ({ type: ACTION_SAVE_USER_ATTEMPT, payload: { user, isEdit, isShopAndGo } }) as const;
export const saveUserSuccess = () => ({ type: ACTION_SAVE_USER_ATTEMPT_SUCCESS }) as const;
/** @param errors translated texts */
export const saveUserFailed = (errors: readonly string[]) =>
  ({ type: ACTION_SAVE_USER_ATTEMPT_FAILED, payload: errors }) as const;
export const acceptPrivacyPolicy = () => ({ type: ACTION_ACCEPT_PRIVACY_POLICY }) as const;
export const fetchAddress = (cep: string) => ({ type: ACTION_FETCH_ADDRESS, payload: cep }) as const;
/**
 * The caller decides whether a street and a district were found; the reducer copies both flags
 * without looking at the address.
 */
export const fetchAddressSuccess = (result: {
  readonly address: FoundAddress;
  readonly zipCodeSearched: string;
  readonly hasStreet: boolean;
  readonly hasDistrict: boolean;
}) => ({ type: ACTION_FETCH_ADDRESS_SUCCESS, payload: result }) as const;
/**
 * Keeps the postal code beside the error, because the reducer goes on showing what was searched
 * for. It doesn't store the error.
 */
export const fetchAddressFailed = (result: { readonly error: unknown; readonly zipCodeSearched: string }) =>
  ({ type: ACTION_FETCH_ADDRESS_FAILED, payload: result }) as const;
export const resetAddress = () => ({ type: ACTION_RESET_ADDRESS }) as const;
export const resetForm = () => ({ type: ACTION_RESET_FORM }) as const;
export const navigateToSignUpEditUser = () => ({ type: ACTION_NAVIGATE_SIGN_UP_EDIT_USER }) as const;
/**
 * Only these two fields reach the payload, even if the argument has more. One that is left out is
 * passed on as undefined and overwrites the stored value, so pass both to keep both.
 */
export const setUserDefaultInfo = ({ cpf, nick }: { readonly cpf?: string; readonly nick?: string }) =>
  ({ type: ACTION_SET_USER_DEFAULT_INFO, payload: { cpf, nick } }) as const;
/**
 * Adds to the values already saved and never removes a field; dispatch `clearFormValues` first
 * when values of an earlier attempt must not survive.
 */
export const saveFormValues = (values: SignUpValues) => ({ type: ACTION_SAVE_FORM_VALUES, payload: values }) as const;
export const clearFormValues = () => ({ type: ACTION_CLEAR_FORM_VALUES }) as const;
/**
 * The values travel under `data`, as in `{ data: {} }`, and not as the payload itself.
 */
export const saveUserSerasa = (request: Submission<Values>) =>
  ({ type: ACTION_SAVE_USER_SERASA, payload: request }) as const;
export const saveUserSerasaSuccess = () => ({ type: ACTION_SAVE_USER_SERASA_SUCCESS }) as const;
export const saveUserSerasaFailed = () => ({ type: ACTION_SAVE_USER_SERASA_FAILED }) as const;
export const setSapUser = () => ({ type: ACTION_SET_SAP_USER }) as const;
export const getNewCellphoneValidateToken = (cellphone: string) =>
  ({ type: ACTION_GET_NEW_CELLPHONE_VALIDATE_TOKEN, payload: cellphone }) as const;
/**
 * The callback travels inside the action, which therefore can't be serialised or replayed from a
 * log.
 */
export const validateCellphoneToken = (token: string, onSuccess: () => void) =>
  ({ type: ACTION_VALIDATE_CELLPHONE_TOKEN, payload: { token, onSuccess } }) as const;
export const setMgmCode = (code: string) => ({ type: ACTION_SET_MGM_CODE, payload: code }) as const;
export const goToSignUp = () => ({ type: ACTION_GO_TO_SIGN_UP }) as const;
/**
 * The date is passed as it was entered, for example '09/05/1990', whereas
 * `SerasaService.validatePersonalData` takes 'YYYY-MM-DD'.
 */
export const basicInfoValidation = (
  request: Submission<{ readonly cpf: string; readonly firstName: string; readonly birthDate: string }>,
) => ({ type: ACTION_BASIC_INFO_VALIDATION, payload: request }) as const;
/**
 * Carries no data: for the state, success and failure both just end the loading.
 */
export const basicInfoValidationSuccess = () => ({ type: ACTION_BASIC_INFO_VALIDATION_SUCCESS }) as const;
export const basicInfoValidationFailed = () => ({ type: ACTION_BASIC_INFO_VALIDATION_FAILED }) as const;

/**
 * Derived from the module's own exports through a type-only import of itself, which leaves no
 * import at run time. The union follows the creators, so it needs no upkeep by hand when one is
 * added or changed.
 */
export type SignUpAction = ActionsOf<typeof import('./actions')>;
