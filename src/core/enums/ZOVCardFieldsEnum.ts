/** The fields of a payment card. */
export const ZOVCardFieldsEnum = {
  NAME: 'name',
  DOCUMENT: 'document',
  NUMBER: 'number',
  CVC: 'cvc',
  EXPIRY: 'expiry',
  EXPIRED: 'expired',
  NUR_CARD: 'nurCard',
} as const;
export type ZOVCardFieldsEnum = (typeof ZOVCardFieldsEnum)[keyof typeof ZOVCardFieldsEnum];
