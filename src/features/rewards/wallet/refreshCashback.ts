/*
 * Loads the balance and a short preview of the movements, and stores them together with one
 * success action, or puts one failure action. The redeem saga spawns it after each redeem it has
 * handled.
 */
import { call, put } from 'typed-redux-saga';

import { ZOVCashbackOrderEnum as ORDER } from '@/core/enums/ZOVCashbackOrderEnum';
import { ZOVCashbackTransactionStatusEnum as STATUS } from '@/core/enums/ZOVCashbackTransactionStatusEnum';
import { SessionEnded } from '@/core/http/SessionEnded';
import { readNumber } from '@/utils/readNumber';

import { fetchCashbackResumeFailed, fetchCashbackResumeSuccess } from './actions';
import type { CashbackResume } from './cashback';
import { CashbackService } from './CashbackService';

const service = new CashbackService();

const SHOWN = 2;
const COMING = [STATUS.PENDING, STATUS.TO_EXPIRE].join(', ');
const SETTLED = [STATUS.CANCELLED, STATUS.FINISHED, STATUS.EXPIRED].join(', ');

async function readCashback(): Promise<CashbackResume> {
  // The three requests run side by side, and if one fails the whole refresh fails, so balance and
  // movements are never stored from different attempts.
  const [{ value }, coming, settled] = await Promise.all([
    service.getBalance(),
    service.getTransactions(1, COMING, SHOWN, ORDER.ASC),
    service.getTransactions(1, SETTLED, SHOWN, ORDER.DESC),
  ]);
  // Coming movements go first and settled ones fill the rest: one coming and two settled give one
  // of each. Each request asks for the full number, as the other list may be empty.
  return { balance: readNumber(value) || 0, transactions: [...coming, ...settled].slice(0, SHOWN) };
}

/** Fetches balance and latest movements. */
export function* refreshCashback() {
  try {
    yield* put(fetchCashbackResumeSuccess(yield* call(readCashback)));
  } catch (error) {
    // The end of the session is no loading failure, so it is passed on to the caller.
    if (error instanceof SessionEnded) throw error;
    yield* put(fetchCashbackResumeFailed());
  }
}
