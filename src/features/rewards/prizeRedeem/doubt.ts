import { StorageExpireService } from '@/core/storage/StorageExpireService';

/**
 * A redeem with an unknown outcome, which the back-end may still carry out. Persisted, since the app may be closed
 * before the outcome is known.
 */
export interface Doubt {
  readonly prizeId: string;
  /** Points before the redeem; null when they couldn't be read. */
  readonly points: number | null;
  /** Time of the request in milliseconds; 0 once the back-end can't be working on it any more. */
  readonly sentAt: number;
}

export const DOUBT = 'PRIZE_REDEEM_DOUBT';

/** Later the points have changed for other reasons, and no longer tell the outcome. */
const DOUBT_SECONDS = 60 * 60;

export const restoreDoubt = () => StorageExpireService.getItem<Doubt>(DOUBT).catch(() => null);
export const saveDoubt = (doubt: Doubt | undefined) =>
  (doubt ? StorageExpireService.setItem(DOUBT, doubt, DOUBT_SECONDS) : StorageExpireService.removeItem(DOUBT)).catch(
    () => {},
  );
