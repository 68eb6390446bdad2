import { getCustomerId } from '@/core/http/token';
import { pendingOperations } from '@/platform/storage/pendingOperations';

/** A redeem with an unknown outcome. */
interface PendingRedeem {
  /** Points before the redeem; null when they couldn't be read. */
  readonly points: number | null;
  /** Time of the request in milliseconds. */
  readonly sentAt: number;
  /** Whether the back-end may still be working on it. */
  readonly isOpen: boolean;
}

/** By prize. */
export const pendingRedeems = pendingOperations<PendingRedeem>('prize', getCustomerId);

const HOUR_MS = 60 * 60 * 1000;

/** Ignores older redeems: the points have changed for other reasons since, and no longer tell the outcome. */
export async function findPendingRedeem(prizeId: string) {
  const redeem = (await pendingRedeems.restore()).get(prizeId);
  return redeem && Math.abs(Date.now() - redeem.sentAt) < HOUR_MS ? redeem : undefined;
}
