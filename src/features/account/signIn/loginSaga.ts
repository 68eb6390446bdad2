/*
 * Connects each sign-in action to its worker and sets how failures surface. Workers under
 * `withFailureToast` get their loading states ended and a toast shown here; those under `guarded`
 * alone get neither from this module. `takeLatest` cancels an earlier run of the same action type,
 * but runs of different types can overlap.
 */
import type { Action } from 'redux';
import { call, put, takeLatest } from 'typed-redux-saga';

import { ZOVSocialAccountProviderEnum } from '@/core/enums/ZOVSocialAccountProviderEnum';
import { guarded } from '@/core/saga';
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';

import { showUnexpectedError } from '../failures';
import {
  ACTION_APPLE_SIGNIN,
  ACTION_CHECK_CPF,
  ACTION_CLEAR_SOCIAL_LOGIN_ATTEMPT,
  ACTION_FACEBOOK_SIGNIN,
  ACTION_FETCH_ACTIVE_LINKS,
  ACTION_FETCH_AUTH_INFO,
  ACTION_GOOGLE_SIGNIN,
  ACTION_LOGIN_ATTEMPT,
  ACTION_LOGIN_SERASA,
  ACTION_VALIDATE_CPF_INFO,
  fetchActiveLinksSuccess,
  type loginAttempt,
  type Submission,
} from './actions';
import { endLoaders } from './endLoaders';
import { continueSignIn, handleCheckCpf, handleFetchAuthInfo } from './identificationSaga';
import { LoginLinksService } from './LoginLinksService';
import { handleLoginSerasa, signInWithPassword } from './passwordSaga';
import { completeSocialSignIn, handleClearSocialLoginAttempt, signInWith } from './socialSaga';

/** Adds a failure handler to a worker that ends the loading states and shows a toast. */
const withFailureToast = <A extends unknown[]>(worker: (...args: A) => Generator<unknown, unknown, unknown>) =>
  guarded(function* workerWithToast(...args: A) {
    try {
      yield* call(worker, ...args);
    } catch (error) {
      // A worker may fail with its loading state still on: `handleFetchAuthInfo` has no `finally`
      // of its own.
      yield* endLoaders();
      yield* call(showUnexpectedError);
      // Thrown again so that the surrounding `guarded` still receives the error.
      throw error;
    }
  });

/** Signs in after a registration or a new password, without asking for the credentials again. */
function* handleLoginAttempt({ payload: { data } }: ReturnType<typeof loginAttempt>) {
  // The token decides the path. A missing `provider` is left out of the argument, not passed as
  // undefined.
  const { firebaseToken, provider } = data;
  if (firebaseToken) yield* completeSocialSignIn({ firebaseToken, ...(provider ? { provider } : {}) });
  else yield* signInWithPassword(data);
}

/**
 * Called twice by the worker below: first to see whether there are any links, then for the result.
 */
const readLinks = () => LoginLinksService.fetchLoginLinks();

function* handleFetchActiveLinks() {
  // After a start without connection the configuration is still missing.
  if (!Object.keys(yield* call(readLinks)).length) yield* call(RemoteConfigService.fetchAndActivate);
  // Reads again because activation may have brought links. If there are still none, the empty
  // object is dispatched; if fetching throws, nothing is.
  yield* put(fetchActiveLinksSuccess(yield* call(readLinks)));
}

/**
 * The payload is optional: without `reject`, a refused CPF shows no error under the field.
 */
interface ValidateCpfInfo extends Action<typeof ACTION_VALIDATE_CPF_INFO> {
  readonly payload?: Pick<Submission<unknown>, 'reject'>;
}

function* handleValidateCpfInfo({ payload }: ValidateCpfInfo) {
  yield* continueSignIn(payload?.reject);
}

/**
 * Returns once the watchers are forked, and they keep running. Two quick submits of the password
 * therefore leave only the second one active.
 */
export function* loginSaga() {
  yield* takeLatest(ACTION_LOGIN_SERASA, guarded(handleLoginSerasa));
  yield* takeLatest(ACTION_LOGIN_ATTEMPT, withFailureToast(handleLoginAttempt));
  yield* takeLatest(ACTION_CHECK_CPF, guarded(handleCheckCpf));
  yield* takeLatest(ACTION_FETCH_AUTH_INFO, withFailureToast(handleFetchAuthInfo));
  yield* takeLatest(ACTION_VALIDATE_CPF_INFO, withFailureToast(handleValidateCpfInfo));
  // `signInWith` runs once here, at start, and returns the worker for that provider.
  yield* takeLatest(ACTION_GOOGLE_SIGNIN, guarded(signInWith(ZOVSocialAccountProviderEnum.GOOGLE)));
  yield* takeLatest(ACTION_APPLE_SIGNIN, guarded(signInWith(ZOVSocialAccountProviderEnum.APPLE)));
  yield* takeLatest(ACTION_FACEBOOK_SIGNIN, guarded(signInWith(ZOVSocialAccountProviderEnum.FACEBOOK)));
  yield* takeLatest(ACTION_CLEAR_SOCIAL_LOGIN_ATTEMPT, guarded(handleClearSocialLoginAttempt));
  yield* takeLatest(ACTION_FETCH_ACTIVE_LINKS, guarded(handleFetchActiveLinks));
}
