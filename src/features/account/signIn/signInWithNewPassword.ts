import { call, put, take } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import type { TextKey } from '@/core/getText';
import { getAuthorizationToken } from '@/core/http/token';
import { replaceToLogin } from '@/core/navigation/loginStack';

import { ACTION_SET_LOADING, type Credentials, loginAttempt } from './actions';

const isOver = ({ type, payload }: { readonly type: string; readonly payload?: unknown }) =>
  type === ACTION_SET_LOADING && payload === false;

/**
 * Signs in a customer whose password was just changed, as `message` has said. If that fails, the welcome screen replaces
 * the form, and the message is shown again: the sign-in's error has covered it.
 */
export function* signInWithNewPassword(credentials: Credentials, message: TextKey) {
  yield* put(loginAttempt(credentials));
  yield* take(isOver);
  if (yield* call(getAuthorizationToken)) return;
  yield* call(replaceToLogin);
  ToastrService.show(message);
}
