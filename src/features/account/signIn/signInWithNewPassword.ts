import { call, put, take } from 'typed-redux-saga';

import { getAuthorizationToken } from '@/core/http/token';
import { replaceToLogin } from '@/core/navigation/loginStack';

import { ACTION_SET_LOADING, type Credentials, loginAttempt } from './actions';

const isOver = ({ type, payload }: { readonly type: string; readonly payload?: unknown }) =>
  type === ACTION_SET_LOADING && payload === false;

/**
 * Takes a customer whose password was just changed into the app. One who can't be signed in at once is told so by the
 * sign-in, and must not stay on a form whose work is done.
 */
export function* signInWithNewPassword(credentials: Credentials) {
  yield* put(loginAttempt(credentials));
  yield* take(isOver);
  if (!(yield* call(getAuthorizationToken))) yield* call(replaceToLogin);
}
