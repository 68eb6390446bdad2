import { call, put, type SagaGenerator, spawn, take } from 'typed-redux-saga';

import { ZOVCashbackTransactionStatusEnum as STATUS } from '@/core/enums/ZOVCashbackTransactionStatusEnum';
import { ZOVVoucherRedeemStepEnum as STEP } from '@/core/enums/ZOVVoucherRedeemStepEnum';
import { isRefused } from '@/core/http/refusal';
import { SessionEnded } from '@/core/http/SessionEnded';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { delay } from '@/utils/delay';

import { type Found, lookUp } from '../prize/lookUp';
import {
  ACTION_FETCH_CASHBACK_RESUME_SUCCESS,
  fetchVoucherPrizes,
  type requestVoucherRedeem,
  updateVoucherRedeemStep,
  voucherRedeemFailed,
  voucherRedeemSuccess,
} from './actions';
import type { RedeemedVoucher } from './cashback';
import { CashbackService } from './CashbackService';
import { refreshCashback } from './refreshCashback';
import { selectRedeemTimeout } from './selectors';

const service = new CashbackService();

/** Fresh: another phone may have spent some of what this one shows. */
async function readBalance() {
  try {
    return (await service.getBalance()).value;
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    return undefined;
  }
}

/** Undefined when nobody knows what became of the request; false when it was refused. */
async function send(value: number) {
  try {
    return (await service.requestVoucherRedeem(value)).redeemId;
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    return isRefused(error) ? false : undefined;
  }
}

const PAUSE_MS = 1000;

/** Asks until the voucher is made or refused; PENDING when that takes too long. */
async function settle(redeemId: string | number, deadline: number) {
  while (Date.now() < deadline) {
    const answer = await service.verifyVoucherRedeem(redeemId).catch((error: unknown) => {
      if (error instanceof SessionEnded) throw error;
      return undefined;
    });
    if (answer && answer.redeemStatus !== STATUS.PENDING) return answer;
    await delay(PAUSE_MS);
  }
  return { redeemStatus: STATUS.PENDING, value: 0 };
}

function* succeed(voucher: RedeemedVoucher, step: STEP) {
  yield* put(voucherRedeemSuccess(voucher));
  yield* put(updateVoucherRedeemStep(step));
}

function* fail() {
  yield* put(voucherRedeemFailed());
  yield* put(updateVoucherRedeemStep(STEP.VOUCHER_REDEEM_FAILED));
}

/** The redeem is over: the next one need not wait until the wallet shows the new balance. */
function* refreshBeside() {
  yield* spawn(guarded(refreshCashback));
}

/**
 * After a lost answer the balance tells whether the money was taken. As long as it can't be read, the customer hears
 * neither, and can't send a second redeem.
 */
function* judgeByBalance(value: number, before: number) {
  function* hasFallen(): SagaGenerator<Found> {
    const balance = yield* refreshCashback();
    return balance === undefined ? undefined : balance < before;
  }
  let isTaken = yield* lookUp(hasFallen);
  while (isTaken === undefined) {
    yield* take(ACTION_FETCH_CASHBACK_RESUME_SUCCESS);
    isTaken = yield* lookUp(hasFallen);
  }
  if (isTaken) yield* succeed({ value }, STEP.VOUCHER_REDEEM_PENDING);
  else yield* fail();
}

/** Turns cashback into a shopping voucher. */
export function* handleRequestVoucherRedeem({ payload: { value } }: ReturnType<typeof requestVoucherRedeem>) {
  const timeoutMs = yield* select(selectRedeemTimeout);
  const before = yield* call(readBalance);
  if (before === undefined) {
    // Nothing was sent.
    yield* fail();
    yield* refreshBeside();
    return;
  }
  const redeemId = yield* call(send, value);
  if (redeemId === undefined) {
    yield* judgeByBalance(value, before);
    return;
  }
  if (redeemId === false) yield* fail();
  else {
    const { redeemStatus, value: confirmed } = yield* call(settle, redeemId, Date.now() + timeoutMs);
    if (redeemStatus === STATUS.FINISHED) {
      yield* succeed({ id: redeemId, value: confirmed }, STEP.VOUCHER_REDEEM_SUCCESS);
      yield* put(fetchVoucherPrizes());
    } else if (redeemStatus === STATUS.CANCELLED) yield* fail();
    else yield* succeed({ value }, STEP.VOUCHER_REDEEM_PENDING);
  }
  yield* refreshBeside();
}
