import type { ZOVPrizeTypeEnum } from './ZOVPrizeTypeEnum';

/** Which operation of the wallet's service fetches a prize, by its type. */
export const ZOVWalletPrizeDetailMethodName = {
  product: 'getWalletPrizeDetailProduct',
  voucher: 'getWalletPrizeDetailVoucher',
  service: 'getWalletPrizeDetailPartner',
  bonus: 'getWalletPrizeDetailBonus',
  mgm: 'getWalletPrizeDetailMGM',
  /** No such operation: the detail fails. */
  error: 'getWalletPrizeDetailError',
} as const satisfies Record<ZOVPrizeTypeEnum | 'error', string>;
