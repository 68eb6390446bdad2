/*
 * Holds the state of requesting and checking a confirmation code. A request raises the loading
 * flag and records its flow; the answer lowers the flag and either stores the waiting time or
 * forgets the flow. From then on each countdown step overwrites the waiting time. A refused code
 * leaves its reason in the state until the error is cleaned or everything is reset.
 */
import type { ZOVConfirmationCodeTypeEnum } from '@/core/enums/ZOVConfirmationCodeTypeEnum';

import {
  ACTION_CLEAN_ERROR,
  ACTION_CLEAR_STATE,
  ACTION_INITIALIZING_VALIDATION,
  ACTION_INITIALIZING_VALIDATION_FAILED,
  ACTION_INITIALIZING_VALIDATION_SUCCESS,
  ACTION_UPDATE_TOKEN_EXPIRES,
  ACTION_VALIDATE_TOKEN_FAILED,
  type ConfirmationCodeAction,
} from './actions';

export interface ConfirmationCodeState {
  /** Milliseconds until another code can be requested. */
  readonly tokenExpiresIn: number;
  /** Reason for refusing the last code. */
  readonly errorMessage: string | undefined;
  /** Whether a code is being requested. */
  readonly initializingConfirmation: boolean;
  /**
   * Set together with `errorMessage` by a refused code, and reset with it by `ACTION_CLEAN_ERROR`.
   */
  readonly codeValidationFailed: boolean;
  /** Flow that requested the code. */
  readonly type: ZOVConfirmationCodeTypeEnum | null;
}

/**
 * Merges the slice into the global state type, so that selectors can read it without a cast.
 */
declare module '@/core/state' {
  interface RootState {
    confirmationCode: ConfirmationCodeState;
  }
}

const initial: ConfirmationCodeState = {
  tokenExpiresIn: 0,
  errorMessage: undefined,
  initializingConfirmation: false,
  codeValidationFailed: false,
  type: null,
};

export function ConfirmationCodeReducer(state = initial, action: ConfirmationCodeAction): ConfirmationCodeState {
  switch (action.type) {
    case ACTION_INITIALIZING_VALIDATION:
      return { ...state, initializingConfirmation: true, type: action.payload.type };
    case ACTION_INITIALIZING_VALIDATION_SUCCESS:
      return { ...state, tokenExpiresIn: action.payload.tokenExpiresIn, initializingConfirmation: false };
    // Keeps `tokenExpiresIn` and any earlier error message; the error in this payload isn't
    // stored.
    case ACTION_INITIALIZING_VALIDATION_FAILED:
      return { ...state, initializingConfirmation: false, type: null };
    case ACTION_UPDATE_TOKEN_EXPIRES:
      return { ...state, tokenExpiresIn: action.payload.tokenExpiresIn };
    case ACTION_VALIDATE_TOKEN_FAILED: {
      const { error: errorMessage } = action.payload;
      return { ...state, codeValidationFailed: true, initializingConfirmation: false, errorMessage };
    }
    case ACTION_CLEAN_ERROR:
      return { ...state, codeValidationFailed: false, errorMessage: undefined };
    case ACTION_CLEAR_STATE:
      return initial;
    // Returning the same object tells subscribers that nothing changed.
    default:
      return state;
  }
}
