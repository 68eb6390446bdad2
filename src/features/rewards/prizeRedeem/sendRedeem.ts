import { call, type SagaGenerator } from 'typed-redux-saga';

import { ZOVPrizeRedeemTypeEnum } from '@/core/enums/ZOVPrizeRedeemTypeEnum';
import { ZOVPrizeTypeEnum } from '@/core/enums/ZOVPrizeTypeEnum';
import { isFinallyRefused, mayStillRun, refusalOf } from '@/core/http/refusal';
import { SessionEnded } from '@/core/http/SessionEnded';
import { isRecentlySent } from '@/platform/storage/pendingOperations';

import { pointsOf } from '../prize/pointsOf';
import { type LookupResult, pollUntilFound } from '../prize/pollUntilFound';
import { PrizeServiceGraphql } from '../prize/PrizeServiceGraphql';
import { readBalance } from '../prize/readBalance';
import { type PrizeDetail, WalletService } from '../wallet/WalletService';
import { findPendingRedeem, pendingRedeems } from './pendingRedeems';

const service = new PrizeServiceGraphql();
const wallet = new WalletService();

/** Number of prizes redeemed, and why the others weren't. */
export interface Redeemed {
  readonly done: number;
  /** Text key or finished text. */
  readonly reason?: string;
  /** Whether the outcome of the last request is unknown. */
  readonly isUnknown?: boolean;
}

const unknown = { reason: 'confirm-coins-retrieve:unknown', isUnknown: true };

interface Answer {
  /** Message of a refusal. */
  readonly reason?: string;
  /** Whether the response was lost; the request may have been carried out. */
  readonly isLost?: boolean;
  /** Whether the request may still be running. */
  readonly isOpen?: boolean;
  /** Whether an error came instead of a response. The request has probably failed, but may be carried out late. */
  readonly hasFailed?: boolean;
}

async function send(prizeId: string): Promise<Answer> {
  try {
    const { data, errors } = await service.activateBonus(prizeId);
    const reason = errors?.[0]?.customMessage;
    if (reason) return { reason };
    return { isLost: !data?.activateBonus?.id || !!errors?.length };
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    if (isFinallyRefused(error)) return { reason: refusalOf(error).message || 'unexpected:error' };
    return { isLost: true, isOpen: mayStillRun(error), hasFailed: true };
  }
}

/** Whether a bonus was used, which is possible once; undefined when the lookup failed. */
async function isBonusUsed(prizeId: string): Promise<LookupResult> {
  try {
    const { data, errors } = await wallet.getWalletPrizeDetailBonus(prizeId);
    return data?.prizeDetail && !errors?.length ? !data.prizeDetail.isRedeemable : undefined;
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    return undefined;
  }
}

function* readPoints() {
  return pointsOf((yield* readBalance()).balance);
}

/** Whether the points dropped by exactly the price. Undefined after any other change, such as a purchase. */
function isPaid(before: number | null, now: number | null, price: number): LookupResult {
  if (before === null || now === null || price <= 0) return undefined;
  return now === before - price || (now === before ? false : undefined);
}

function* hasPaid(before: number | null, price: number): SagaGenerator<LookupResult> {
  return isPaid(before, yield* readPoints(), price);
}

/** Redeems the prize `quantity` times, one after the other, and stops at the first failure. */
export function* sendRedeem(prize: PrizeDetail, quantity: number): SagaGenerator<Redeemed> {
  const { prizeId, type, currency, value } = prize;
  if (!prizeId) throw new Error('no prize to redeem');
  const isBonus = type === ZOVPrizeTypeEnum.BONUS;
  const price = currency === ZOVPrizeRedeemTypeEnum.COINS ? Number(value) : 0;
  // Reads the current points: another phone may have spent some of those shown here.
  const points = isBonus ? null : yield* readPoints();

  // If the last redeem was carried out late, or still may be, another one would pay twice.
  const last = yield* call(findPendingRedeem, prizeId);
  if (last) {
    const isOpen = last.isOpen && isRecentlySent(last.sentAt) && !isPaid(last.points, points, price);
    if (!isOpen) yield* call(pendingRedeems.remove, prizeId);
    if (isOpen || points !== last.points) return { done: 0, ...unknown };
  }

  for (let done = 0; done < quantity; done++) {
    const before = points === null ? null : points - done * price;
    const sent = { points: before, sentAt: Date.now(), isOpen: true };
    if (!isBonus) yield* call(pendingRedeems.save, prizeId, sent);
    const { reason, isLost, isOpen, hasFailed = false } = yield* call(send, prizeId);
    const isDone = isLost
      ? yield* pollUntilFound(() => (isBonus ? call(isBonusUsed, prizeId) : hasPaid(before, price)))
      : !reason;
    if (isDone === undefined || (!isDone && isOpen && !isBonus)) return { done, ...unknown };
    if (isDone || reason) yield* call(pendingRedeems.remove, prizeId);
    // A failed redeem may still be carried out late.
    else if (!isBonus) yield* call(pendingRedeems.save, prizeId, { ...sent, isOpen: hasFailed });
    if (!isDone) return { done, reason: reason ?? 'unexpected:error' };
  }
  return { done: quantity };
}
