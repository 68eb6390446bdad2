import type { ActionsOf } from '@/core/ActionsOf';
import type { UserLogin } from '@/core/models/UserLogin';

import type { Submission } from '../../signIn/actions';

export const RESET_PASSWORD = 'RESET_PASSWORD.RESET_PASSWORD';
export const UPDATE_PASSWORD = 'RESET_PASSWORD.UPDATE_PASSWORD';
export const SET_UPDATE_PASSWORD_CONTENT = 'RESET_PASSWORD.SET_UPDATE_PASSWORD_CONTENT';
export const CLEAR_UPDATE_PASSWORD_CONTENT = 'RESET_PASSWORD.CLEAR_UPDATE_PASSWORD_CONTENT';
export const SET_LOADING = 'RESET_PASSWORD.SET_LOADING';

/** Session in the format of `registerToken`. */
export interface Session {
  /** Complete value of the authorization header. */
  readonly token: string;
  readonly refreshToken: string;
  /** In seconds. */
  readonly expiresIn: number;
}

export interface PasswordChange {
  readonly oldPassword: string;
  readonly password: string;
  readonly confirmationPassword: string;
}

interface UpdatePasswordContent {
  readonly tokenContent: Session;
  readonly user: Pick<UserLogin, 'username' | 'password'>;
}

/** Changes the password of a signed-in customer. */
export const resetPassword = (data: PasswordChange) => ({ type: RESET_PASSWORD, payload: { data } }) as const;
/** Changes an outdated password during a sign-in. */
export const updatePassword = (payload: Submission<PasswordChange>) => ({ type: UPDATE_PASSWORD, payload }) as const;
/** Holds a session back until the customer has chosen a password that meets the current rules. */
export const setUpdatePasswordContent = ({ tokenContent, user }: UpdatePasswordContent) =>
  ({ type: SET_UPDATE_PASSWORD_CONTENT, payload: { tokenContent, user } }) as const;
export const clearUpdatePasswordContent = () => ({ type: CLEAR_UPDATE_PASSWORD_CONTENT }) as const;
export const setIsLoading = (isLoading: boolean) => ({ type: SET_LOADING, payload: { isLoading } }) as const;

export type ResetPasswordAction = ActionsOf<typeof import('./actions')>;
