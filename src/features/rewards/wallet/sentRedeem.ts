import { StorageService } from '@/core/storage/StorageService';

/** A redeem of which nobody has heard yet: also after the app was closed another one might take the money twice. */
export interface SentRedeem {
  /** In reais. */
  readonly value: number;
  /** The newest redeems from before it. */
  readonly known: readonly number[];
  /** By then the back-end must be done with it. */
  readonly endsAt: number;
}

export const SENT_REDEEM = 'WALLET_SENT_REDEEM';

export const restoreSentRedeem = () => StorageService.getObject<SentRedeem>(SENT_REDEEM).catch(() => undefined);
export const saveSentRedeem = (redeem: SentRedeem) => StorageService.setObject(SENT_REDEEM, redeem).catch(() => {});
export const removeSentRedeem = () => StorageService.remove(SENT_REDEEM).catch(() => {});
