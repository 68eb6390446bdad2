/** Codes of the ratings firm for payment methods. */
export const ZOVEbitPaymentTypeEnum = {
  PIX: '90',
  OTHERS: '14',
  INVOICE: '08',
  NUR_CARD: '24',
  CREDIT_CARD: '05',
  INVOICE_EMISSOR: '15',
} as const;
export type ZOVEbitPaymentTypeEnum = (typeof ZOVEbitPaymentTypeEnum)[keyof typeof ZOVEbitPaymentTypeEnum];
