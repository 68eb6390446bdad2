/** Types of prizes in the wallet. */
export const ZOVPrizeTypeEnum = {
  VOUCHER: 'voucher',
  PRODUCT: 'product',
  SERVICE: 'service',
  BONUS: 'bonus',
  MGM: 'mgm',
} as const;
export type ZOVPrizeTypeEnum = (typeof ZOVPrizeTypeEnum)[keyof typeof ZOVPrizeTypeEnum];
