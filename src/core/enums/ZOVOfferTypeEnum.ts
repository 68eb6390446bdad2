/** Where an offer comes from; "MD" is the programme of personal discounts. */
export const ZOVOfferTypeEnum = {
  MD: 'MD',
  ECOM: 'ECOM',
  MK: 'MK',
} as const;
export type ZOVOfferTypeEnum = (typeof ZOVOfferTypeEnum)[keyof typeof ZOVOfferTypeEnum];
