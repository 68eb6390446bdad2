/*
 * Signs out by removing the token and only then returning to the loading screen, so that whatever
 * follows starts without it.
 */
import { call, takeLeading } from 'typed-redux-saga';

import { removeToken } from '@/core/http/token';
import { replaceToLoading } from '@/core/navigation/rootNavigation';
import { guarded } from '@/core/saga';

import { ACTION_REMOVE_LOGGED_USER } from './actions';

function* signOut() {
  yield* call(removeToken);
  yield* call(replaceToLoading);
}

export function* signOutSaga() {
  // Further sign-outs are ignored while one is running.
  yield* takeLeading(ACTION_REMOVE_LOGGED_USER, guarded(signOut));
}
