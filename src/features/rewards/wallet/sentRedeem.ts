import { getCustomerId } from '@/core/http/token';
import { pendingOperations } from '@/platform/storage/pendingOperations';

/** A redeem without a result yet. */
export interface SentRedeem {
  /** In reais. */
  readonly value: number;
  /** Ids of the newest redeems before this one. */
  readonly known: readonly number[];
  /** Time of the request in milliseconds. */
  readonly sentAt: number;
}

const redeems = pendingOperations<SentRedeem>('cashback', getCustomerId);
const LATEST = 'latest';
const HOUR_MS = 60 * 60 * 1000;

/** Ignores an older redeem: the customer has seen it in the wallet, and its result isn't that of the next one. */
export async function restoreSentRedeem() {
  const redeem = (await redeems.restore()).get(LATEST);
  return redeem && Math.abs(Date.now() - redeem.sentAt) < HOUR_MS ? redeem : undefined;
}
export const saveSentRedeem = (redeem: SentRedeem) => redeems.save(LATEST, redeem);
export const removeSentRedeem = () => redeems.remove(LATEST);
