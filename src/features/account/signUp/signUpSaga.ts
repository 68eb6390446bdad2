/*
 * Connects the sign-up's actions to the handlers that do the work and handles two ways into the
 * flow itself. Both of those end at the same navigation call, one after storing an invitation code
 * and the other after replacing the current screen with the login. The root saga only starts
 * watchers, so it finishes at once while they keep listening. Which watcher an action gets decides
 * what a repeated tap does: restart the work or be ignored.
 */
import { call, delay, put, takeLatest, takeLeading } from 'typed-redux-saga';

import { ZOVSignUpDeepLinkParamsEnum } from '@/core/enums/ZOVSignUpDeepLinkParamsEnum';
import { DEEP_LINK_SIGN_UP, type deepLinkSignUp } from '@/core/links/actions';
import { pushToValidationSerasa, replaceToLogin } from '@/core/navigation/loginStack';
import { guarded } from '@/core/saga';

import {
  ACTION_ACCEPT_PRIVACY_POLICY,
  ACTION_BASIC_INFO_VALIDATION,
  ACTION_FETCH_ADDRESS,
  ACTION_GET_NEW_CELLPHONE_VALIDATE_TOKEN,
  ACTION_GO_TO_SIGN_UP,
  ACTION_SAVE_USER_ATTEMPT,
  ACTION_SAVE_USER_SERASA,
  ACTION_VALIDATE_CELLPHONE_TOKEN,
  setMgmCode,
} from './actions';
import { handleFetchAddress } from './addressSaga';
import { handleGetNewCellphoneValidateToken, handleValidateCellphoneToken } from './cellphoneSaga';
import { handleBasicInfoValidation } from './identitySaga';
import { handleSaveUserSerasa } from './registerSaga';
import { handleAcceptPrivacyPolicy, handleSaveUserAttempt } from './saveSaga';

/** Waits until the login area is shown. */
const LOGIN_SHOWN_MS = 300;

/** Opens the sign-up with the friend's code that an invitation link contains. */
function* handleDeepLinkSignUp({ payload: { detailUrl = '' } }: ReturnType<typeof deepLinkSignUp>) {
  // A `detailUrl` of "kind/ABC/x" gives the code "ABC" and drops the rest; without a slash the
  // code is an empty string.
  const [kind, code = ''] = detailUrl.split('/');
  if (kind !== ZOVSignUpDeepLinkParamsEnum.MGM) return;
  // The code goes into the store before the screen opens, because `usePrefilledSignUp` reads it
  // just once, when it mounts.
  yield* put(setMgmCode(code));
  yield* call(pushToValidationSerasa);
}

function* handleGoToSignUp() {
  yield* call(replaceToLogin);
  // Pushing at once would race with the replacement of the stack, so the login gets its time
  // first.
  yield* delay(LOGIN_SHOWN_MS);
  yield* call(pushToValidationSerasa);
}

export function* signUpSaga() {
  yield* takeLatest(ACTION_BASIC_INFO_VALIDATION, guarded(handleBasicInfoValidation));
  yield* takeLatest(ACTION_SAVE_USER_SERASA, guarded(handleSaveUserSerasa));
  // One at a time, since a save that was sent can't be taken back.
  yield* takeLeading(ACTION_SAVE_USER_ATTEMPT, guarded(handleSaveUserAttempt));
  yield* takeLeading(ACTION_ACCEPT_PRIVACY_POLICY, guarded(handleAcceptPrivacyPolicy));
  yield* takeLatest(ACTION_FETCH_ADDRESS, guarded(handleFetchAddress));
  yield* takeLatest(ACTION_GET_NEW_CELLPHONE_VALIDATE_TOKEN, guarded(handleGetNewCellphoneValidateToken));
  yield* takeLatest(ACTION_VALIDATE_CELLPHONE_TOKEN, guarded(handleValidateCellphoneToken));
  yield* takeLatest(DEEP_LINK_SIGN_UP, guarded(handleDeepLinkSignUp));
  // A second request within the wait cancels the first, so the screen is pushed once.
  yield* takeLatest(ACTION_GO_TO_SIGN_UP, guarded(handleGoToSignUp));
}
