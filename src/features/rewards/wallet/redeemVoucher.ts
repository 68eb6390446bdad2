import { call, put, type SagaGenerator, spawn } from 'typed-redux-saga';

import { ZOVCashbackOrderEnum as ORDER } from '@/core/enums/ZOVCashbackOrderEnum';
import { ZOVCashbackTransactionStatusEnum as STATUS } from '@/core/enums/ZOVCashbackTransactionStatusEnum';
import { ZOVCashbackTransactionTypeEnum as TYPE } from '@/core/enums/ZOVCashbackTransactionTypeEnum';
import { ZOVVoucherRedeemStepEnum as STEP } from '@/core/enums/ZOVVoucherRedeemStepEnum';
import { isFinallyRefused, mayStillRun } from '@/core/http/refusal';
import { SessionEnded } from '@/core/http/SessionEnded';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { withWindowLock } from '@/platform/storage/otherWindows';
import { isRecentlySent } from '@/platform/storage/pendingOperations';
import { delay } from '@/utils/delay';
import { readNumber } from '@/utils/readNumber';

import {
  fetchVoucherPrizes,
  type requestVoucherRedeem,
  updateVoucherRedeemStep,
  voucherRedeemFailed,
  voucherRedeemSuccess,
} from './actions';
import type { CashbackTransaction, RedeemedVoucher } from './cashback';
import { CashbackService } from './CashbackService';
import { refreshCashback } from './refreshCashback';
import { selectRedeemTimeout } from './selectors';
import { removeSentRedeem, saveSentRedeem, restoreSentRedeem, type SentRedeem } from './sentRedeem';

const service = new CashbackService();

const MADE = [STATUS.PENDING, STATUS.CANCELLED, STATUS.FINISHED].join(', ');

/** Returns the newest redeems; undefined when the request fails. */
async function fetchRedeems() {
  try {
    const movements = await service.getTransactions(1, MADE, undefined, ORDER.DESC);
    return movements.filter(({ type }) => type === TYPE.DEBIT);
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    return undefined;
  }
}

const PAUSE_MS = 1000;
/** Pause before each lookup of a redeem whose response was lost. */
const LOOKUP_PAUSE_MS = 2000;

/** Polls until the voucher is made or refused; PENDING when that takes too long. */
async function pollRedeem(redeemId: string | number, deadline: number) {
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

function* completeRedeem(voucher: RedeemedVoucher, status?: STATUS) {
  const isMade = status === STATUS.FINISHED;
  yield* put(voucherRedeemSuccess(voucher));
  yield* put(updateVoucherRedeemStep(isMade ? STEP.VOUCHER_REDEEM_SUCCESS : STEP.VOUCHER_REDEEM_PENDING));
  if (isMade) yield* put(fetchVoucherPrizes());
}

function* showRedeemFailed() {
  yield* put(voucherRedeemFailed());
  yield* put(updateVoucherRedeemStep(STEP.VOUCHER_REDEEM_FAILED));
}

const amountOf = (redeem: CashbackTransaction) => Math.abs(Number(redeem.value));

/**
 * Whether a redeem may be the one of this amount, which the back-end may have rounded. Another phone may have redeemed
 * another amount meanwhile.
 */
function isAbout(value: number, redeem: CashbackTransaction) {
  const amount = amountOf(redeem);
  return !amount || Math.abs(amount - value) < 1;
}

/**
 * Looks for a redeem whose response was lost in the movements, since the balance may also change for other reasons.
 * Until it is found or can't come any more, the customer sees no outcome and can't send a second redeem. After a server
 * error one lookup is enough to say that it failed, but the next redeem looks again. Returns whether the money was taken.
 */
function* showRedeemResult({ value, known, sentAt }: SentRedeem, hasFailed = false) {
  let isOver = false;
  let redeem: CashbackTransaction | undefined;
  while (!redeem && !isOver) {
    // A redeem may appear in the movements a moment after it was made.
    yield* call(delay, LOOKUP_PAUSE_MS);
    const hasEnded = hasFailed || !isRecentlySent(sentAt);
    const redeems = yield* call(fetchRedeems);
    redeem = redeems?.find((one) => !known.includes(one.id) && isAbout(value, one));
    isOver = !!redeems && hasEnded;
  }
  if (redeem || !isRecentlySent(sentAt)) yield* call(removeSentRedeem);
  if (redeem?.status === STATUS.CANCELLED) yield* showRedeemFailed();
  else if (redeem) yield* completeRedeem({ value: amountOf(redeem) || value }, redeem.status);
  return !!redeem;
}

/**
 * Saves the redeem before it is sent. Returns the last one instead if that has no outcome yet, as after a restart or
 * when another window has sent it; undefined when the list of redeems fails, without which a redeem whose response gets
 * lost couldn't be found again.
 */
const prepareRedeem = (value: number) =>
  withWindowLock('cashback', async () => {
    // Read before the request, during which another window may finish its redeem, and after it, since what that window
    // has stored may show up here with a delay.
    let last = await restoreSentRedeem();
    const redeems = last ? undefined : await fetchRedeems();
    last ??= await restoreSentRedeem();
    if (last) return { last };
    if (!redeems) return undefined;
    const sent = { value, known: redeems.map(({ id }) => id), sentAt: Date.now() };
    await saveSentRedeem(sent);
    return { sent };
  });

/** Sends the redeem. Returns its id; undefined when its outcome was already shown. */
function* send(sent: SentRedeem) {
  try {
    const { redeemId } = yield* call([service, service.requestVoucherRedeem], sent.value);
    if (redeemId === undefined) throw new Error('the answer holds no redeem');
    return redeemId;
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    if (isFinallyRefused(error)) yield* call(removeSentRedeem);
    else if (yield* showRedeemResult(sent, !mayStillRun(error))) return undefined;
    yield* showRedeemFailed();
    return undefined;
  }
}

/** Turns cashback into a shopping voucher. */
function* redeem(value: number): SagaGenerator<void> {
  const timeoutMs = yield* select(selectRedeemTimeout);
  const prepared = yield* call(prepareRedeem, value);
  if (!prepared) {
    yield* showRedeemFailed();
    return;
  }
  const { last, sent } = prepared;
  if (last) {
    if (!(yield* showRedeemResult(last))) yield* redeem(value);
    return;
  }
  const redeemId = yield* send(sent);
  if (redeemId === undefined) return;
  const { redeemStatus, value: confirmed } = yield* call(pollRedeem, redeemId, Date.now() + timeoutMs);
  yield* call(removeSentRedeem);
  if (redeemStatus === STATUS.CANCELLED) yield* showRedeemFailed();
  else if (redeemStatus === STATUS.FINISHED) {
    yield* completeRedeem({ id: redeemId, value: readNumber(confirmed) || value }, redeemStatus);
  } else yield* completeRedeem({ value });
}

export function* handleRequestVoucherRedeem({ payload: { value } }: ReturnType<typeof requestVoucherRedeem>) {
  yield* redeem(value);
  // Spawned, so that the next redeem need not wait for the new balance.
  yield* spawn(guarded(refreshCashback));
}
