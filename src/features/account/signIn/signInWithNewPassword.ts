import { call, put, take } from 'typed-redux-saga';

import { getAuthorizationToken } from '@/core/http/token';
import { replaceToLogin } from '@/core/navigation/loginStack';

import { ACTION_SET_LOADING, type Credentials, loginAttempt } from './actions';

const isOver = ({ type, payload }: { readonly type: string; readonly payload?: unknown }) =>
  type === ACTION_SET_LOADING && payload === false;

/**
 * Signs in a customer whose password was just changed. If that fails, the sign-in shows the error, and the welcome
 * screen replaces the form.
 */
export function* signInWithNewPassword(credentials: Credentials) {
  yield* put(loginAttempt(credentials));
  yield* take(isOver);
  if (!(yield* call(getAuthorizationToken))) yield* call(replaceToLogin);
}
