import { call, delay, put, race, takeLeading } from 'typed-redux-saga';

import { runBeforeSignOut } from '@/core/app/beforeSignOut';
import { cleanChat } from '@/core/app/chatbotActions';
import { ZOVEcomCookieEnum } from '@/core/enums/ZOVEcomCookieEnum';
import { AUTHORIZATION_NAME, getHeader } from '@/core/http/HttpClient';
import { endSession, getCustomerId, removeToken } from '@/core/http/token';
import { replaceToLoading } from '@/core/navigation/rootNavigation';
import { guarded } from '@/core/saga';
import { removeCustomerKeys } from '@/core/storage/customerKeys';
import { removeCookies } from '@/platform/cookies/removeCookies';
import { socialSignIn } from '@/platform/socialSignIn/socialSignIn';
import { removePendingOperations } from '@/platform/storage/pendingOperations';

import { AuthService } from '../signIn/AuthService';
import { ACTION_REMOVE_LOGGED_USER } from './actions';

const LOGOUT_LIMIT_MS = 500;

const service = new AuthService();

/** Waits just long enough to send the request, since its response changes nothing. */
const sendBriefly = (request: () => Promise<unknown>) =>
  function* () {
    // After a lost session there is nothing left to end.
    if (!getHeader(AUTHORIZATION_NAME)) return;
    yield* race({ answer: call(request), late: delay(LOGOUT_LIMIT_MS) });
  };

/**
 * After a lost session the customer returns, perhaps after another one has signed out, and must find the orders and
 * payments that have no outcome yet. Those of the partner programme, which has other ids, only count for a minute.
 */
async function removeOperations() {
  const id = getCustomerId();
  if (!getHeader(AUTHORIZATION_NAME)) return;
  await removePendingOperations(({ customerId, kind }) => customerId === id || kind === 'partner');
}

const steps: readonly (() => unknown)[] = [
  // Must run before the logout, after which it would be refused.
  sendBriefly(runBeforeSignOut),
  // Clears the device before the logout, in case the app is closed now.
  endSession,
  removeCustomerKeys,
  removeOperations,
  // The brand's web pages are signed in by cookies.
  () => removeCookies(Object.values(ZOVEcomCookieEnum)),
  sendBriefly(() => service.logout()),
  removeToken,
  () => socialSignIn.signOut(),
];

function* runStep(step: () => unknown) {
  yield* call(step);
}

function* handleRemoveLoggedUser() {
  // Guards each step separately: a failure must not keep the others from clearing the device.
  for (const step of steps) yield* call(guarded(runStep), step);
  yield* put(cleanChat());
  yield* call(replaceToLoading);
}

export function* signOutSaga() {
  // Ignores a second press.
  yield* takeLeading(ACTION_REMOVE_LOGGED_USER, guarded(handleRemoveLoggedUser));
}
