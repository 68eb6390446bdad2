import { StorageExpireService } from '@/core/storage/StorageExpireService';

/**
 * A redeem of which nobody knows that it was carried out; the back-end may still do so. It is kept on the device: the app
 * may be closed before it hears of the end.
 */
export interface Doubt {
  readonly prizeId: string;
  /** Those before it; null when they couldn't be read. */
  readonly points: number | null;
  /** 0 once the back-end must be done with it. */
  readonly sentAt: number;
}

export const DOUBT = 'PRIZE_REDEEM_DOUBT';

/** Later nobody remembers that redeem, and the points have changed otherwise. */
const DOUBT_SECONDS = 60 * 60;

export const restoreDoubt = () => StorageExpireService.getItem<Doubt>(DOUBT).catch(() => null);
export const saveDoubt = (doubt: Doubt | undefined) =>
  (doubt ? StorageExpireService.setItem(DOUBT, doubt, DOUBT_SECONDS) : StorageExpireService.removeItem(DOUBT)).catch(
    () => {},
  );
