import { call, put, race, take, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/components/popups/ToastrService';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { demand } from '@/core/http/demand';
import { isUnanswered } from '@/core/http/refusal';
import { isOutsideAddress } from '@/core/navigation/addresses';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { guarded } from '@/core/saga';
import { StorageExpireService } from '@/core/storage/StorageExpireService';
import { leaveFor } from '@/platform/linking/leaveFor';

import {
  CHECK_IS_FIRST_LOGIN,
  checkIsFirstLoginFailure,
  checkIsFirstLoginSuccess,
  FETCH_URI_LOGIN,
  fetchCardData,
  fetchUriToLoginFailure,
  fetchUriToLoginSuccess,
  SET_TOKEN_LOGIN,
  SET_TOKEN_LOGIN_SUCCESS,
  type setTokenLogin,
  setTokenLoginFailure,
  setTokenLoginSuccess,
} from './actions';
import { NurOpenBankingService } from './NurOpenBankingService';

const HALF_HOUR_SECONDS = 30 * 60;
const { NUR_BANK_SIGN_IN } = ZOVStorageEnum;

const service = new NurOpenBankingService();

const sayTryLater = () => ToastrService.show('term-screen:error:try-again-later');

/** Noted on the device: the bank's link may start the app anew. */
const noteSignIn = () => StorageExpireService.setItem(NUR_BANK_SIGN_IN, true, HALF_HOUR_SECONDS);

/** Whether the customer has gone to the bank from here. A link that somebody else made must not link their account. */
async function takeSignIn() {
  const isNoted = await StorageExpireService.getItem<boolean>(NUR_BANK_SIGN_IN);
  await StorageExpireService.removeItem(NUR_BANK_SIGN_IN);
  return !!isNoted;
}

/** Whether the bank's code counts. When its answer gets lost, the session tells. */
async function linkAccount(code: string) {
  try {
    return await service.setTokenLogin({ code });
  } catch (error) {
    if (!isUnanswered(error)) throw error;
    return (await service.checkIsFirstLogin()) === false;
  }
}

function* handleFetchUriLogin() {
  const uri = demand(yield* call([service, service.getUriToAuthentication]), 'uri');
  yield* call(noteSignIn);
  const isOpen = isOutsideAddress(uri) && (yield* call(leaveFor, uri));
  if (!isOpen) throw new Error("the bank's page can't be opened");
  yield* put(fetchUriToLoginSuccess(uri));
}

function* handleSetTokenLogin({ payload: { detailUrl, queryObject } }: ReturnType<typeof setTokenLogin>) {
  const code = detailUrl || queryObject?.code;
  const isAccepted = !!code && (yield* call(takeSignIn)) && (yield* call(linkAccount, code));
  if (!isAccepted) {
    sayTryLater();
    yield* put(setTokenLoginFailure());
    return;
  }
  yield* put(setTokenLoginSuccess(true));
  yield* put(fetchCardData());
  yield* call(() => replaceToHome());
}

function* handleCheckIsFirstLogin() {
  const { isFirstLogin, accepted } = yield* race({
    isFirstLogin: call(async () => ({ answer: await service.checkIsFirstLogin() })),
    // What was asked before the bank's code was accepted is no longer true.
    accepted: take(SET_TOKEN_LOGIN_SUCCESS),
  });
  if (!accepted) yield* put(checkIsFirstLoginSuccess(isFirstLogin?.answer));
}

const failedWithToast =
  <A>(failed: () => A) =>
  () => {
    sayTryLater();
    return failed();
  };

export function* loginSaga() {
  yield* takeLatest(FETCH_URI_LOGIN, guarded(handleFetchUriLogin, failedWithToast(fetchUriToLoginFailure)));
  yield* takeLatest(SET_TOKEN_LOGIN, guarded(handleSetTokenLogin, failedWithToast(setTokenLoginFailure)));
  yield* takeLatest(CHECK_IS_FIRST_LOGIN, guarded(handleCheckIsFirstLogin, checkIsFirstLoginFailure));
}
