/*
 * Connects the wallet's actions to its requests and puts the results back as actions. The prize
 * loaders throw on an unusable answer, and the failure handler given to guarded supplies the
 * action for that case. For the three fetches a newer action replaces the running one, while a
 * running redeem is left to finish and further presses are dropped.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVWalletPrizeDetailMethodName } from '@/core/enums/ZOVWalletPrizeDetailMethodName';
import { ZOVWalletPrizeGroupsEnum } from '@/core/enums/ZOVWalletPrizeGroupsEnum';
import { requireList } from '@/core/http/requireValue';
import { WalletPrizeList } from '@/core/models/WalletPrizeList';
import { goBack, watchScreen } from '@/core/navigation/navigate';
import { guarded, cancelWhen } from '@/core/saga';
import { ACTION_REMOVE_LOGGED_USER } from '@/features/account/customer/actions';
import { withoutNulls } from '@/utils/withoutNulls';

import {
  ACTION_FETCH_CASHBACK_RESUME,
  ACTION_FETCH_PRIZE,
  ACTION_FETCH_VOUCHER_PRIZES,
  ACTION_REQUEST_VOUCHER_REDEEM,
  type fetchPrize,
  fetchPrizeFailed,
  fetchPrizeSuccess,
  fetchVoucherPrizesFailed,
  fetchVoucherPrizesSuccess,
  voucherRedeemFailed,
} from './actions';
import { handleRequestVoucherRedeem } from './redeemVoucher';
import { refreshCashback } from './refreshCashback';
import { WalletService } from './WalletService';

const service = new WalletService();

function* handleFetchVoucherPrizes() {
  const { data, errors } = yield* call([service, service.getWalletPrizes], ZOVWalletPrizeGroupsEnum.VOUCHERS.types);
  // A GraphQL answer can carry errors beside its data, so either sign of failure rejects the whole
  // list.
  if (errors?.length || !data) throw new Error('the wallet has no list of prizes');
  const prizes = requireList(data.walletList, 'prizes').map((record) => new WalletPrizeList(withoutNulls(record)));
  // b minus a puts the newest first. sort works in place, here on the array that map has just made
  // and not on the list of the answer.
  yield* put(fetchVoucherPrizesSuccess(prizes.sort((a, b) => Date.parse(b.date) - Date.parse(a.date))));
}

function* loadPrize({ redeemType, redeemId }: ReturnType<typeof fetchPrize>['payload']) {
  // redeemType is checked only here: the cast has no effect at run time, and an unknown type gives
  // undefined. The entry error is no prize type either, so both stop before a request.
  const name = ZOVWalletPrizeDetailMethodName[redeemType as keyof typeof ZOVWalletPrizeDetailMethodName];
  if (!name || name === ZOVWalletPrizeDetailMethodName.error) throw new Error('a prize of an unknown type');
  // Calling the method on service inside the arrow function keeps its this, which would be lost if
  // service[name] were handed to call by itself.
  const { data, errors } = yield* call(() => service[name](redeemId));
  if (errors?.length || !data?.prizeDetail) throw new Error('the prize has no detail');
  return data.prizeDetail;
}

/** Loads a prize's page. Once the customer has left it, the response neither navigates nor shows a message. */
function* handleFetchPrize({ payload }: ReturnType<typeof fetchPrize>) {
  // Taken before the request starts, so that it refers to the screen on which the load began.
  const isStillShown = watchScreen();
  function* load() {
    const prize = yield* loadPrize(payload);
    yield* put(isStillShown() ? fetchPrizeSuccess(prize) : fetchPrizeFailed());
  }
  function fail() {
    if (isStillShown()) {
      goBack();
      ToastrService.show('wallet:prize-list:unexpected-error', 4000);
    }
    return fetchPrizeFailed();
  }
  // guarded returns a generator function. It is built and run for each action, because load and
  // fail need the payload and the screen of this very run.
  yield* guarded(load, fail)();
}

export function* walletSaga() {
  yield* takeLatest(ACTION_FETCH_VOUCHER_PRIZES, guarded(handleFetchVoucherPrizes, fetchVoucherPrizesFailed));
  yield* takeLatest(ACTION_FETCH_PRIZE, handleFetchPrize);
  yield* takeLatest(ACTION_FETCH_CASHBACK_RESUME, guarded(refreshCashback));
  // One at a time: a second redeem would take the money twice. Cancelled on sign-out, so that the next customer can
  // redeem.
  yield* takeLeading(
    ACTION_REQUEST_VOUCHER_REDEEM,
    cancelWhen(guarded(handleRequestVoucherRedeem, voucherRedeemFailed), ACTION_REMOVE_LOGGED_USER),
  );
}
