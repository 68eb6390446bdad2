import { StorageExpireService } from '@/core/storage/StorageExpireService';

/** A redeem without a response yet. Persisted, since after a restart another one might take the money twice. */
export interface SentRedeem {
  /** In reais. */
  readonly value: number;
  /** Ids of the newest redeems before this one. */
  readonly known: readonly number[];
  /** Time of the request in milliseconds; 0 once the back-end can't be working on it any more. */
  readonly sentAt: number;
}

export const SENT_REDEEM = 'WALLET_SENT_REDEEM';

/** Later the customer has seen it in the wallet, and its result must not be taken for that of the next redeem. */
const HOUR_SECONDS = 60 * 60;

export const restoreSentRedeem = () => StorageExpireService.getItem<SentRedeem>(SENT_REDEEM).catch(() => null);
export const saveSentRedeem = (redeem: SentRedeem) =>
  StorageExpireService.setItem(SENT_REDEEM, redeem, HOUR_SECONDS).catch(() => {});
export const removeSentRedeem = () => StorageExpireService.removeItem(SENT_REDEEM).catch(() => {});
