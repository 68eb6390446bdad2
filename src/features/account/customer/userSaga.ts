/*
 * Binds the customer's actions to their sagas and contains those that check a customer at sign-in
 * or open the customer's form. The handlers run under `guarded`, some with a function that
 * supplies the action for a failure. Loading, customer details and social accounts are handled by
 * sagas imported from neighbouring modules. A rejected customer is passed on through
 * `removeLoggedUser`, which the sign-out saga takes up.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVSocialAccountProviderEnum } from '@/core/enums/ZOVSocialAccountProviderEnum';
import { ZOVUserSerasaStatusEnum } from '@/core/enums/ZOVUserSerasaStatusEnum';
import { getAuthorizationToken } from '@/core/http/token';
import { pushToSignUp, replaceToUpdateUser } from '@/core/navigation/loginStack';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';

import {
  ACTION_CONNECT_APPLE_ACCOUNT,
  ACTION_CONNECT_FACEBOOK_ACCOUNT,
  ACTION_CONNECT_GOOGLE_ACCOUNT,
  ACTION_CONNECT_SOCIAL_ACCOUNT,
  ACTION_FETCH_CUSTOMER_INFO,
  ACTION_FETCH_LOGGED_USER,
  ACTION_REMOVE_SOCIAL_ACCOUNT,
  ACTION_SET_USER_ACCESS,
  ACTION_UPDATE_FAVORITE_STORE,
  ACTION_UPDATE_LOGGED_USER,
  ACTION_VALIDATE_USER_SERASA,
  fetchCustomerInfoFailed,
  fetchLoggedUserFailed,
  fetchLoggedUserSuccess,
  removeLoggedUser,
  setUserAccessFailed,
  UPDATE_ALL_PHONES,
  updateAllPhonesFailed,
  updateFavoriteStoreFailed,
  type updateLoggedUser,
} from './actions';
import {
  handleFetchCustomerInfo,
  handleSetUserAccess,
  handleUpdateAllPhones,
  handleUpdateFavoriteStore,
} from './customerInfoSaga';
import { handleFetchLoggedUser, loadCustomer } from './loadCustomer';
import { connectAccountOf, handleConnectSocialAccount, handleRemoveSocialAccount } from './socialAccountSaga';

const { GOOGLE, FACEBOOK, APPLE } = ZOVSocialAccountProviderEnum;

/**
 * Typed as plain strings so that `includes` accepts any status, not just these two.
 */
const blockedStatuses: readonly string[] = [
  ZOVUserSerasaStatusEnum.CANCELED,
  ZOVUserSerasaStatusEnum.PENDING_CONFIRMATION,
];

/**
 * Decides whether a stored sign-in may continue. Without a token or a customer it ends silently
 * and dispatches nothing itself.
 */
function* handleValidateUserSerasa() {
  if (!(yield* call(getAuthorizationToken))) return;
  const user = yield* loadCustomer();
  if (!user) return;
  const isChecked = yield* select(({ app }) => app.settings?.serasa_motivo_status_validation);
  // The status counts only while the setting is on. A customer with status CANCELED who has
  // accepted the terms is kept when it is off and signed out when it is on; one who hasn't
  // accepted them is signed out either way.
  const hasBlockedStatus = isChecked && blockedStatuses.includes(user.motivoStatus);
  // Closing the app on the terms must not bypass them: the next sign-in asks again.
  yield* put(hasBlockedStatus || !user.acceptPrivacyPolicy ? removeLoggedUser() : fetchLoggedUserSuccess(user));
}

function* handleUpdateLoggedUser({ payload: isSigningIn }: ReturnType<typeof updateLoggedUser>) {
  // Comes before the navigation so that the form opens with current data; if loading throws, no
  // screen is opened.
  yield* handleFetchLoggedUser();
  if (isSigningIn) yield* call(replaceToUpdateUser, { pushFromLogin: true });
  else yield* call(pushToSignUp);
}

/**
 * Shows the toast and returns the failure action in one function, because `guarded` takes a single
 * one for failures. `phonesFailed` follows the same pattern.
 */
function favoriteStoreFailed() {
  ToastrService.show('error:connection');
  return updateFavoriteStoreFailed();
}

function phonesFailed() {
  ToastrService.show('toastr:cellphone-update:failed');
  return updateAllPhonesFailed();
}

/**
 * Cancelling works per action type: a second request for the customer stops the first one but
 * leaves a running update of the favourite store alone.
 */
export function* userSaga() {
  yield* takeLatest(ACTION_FETCH_LOGGED_USER, guarded(handleFetchLoggedUser, fetchLoggedUserFailed));
  yield* takeLatest(ACTION_VALIDATE_USER_SERASA, guarded(handleValidateUserSerasa, fetchLoggedUserFailed));
  yield* takeLatest(ACTION_UPDATE_LOGGED_USER, guarded(handleUpdateLoggedUser));
  yield* takeLatest(ACTION_FETCH_CUSTOMER_INFO, guarded(handleFetchCustomerInfo, fetchCustomerInfoFailed));
  yield* takeLatest(ACTION_UPDATE_FAVORITE_STORE, guarded(handleUpdateFavoriteStore, favoriteStoreFailed));
  yield* takeLatest(ACTION_SET_USER_ACCESS, guarded(handleSetUserAccess, setUserAccessFailed));
  yield* takeLatest(UPDATE_ALL_PHONES, guarded(handleUpdateAllPhones, phonesFailed));
  yield* takeLatest(ACTION_CONNECT_SOCIAL_ACCOUNT, guarded(handleConnectSocialAccount));
  // `connectAccountOf` is called once, when this saga starts; the generator function it returns
  // then serves each action of that type.
  yield* takeLatest(ACTION_CONNECT_GOOGLE_ACCOUNT, guarded(connectAccountOf(GOOGLE)));
  yield* takeLatest(ACTION_CONNECT_FACEBOOK_ACCOUNT, guarded(connectAccountOf(FACEBOOK)));
  yield* takeLatest(ACTION_CONNECT_APPLE_ACCOUNT, guarded(connectAccountOf(APPLE)));
  yield* takeLatest(ACTION_REMOVE_SOCIAL_ACCOUNT, guarded(handleRemoveSocialAccount));
}
