/** The direction of an entry of a points or voucher history. */
export const ZOVTransactionEnum = {
  INCREASE: 'INCREASE',
  DECREASE: 'DECREASE',
  COPY: 'COPY',
} as const;
export type ZOVTransactionEnum = (typeof ZOVTransactionEnum)[keyof typeof ZOVTransactionEnum];
