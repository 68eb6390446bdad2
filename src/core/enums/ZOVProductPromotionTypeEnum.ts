/** Promotion types of a product. `SUBSCRIPTION` and `NUR` only select the colour of the promotion's seal. */
export const ZOVProductPromotionTypeEnum = {
  PERCENT: 'promo_percent',
  ABSOLUTE: 'promo_absolute',
  PACK: 'promo_pack',
  UNIT: 'promo_unit_percent',
  SUBSCRIPTION: 'SUBSCRIPTION_PRICE',
  ABSOLUTE_CASHBACK: 'promo_absolute_cashback',
  PERCENT_CASHBACK: 'promo_percent_cashback',
  NUR: 'NUR',
} as const;
export type ZOVProductPromotionTypeEnum =
  (typeof ZOVProductPromotionTypeEnum)[keyof typeof ZOVProductPromotionTypeEnum];
