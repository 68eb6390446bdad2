/*
 * Keeps what the sign-up knows between its steps: the collected form values, the address that was
 * looked up, and the progress of each request. An action that starts a request raises its loading
 * flag, and the matching success or failure lowers it, so a saga has to end with one of the two.
 * The reducer also follows actions of the sign-in and of the customer's data, which end a check or
 * start the wizard again.
 */
import { ACTION_FETCH_LOGGED_USER_SUCCESS, type fetchLoggedUserSuccess } from '../customer/actions';
import { ACTION_CHECK_CPF_FAILED, type checkCpfFailed } from '../signIn/actions';
import { ACTION_RESET_WIZARD, type resetWizard } from '../signIn/flowWizard';
import {
  ACTION_BASIC_INFO_VALIDATION,
  ACTION_BASIC_INFO_VALIDATION_FAILED,
  ACTION_BASIC_INFO_VALIDATION_SUCCESS,
  ACTION_CLEAR_FORM_VALUES,
  ACTION_FETCH_ADDRESS_FAILED,
  ACTION_FETCH_ADDRESS_SUCCESS,
  ACTION_RESET_ADDRESS,
  ACTION_RESET_FORM,
  ACTION_SAVE_FORM_VALUES,
  ACTION_SAVE_USER_ATTEMPT,
  ACTION_SAVE_USER_ATTEMPT_FAILED,
  ACTION_SAVE_USER_ATTEMPT_SUCCESS,
  ACTION_SAVE_USER_SERASA,
  ACTION_SAVE_USER_SERASA_FAILED,
  ACTION_SAVE_USER_SERASA_SUCCESS,
  ACTION_SET_MGM_CODE,
  ACTION_SET_SAP_USER,
  ACTION_SET_USER_DEFAULT_INFO,
  type FoundAddress,
  type SignUpAction,
  type SignUpValues,
} from './actions';

export interface SignUpState {
  readonly address: FoundAddress;
  /** Translated errors of the last save. */
  readonly errors: readonly string[];
  /** What is known about the customer before the registration. */
  readonly user: { readonly cpf?: string | undefined; readonly nick?: string | undefined };
  /**
   * True from the attempt to save until its success or failure.
   */
  readonly savingUser: boolean;
  /** Whether the customer is in the loyalty programme without an app account. */
  readonly isSapUser: boolean;
  /** As entered. */
  readonly zipCodeSearched: string;
  /**
   * Whether the postal code is known, from a lookup or from the signed-in customer's address.
   */
  readonly hasCep: boolean;
  readonly hasStreet: boolean;
  readonly hasDistrict: boolean;
  /** Whether the address will be filled in later. */
  readonly skipAddress: boolean;
  /**
   * Grows step by step, as each save is merged into the values already there.
   */
  readonly form: SignUpValues;
  readonly serasaValidationError: boolean;
  readonly saveUserSerasaFailed: boolean;
  readonly saveUserSerasaLoading: boolean;
  readonly loadingPersonValidate: boolean;
  /** Invitation code of a friend. */
  readonly mgmCode: string;
}

/**
 * Adds the slice to the shared state type by declaration merging. This affects types only; the
 * reducer must still be mounted under the key `signUp`.
 */
declare module '@/core/state' {
  interface RootState {
    signUp: SignUpState;
  }
}

const initial: SignUpState = {
  address: {},
  errors: [],
  user: {},
  savingUser: false,
  isSapUser: false,
  zipCodeSearched: '',
  hasCep: false,
  hasStreet: false,
  hasDistrict: false,
  skipAddress: false,
  form: {},
  serasaValidationError: false,
  saveUserSerasaFailed: false,
  saveUserSerasaLoading: false,
  loadingPersonValidate: false,
  mgmCode: '',
};

/**
 * Actions of other modules are added by hand; without them their cases below would not compile.
 */
type Action = SignUpAction | ReturnType<typeof resetWizard | typeof fetchLoggedUserSuccess | typeof checkCpfFailed>;

