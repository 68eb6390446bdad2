/*
 * Links social accounts to the customer and unlinks them, loading the customer again after each
 * change so that the store catches up. A link starts either from a Firebase token in the action or
 * from a provider's sign-in that yields one, and both ways end in `link`. The loading flag in the
 * store spans the work.
 */
import { call, put } from 'typed-redux-saga';

import { SocialLoginAnalytics } from '@/analytics/events/SocialLoginAnalytics';
import { ToastrService } from '@/core/app/ToastrService';
import type { ZOVSocialAccountProviderEnum } from '@/core/enums/ZOVSocialAccountProviderEnum';
import { reportHandled } from '@/core/http/reportHandled';

import { messageOf } from '../failures';
import { authenticateWithProvider } from '../signIn/authenticateWithProvider';
import { SocialLoginService } from '../signIn/SocialLoginService';
import { SerasaService } from '../signUp/SerasaService';
import { type connectSocialAccount, setIsLoading, type SocialConnection } from './actions';
import { handleFetchLoggedUser } from './loadCustomer';

const registration = new SerasaService();
const social = new SocialLoginService();

/**
 * Errors end here: they are reported and sent to analytics, not thrown on to the caller. Both
 * branches clear the loading flag, so callers need not do it after `link`.
 */
function* link({ firebaseToken, hideFeedback, provider }: SocialConnection) {
  try {
    yield* call(() => registration.edit({ firebaseToken }));
    yield* handleFetchLoggedUser();
    yield* put(setIsLoading(false));
    if (!hideFeedback) ToastrService.show('my-account:social:account-connected');
    SocialLoginAnalytics.socialAccountConnected(provider);
  } catch (error) {
    reportHandled(error, 'linking a social account');
    yield* put(setIsLoading(false));
    SocialLoginAnalytics.socialAccountConnectError(provider, messageOf(error));
  }
}

export function* handleConnectSocialAccount({ payload }: ReturnType<typeof connectSocialAccount>) {
  yield* link(payload);
}

/**
 * Builds a separate saga for each provider, so that `userSaga` can bind each to its own action.
 */
export const connectAccountOf = (provider: ZOVSocialAccountProviderEnum) =>
  function* connectProvidersAccount() {
    yield* put(setIsLoading(true));
    const answer = yield* authenticateWithProvider(provider, SocialLoginAnalytics.socialAccountConnectError);
    // Leaves out `hideFeedback`, so a successful link shows the toast. Without an answer `link`
    // never runs, and the flag has to be cleared here.
    if (answer) yield* link({ firebaseToken: answer.firebaseToken, provider });
    else yield* put(setIsLoading(false));
  };

export function* handleRemoveSocialAccount() {
  yield* put(setIsLoading(true));
  try {
    yield* call(() => social.removeSocialAccount());
    yield* handleFetchLoggedUser();
    ToastrService.show('my-account:social:account-desconnected');
  } catch (error) {
    reportHandled(error, 'unlinking a social account');
    ToastrService.show('my-account:social:account-desconnection-error');
  } finally {
    // Runs after success and failure, and also when the saga is cancelled, as `takeLatest` does on
    // a newer action.
    yield* put(setIsLoading(false));
  }
}
