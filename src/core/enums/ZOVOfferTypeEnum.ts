/** Origin of an offer; "MD" stands for personal discounts. */
export const ZOVOfferTypeEnum = {
  MD: 'MD',
  ECOM: 'ECOM',
  MK: 'MK',
} as const;
export type ZOVOfferTypeEnum = (typeof ZOVOfferTypeEnum)[keyof typeof ZOVOfferTypeEnum];