export function SignUpReducer(state = initial, action: Action): SignUpState {
  switch (action.type) {
    case ACTION_SAVE_USER_ATTEMPT:
      return { ...state, savingUser: true };
    case ACTION_SAVE_USER_ATTEMPT_SUCCESS:
      // A saved customer has an app account, so the mark of a member without one no longer
      // applies.
      return { ...state, savingUser: false, isSapUser: false };
    case ACTION_SAVE_USER_ATTEMPT_FAILED:
      return { ...state, errors: action.payload, savingUser: false };
    case ACTION_FETCH_ADDRESS_SUCCESS: {
      const { address, zipCodeSearched, hasStreet, hasDistrict } = action.payload;
      return { ...state, address, zipCodeSearched, hasStreet, hasDistrict, hasCep: true, skipAddress: false };
    }
    case ACTION_FETCH_ADDRESS_FAILED: {
      const { zipCodeSearched } = action.payload;
      return { ...state, zipCodeSearched, address: {}, hasCep: false, skipAddress: false };
    }
    // The address is held twice, as the lookup's result and among the form values, and both copies
    // must be emptied. The other form values stay.
    case ACTION_RESET_ADDRESS: {
      const form = { ...state.form, address: {} };
      return { ...state, address: {}, form, hasCep: false, hasStreet: false, hasDistrict: false, skipAddress: true };
    }
    // Drops everything, including the invitation code and the entered postal code. Use the
    // clearing of form values to empty the form alone.
    case ACTION_RESET_FORM:
      return initial;
    case ACTION_SET_USER_DEFAULT_INFO: {
      const { cpf, nick } = action.payload;
      return { ...state, user: { ...state.user, cpf, nick } };
    }
    case ACTION_SAVE_FORM_VALUES:
      return { ...state, form: { ...state.form, ...action.payload } };
    case ACTION_CLEAR_FORM_VALUES:
      return { ...state, form: {} };
    case ACTION_SAVE_USER_SERASA:
      return { ...state, saveUserSerasaFailed: false, saveUserSerasaLoading: true };
    case ACTION_SAVE_USER_SERASA_SUCCESS:
      return { ...state, saveUserSerasaFailed: false, saveUserSerasaLoading: false };
    case ACTION_SAVE_USER_SERASA_FAILED:
      return { ...state, saveUserSerasaFailed: true, saveUserSerasaLoading: false };
    case ACTION_SET_SAP_USER:
      return { ...state, isSapUser: true };
    case ACTION_SET_MGM_CODE:
      return { ...state, mgmCode: action.payload };
    case ACTION_BASIC_INFO_VALIDATION:
      return { ...state, loadingPersonValidate: true };
    case ACTION_BASIC_INFO_VALIDATION_SUCCESS:
    case ACTION_BASIC_INFO_VALIDATION_FAILED:
      return { ...state, loadingPersonValidate: false };
    // A failed CPF check also ends the validation of personal data. If none is running, the same
    // state object is returned, so subscribers see no change.
    case ACTION_CHECK_CPF_FAILED:
      return state.loadingPersonValidate ? { ...state, loadingPersonValidate: false } : state;
    // Starts the steps again but keeps the address, the invitation code and what is known about
    // the customer.
    case ACTION_RESET_WIZARD:
      return { ...state, form: {}, serasaValidationError: false, saveUserSerasaFailed: false };
    // The stored customer names these fields `cep` and `neighborhood`, unlike `FoundAddress`. A
    // missing address or an empty field gives false, so the flags always describe the customer who
    // was just loaded.
    case ACTION_FETCH_LOGGED_USER_SUCCESS: {
      const { address } = action.payload;
      return {
        ...state,
        hasCep: !!address?.cep,
        hasDistrict: !!address?.neighborhood,
        hasStreet: !!address?.street,
      };
    }
    default:
      return state;
  }
}
