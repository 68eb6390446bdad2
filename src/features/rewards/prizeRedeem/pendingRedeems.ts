import { StorageExpireService } from '@/core/storage/StorageExpireService';

/** A redeem with an unknown outcome. */
export interface PendingRedeem {
  /** Points before the redeem; null when they couldn't be read. */
  readonly points: number | null;
  /** Time of the request in milliseconds. */
  readonly sentAt: number;
  /** Whether the back-end may still be working on it. */
  readonly isOpen: boolean;
}

export const PENDING_REDEEMS = 'PRIZE_PENDING_REDEEMS';

const HOUR_MS = 60 * 60 * 1000;

/** By prize. Persisted, since the app may be closed before an outcome is known. */
async function restore(): Promise<Readonly<Record<string, PendingRedeem>>> {
  const redeems = await StorageExpireService.getItem<Record<string, PendingRedeem>>(PENDING_REDEEMS).catch(() => null);
  // Later the points have changed for other reasons, and no longer tell the outcome.
  const isCurrent = ({ sentAt }: PendingRedeem) => Math.abs(Date.now() - sentAt) < HOUR_MS;
  return Object.fromEntries(Object.entries(redeems ?? {}).filter(([, redeem]) => isCurrent(redeem)));
}

export const findPendingRedeem = async (prizeId: string) => (await restore())[prizeId];

export async function savePendingRedeem(prizeId: string, redeem: PendingRedeem) {
  await StorageExpireService.setItem(PENDING_REDEEMS, { ...(await restore()), [prizeId]: redeem }).catch(() => {});
}

export async function removePendingRedeem(prizeId: string) {
  const { [prizeId]: _, ...others } = await restore();
  await StorageExpireService.setItem(PENDING_REDEEMS, others).catch(() => {});
}
