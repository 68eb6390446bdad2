/*
 * Holds the state of a password reset, from the contact lookup to the token for the new password.
 * Requests switch `isLoading` on, and their success or failure switches it off; the contact lookup
 * and the saving of the password don't touch it. The reducer only records results, so sending
 * codes and checking them happens elsewhere.
 */
import {
  ACTION_CLEAN_DATA,
  ACTION_CLEAN_ERROR,
  ACTION_CLEAN_EXPIRATION_MOMENT,
  ACTION_CLEAN_EXPIRATION_MOMENT_EMAIL,
  ACTION_FETCH_RECOVERY_PASSWORD_DATA_SUCCESS,
  ACTION_GET_NEW_TOKEN,
  ACTION_INITIALIZING_VALIDATION,
  ACTION_INITIALIZING_VALIDATION_FAILED,
  ACTION_INITIALIZING_VALIDATION_SUCCESS,
  ACTION_SAVE_DEEPLINK_PARAMS,
  ACTION_SEND_RECOVERY_EMAIL,
  ACTION_SEND_RECOVERY_EMAIL_FAILED,
  ACTION_SEND_RECOVERY_EMAIL_SUCCESS,
  ACTION_VALIDATE_TOKEN,
  ACTION_VALIDATE_TOKEN_FAILED,
  ACTION_VALIDATE_TOKEN_SUCCESS,
  type ForgotPasswordAction,
  type RecoveryContacts,
} from './actions';

/** Progress of a customer who resets a forgotten password. */
export interface ForgotPasswordState extends Omit<RecoveryContacts, 'cpf'> {
  /**
   * Null until a lookup has succeeded, and again after the data is cleaned.
   */
  readonly cpf: string | null;
  /** Time from which another code can be requested; null when it can be requested now. */
  readonly expirationMoment: Date | null;
  /** Same for the link by e-mail. */
  readonly expirationMomentEmail: Date | null;
  readonly isLoading: boolean;
  /** Whether the last code was refused. */
  readonly codeValidationFailed: boolean;
  readonly errorMessage?: string | undefined;
  /** Authorises saving a new password once. */
  readonly token: string;
}

/**
 * Adds the slice to the shared state type, so that selectors can read it with its proper type.
 */
declare module '@/core/state' {
  interface RootState {
    forgotPassword: ForgotPasswordState;
  }
}

const initial: ForgotPasswordState = {
  cpf: null,
  cellphone: '',
  email: '',
  nickname: '',
  expirationMoment: null,
  expirationMomentEmail: null,
  isLoading: false,
  codeValidationFailed: false,
  token: '',
};

export function ForgotPasswordReducer(state = initial, action: ForgotPasswordAction): ForgotPasswordState {
  switch (action.type) {
    case ACTION_FETCH_RECOVERY_PASSWORD_DATA_SUCCESS: {
      const { cpf, cellphone, email, nickname } = action.payload;
      // Both waiting times restart with the new contact data, since they were set for earlier
      // messages.
      return { ...state, cpf, cellphone, email, nickname, expirationMoment: null, expirationMomentEmail: null };
    }
    case ACTION_INITIALIZING_VALIDATION:
    case ACTION_GET_NEW_TOKEN:
    case ACTION_SEND_RECOVERY_EMAIL:
    case ACTION_VALIDATE_TOKEN:
      // An earlier error stays in the state during the request; `ACTION_CLEAN_ERROR` removes it.
      return { ...state, isLoading: true };
    case ACTION_INITIALIZING_VALIDATION_SUCCESS:
    case ACTION_SEND_RECOVERY_EMAIL_SUCCESS:
      // The payload holds either `expirationMoment` or `expirationMomentEmail`, so its key must
      // match the state's field. Only that one is replaced, and the SMS and e-mail waiting times
      // stay independent.
      return { ...state, ...action.payload, isLoading: false };
    case ACTION_INITIALIZING_VALIDATION_FAILED:
      return { ...state, isLoading: false };
    case ACTION_SEND_RECOVERY_EMAIL_FAILED:
      return { ...state, isLoading: false, errorMessage: action.payload.error };
    case ACTION_VALIDATE_TOKEN_SUCCESS:
      return { ...state, token: action.payload.token, isLoading: false, codeValidationFailed: false };
    case ACTION_VALIDATE_TOKEN_FAILED:
      // Only a failed validation sets this flag; a failed e-mail stores just its message.
      return { ...state, isLoading: false, codeValidationFailed: true, errorMessage: action.payload.error };
    case ACTION_SAVE_DEEPLINK_PARAMS:
      // A token from a link arrives without a preceding code validation, so no loading or error
      // field changes.
      return { ...state, token: action.payload.token };
    case ACTION_CLEAN_EXPIRATION_MOMENT:
      return { ...state, expirationMoment: null };
    case ACTION_CLEAN_EXPIRATION_MOMENT_EMAIL:
      return { ...state, expirationMomentEmail: null };
    case ACTION_CLEAN_ERROR:
      return { ...state, codeValidationFailed: false, errorMessage: undefined };
    case ACTION_CLEAN_DATA:
      // Drops everything, including the token and both waiting times.
      return initial;
    default:
      return state;
  }
}
