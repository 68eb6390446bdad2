import { ZOVPrizeTypeEnum } from './ZOVPrizeTypeEnum';

/** Group that lists a prize, by the prize's type. */
const groups = {
  [ZOVPrizeTypeEnum.BONUS]: 'vouchers',
  [ZOVPrizeTypeEnum.VOUCHER]: 'vouchers',
  [ZOVPrizeTypeEnum.MGM]: 'vouchers',
  [ZOVPrizeTypeEnum.SERVICE]: 'vouchers',
  [ZOVPrizeTypeEnum.PRODUCT]: 'products',
} as const satisfies Record<ZOVPrizeTypeEnum, 'vouchers' | 'products'>;

const typesIn = (group: string) =>
  Object.entries(groups).flatMap(([type, name]) => (name === group ? [type as ZOVPrizeTypeEnum] : []));

/** Groups of prizes in the wallet, with the text key of their title. */
export const ZOVWalletPrizeGroupsEnum = {
  VOUCHERS: { name: 'vouchers', types: typesIn('vouchers'), section: 'wallet:brand-prizes:vouchers' },
  PRODUCTS: { name: 'products', types: typesIn('products'), section: 'wallet:brand-prizes:products' },
  PARTNERS: { name: 'partners', types: [], section: 'wallet:partners-prizes' },
} as const;
