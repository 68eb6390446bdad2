import { StorageExpireService } from '@/core/storage/StorageExpireService';

/** A redeem of which nobody has heard yet: also after the app was closed another one might take the money twice. */
export interface SentRedeem {
  /** In reais. */
  readonly value: number;
  /** The newest redeems from before it. */
  readonly known: readonly number[];
  /** 0 once the back-end must be done with it. */
  readonly sentAt: number;
}

export const SENT_REDEEM = 'WALLET_SENT_REDEEM';

/** Later the customer has seen it in the wallet: its result must not be told as that of the next one. */
const HOUR_SECONDS = 60 * 60;

export const restoreSentRedeem = () => StorageExpireService.getItem<SentRedeem>(SENT_REDEEM).catch(() => null);
export const saveSentRedeem = (redeem: SentRedeem) =>
  StorageExpireService.setItem(SENT_REDEEM, redeem, HOUR_SECONDS).catch(() => {});
export const removeSentRedeem = () => StorageExpireService.removeItem(SENT_REDEEM).catch(() => {});
