import { call, type SagaGenerator } from 'typed-redux-saga';

import { ZOVPrizeRedeemTypeEnum } from '@/core/enums/ZOVPrizeRedeemTypeEnum';
import { ZOVPrizeTypeEnum } from '@/core/enums/ZOVPrizeTypeEnum';
import { isRefused, refusalOf } from '@/core/http/refusal';
import { SessionEnded } from '@/core/http/SessionEnded';
import { select } from '@/core/state';

import { type Found, lookUp } from '../prize/lookUp';
import { pointsOf } from '../prize/pointsOf';
import { PrizeServiceGraphql } from '../prize/PrizeServiceGraphql';
import { readBalance } from '../prize/readBalance';
import { type PrizeDetail, WalletService } from '../wallet/WalletService';
import type { Doubt } from './actions';
import { selectDoubt } from './selectors';

const service = new PrizeServiceGraphql();
const wallet = new WalletService();

/** How many prizes were redeemed, and why the others weren't. */
export interface Redeemed {
  readonly done: number;
  /** Text key or finished text. */
  readonly reason?: string;
  /** Nobody knows what became of the last request. */
  readonly isUnknown?: boolean;
  readonly doubt?: Doubt | undefined;
}

const unknown = { reason: 'confirm-coins-retrieve:unknown', isUnknown: true };

/** Undefined when nobody knows what became of the request: it may have been carried out. */
async function send(prizeId: string) {
  try {
    const { data, errors } = await service.activateBonus(prizeId);
    const reason = errors?.[0]?.customMessage;
    if (reason) return { reason };
    return data?.activateBonus?.id && !errors?.length ? {} : undefined;
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    return isRefused(error) ? { reason: refusalOf(error).message ?? 'unexpected:error' } : undefined;
  }
}

/** A bonus can be used once. */
async function isBonusUsed(prizeId: string): Promise<Found> {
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

/** Any other change of the points, such as a purchase, leaves open what became of the redeem. */
function* hasPaid(before: number | null, price: number): SagaGenerator<Found> {
  const now = yield* readPoints();
  if (before === null || now === null || price <= 0) return undefined;
  return now === before - price || (now === before ? false : undefined);
}

/** Redeems the prize so many times, one after the other, and stops at the first that fails. */
export function* sendRedeem(prize: PrizeDetail, quantity: number): SagaGenerator<Redeemed> {
  const { prizeId, type, currency, value } = prize;
  if (!prizeId) throw new Error('no prize to redeem');
  const isBonus = type === ZOVPrizeTypeEnum.BONUS;
  const price = currency === ZOVPrizeRedeemTypeEnum.COINS ? Number(value) : 0;
  // Fresh: another phone may have spent some of the points that this one shows.
  const points = isBonus ? null : yield* readPoints();

  // The last try seemed to have failed. If it was carried out late, another one would pay twice.
  const doubt = yield* select(selectDoubt);
  if (doubt?.prizeId === prizeId && doubt.points !== points) return { done: 0, ...unknown };

  for (let done = 0; done < quantity; done++) {
    const answer = yield* call(send, prizeId);
    if (answer?.reason) return { done, reason: answer.reason };
    if (answer) continue;
    const before = points === null ? null : points - done * price;
    const isDone = yield* lookUp(() => (isBonus ? call(isBonusUsed, prizeId) : hasPaid(before, price)));
    if (isDone === undefined) return { done, ...unknown };
    if (!isDone) {
      return { done, reason: 'unexpected:error', doubt: before === null ? undefined : { prizeId, points: before } };
    }
  }
  return { done: quantity };
}
