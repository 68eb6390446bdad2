import type { UserLogin } from '@/core/models/UserLogin';

import {
  CLEAR_UPDATE_PASSWORD_CONTENT,
  type ResetPasswordAction,
  type Session,
  SET_LOADING,
  SET_UPDATE_PASSWORD_CONTENT,
} from './actions';

export interface ResetPasswordState {
  /** Session that is held back until the password is changed; empty otherwise, like `user`. */
  readonly tokenContent: Partial<Session>;
  /** Credentials of that sign-in. */
  readonly user: Partial<Pick<UserLogin, 'username' | 'password'>>;
  readonly isUpdatePassword: boolean;
  readonly isLoading: boolean;
}

declare module '@/core/state' {
  interface RootState {
    resetPassword: ResetPasswordState;
  }
}

const initial: ResetPasswordState = { tokenContent: {}, user: {}, isUpdatePassword: false, isLoading: false };

export function ResetPasswordReducer(state = initial, action: ResetPasswordAction): ResetPasswordState {
  switch (action.type) {
    case SET_UPDATE_PASSWORD_CONTENT: {
      const { tokenContent, user } = action.payload;
      return { ...state, tokenContent, user, isUpdatePassword: true };
    }
    case CLEAR_UPDATE_PASSWORD_CONTENT:
      return { ...state, tokenContent: {}, user: {}, isUpdatePassword: false };
    case SET_LOADING:
      return { ...state, isLoading: action.payload.isLoading };
    default:
      return state;
  }
}
