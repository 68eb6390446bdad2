import { call, delay, put, race, takeLeading } from 'typed-redux-saga';

import { AUTHORIZATION_NAME, getHeader } from '@/core/http/HttpClient';
import { endSession, removeToken } from '@/core/http/token';
import { replaceToLoading } from '@/core/navigation/rootNavigation';
import { guarded } from '@/core/saga';
import { removeCustomerKeys } from '@/core/storage/customerKeys';
import { cleanChat } from '@/features/chatbot/actions';
import { socialSignIn } from '@/platform/socialSignIn/socialSignIn';

import { AuthService } from '../signIn/AuthService';
import { ACTION_REMOVE_LOGGED_USER } from './actions';

const LOGOUT_LIMIT_MS = 2000;

const service = new AuthService();

/** The back-end's answer changes nothing for the customer, so nobody waits long for it. */
function* tellBackEnd() {
  // After a lost session there is nothing left to end.
  if (!getHeader(AUTHORIZATION_NAME)) return;
  yield* race({ answer: call(() => service.logout()), late: delay(LOGOUT_LIMIT_MS) });
}

const steps: readonly (() => unknown)[] = [
  // The device comes first: whoever closes the app now has left nothing on it.
  endSession,
  removeCustomerKeys,
  tellBackEnd,
  removeToken,
  () => socialSignIn.signOut(),
];

function* carryOut(step: () => unknown) {
  yield* call(step);
}

function* handleRemoveLoggedUser() {
  // Each step on its own: one that fails keeps nothing else on the device.
  for (const step of steps) yield* call(guarded(carryOut), step);
  yield* put(cleanChat());
  yield* call(replaceToLoading);
}

export function* signOutSaga() {
  // Two presses are one sign-out.
  yield* takeLeading(ACTION_REMOVE_LOGGED_USER, guarded(handleRemoveLoggedUser));
}
