/** How the discount of a personal offer is calculated. */
export const ZOVPromotionValuesTypeEnum = {
  SIMPLE_OFFER: 'DT01',
  PERCENT: 'DT02',
  ABSOLUTE: 'DT03',
  PACK: 'DT04',
  UNIT: 'DT05',
  PERCENT_PACK: 'DT08',
  ABSOLUTE_PACK: 'DT10',
  PERCENT_UNIT: 'DT11',
  SUBSCRIPTION: 'SUBSCRIPTION_PRICE',
  ABSOLUTE_CASHBACK: 'promo_absolute_cashback',
  PERCENT_CASHBACK: 'promo_percent_cashback',
} as const;
/**
 * The subscription and cashback values are spelled as in `ZOVProductPromotionTypeEnum`; the others
 * are `DT` codes, so `PACK` is `DT04` here but `promo_pack` there.
 */
export type ZOVPromotionValuesTypeEnum = (typeof ZOVPromotionValuesTypeEnum)[keyof typeof ZOVPromotionValuesTypeEnum];
