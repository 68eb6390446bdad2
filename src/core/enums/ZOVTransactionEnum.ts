/** Direction of an entry in a history of points or vouchers. */
export const ZOVTransactionEnum = {
  INCREASE: 'INCREASE',
  DECREASE: 'DECREASE',
  COPY: 'COPY',
} as const;
export type ZOVTransactionEnum = (typeof ZOVTransactionEnum)[keyof typeof ZOVTransactionEnum];
