/*
 * Runs the customer's sign-in at the bank: opening the bank's page, redeeming the code that comes
 * back, and asking whether a session exists. A mark in expiring storage ties the first two
 * together, as it is written before the app is left and used up when a code arrives. An accepted
 * code also stops a session check that is still waiting, then loads the card and leads home.
 */
import { call, put, race, take, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { hasNoResponse } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { isOutsideAddress } from '@/core/navigation/addresses';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { guarded } from '@/core/saga';
import { StorageExpireService } from '@/core/storage/StorageExpireService';
import { openExternally } from '@/platform/linking/openExternally';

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

const showTryLater = () => ToastrService.show('term-screen:error:try-again-later');

/** Persisted, since the bank's link may restart the app. */
const markBankSignIn = () => StorageExpireService.setItem(NUR_BANK_SIGN_IN, true, HALF_HOUR_SECONDS);

/** Whether the customer went to the bank from this app: a link made by somebody else must not link their account. */
async function consumeBankSignIn() {
  const hasMark = await StorageExpireService.getItem<boolean>(NUR_BANK_SIGN_IN);
  // Removing the mark makes it good for one code: the same link followed again finds none.
  await StorageExpireService.removeItem(NUR_BANK_SIGN_IN);
  return !!hasMark;
}

/** Resolves to whether the back-end accepted the bank's code. After a lost response, the session tells. */
async function linkAccount(code: string) {
  try {
    return await service.setTokenLogin({ code });
  } catch (error) {
    // An error that came with a response is a real refusal and goes on to the caller.
    if (!hasNoResponse(error)) throw error;
    // The strict comparison counts just a clear "false" as a session, not a missing answer.
    return (await service.checkIsFirstLogin()) === false;
  }
}

function* handleFetchUriLogin() {
  const uri = requireValue(yield* call([service, service.getUriToAuthentication]), 'uri');
  // Must come before opening the page, since the app may be gone right after.
  yield* call(markBankSignIn);
  const isOpen = isOutsideAddress(uri) && (yield* call(openExternally, uri));
  if (!isOpen) throw new Error("the bank's page can't be opened");
  yield* put(fetchUriToLoginSuccess(uri));
}

function* handleSetTokenLogin({ payload: { detailUrl, queryObject } }: ReturnType<typeof setTokenLogin>) {
  const code = detailUrl || queryObject?.code;
  // The order matters: a link without a code leaves the mark in place, while a code uses it up
  // even if the bank then refuses, so the next try starts at the bank again.
  const isAccepted = !!code && (yield* call(consumeBankSignIn)) && (yield* call(linkAccount, code));
  if (!isAccepted) {
    showTryLater();
    yield* put(setTokenLoginFailure());
    return;
  }
  // Comes first, as it ends the race in handleCheckIsFirstLogin.
  yield* put(setTokenLoginSuccess(true));
  yield* put(fetchCardData());
  yield* call(() => replaceToHome());
}

function* handleCheckIsFirstLogin() {
  const { isFirstLogin, accepted } = yield* race({
    isFirstLogin: call(async () => ({ answer: await service.checkIsFirstLogin() })),
    // Drops a response that was requested before the bank's code was accepted.
    accepted: take(SET_TOKEN_LOGIN_SUCCESS),
  });
  // Nothing is put after an acceptance, whose own action has already ended the loading state.
  if (!accepted) yield* put(checkIsFirstLoginSuccess(isFirstLogin?.answer));
}

/**
 * The toast appears when the failure action is created, not when the sagas are set up.
 */
const failedWithToast =
  <A>(failed: () => A) =>
  () => {
    showTryLater();
    return failed();
  };

/**
 * A failed session check shows no toast, unlike the two steps that the customer starts.
 */
export function* loginSaga() {
  yield* takeLatest(FETCH_URI_LOGIN, guarded(handleFetchUriLogin, failedWithToast(fetchUriToLoginFailure)));
  yield* takeLatest(SET_TOKEN_LOGIN, guarded(handleSetTokenLogin, failedWithToast(setTokenLoginFailure)));
  yield* takeLatest(CHECK_IS_FIRST_LOGIN, guarded(handleCheckIsFirstLogin, checkIsFirstLoginFailure));
}
