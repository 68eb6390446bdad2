/** Origin of an offer, which selects its ribbon. */
export const ZOVPromotionTypeEnum = {
  FIDELITY: 'LOYALTY',
  NUR: 'NUR',
  KILLER: 'KILLER',
  SPECIAL_FOR_YOU: 'SPECIAL',
  OFFER: 'OFFER',
} as const;
export type ZOVPromotionTypeEnum = (typeof ZOVPromotionTypeEnum)[keyof typeof ZOVPromotionTypeEnum];
