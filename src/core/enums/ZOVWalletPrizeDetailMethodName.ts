import type { ZOVPrizeTypeEnum } from './ZOVPrizeTypeEnum';

/** Method of the wallet's service that loads a prize, by the prize's type. */
export const ZOVWalletPrizeDetailMethodName = {
  product: 'getWalletPrizeDetailProduct',
  voucher: 'getWalletPrizeDetailVoucher',
  service: 'getWalletPrizeDetailPartner',
  bonus: 'getWalletPrizeDetailBonus',
  mgm: 'getWalletPrizeDetailMGM',
  /** This method doesn't exist, so loading fails. */
  error: 'getWalletPrizeDetailError',
} as const satisfies Record<ZOVPrizeTypeEnum | 'error', string>;
