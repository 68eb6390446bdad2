import { ZOVPrizeTypeEnum } from './ZOVPrizeTypeEnum';

/** Groups of prizes in the wallet, with the text key of their title. */
export const ZOVWalletPrizeGroupsEnum = {
  VOUCHERS: {
    name: 'vouchers',
    types: [ZOVPrizeTypeEnum.BONUS, ZOVPrizeTypeEnum.VOUCHER, ZOVPrizeTypeEnum.MGM, ZOVPrizeTypeEnum.SERVICE],
    section: 'wallet:brand-prizes:vouchers',
  },
  PRODUCTS: { name: 'products', types: [ZOVPrizeTypeEnum.PRODUCT], section: 'wallet:brand-prizes:products' },
  PARTNERS: { name: 'partners', types: [], section: 'wallet:partners-prizes' },
} as const;
