/** Status of a cashback movement. */
export const ZOVCashbackTransactionStatusEnum = {
  FINISHED: 'FINISHED',
  PENDING: 'PENDING',
  CANCELLED: 'CANCELLED',
  EXPIRED: 'EXPIRED',
  TO_EXPIRE: 'TO_EXPIRE',
} as const;

/**
 * Union of the five status strings. Here each value equals its key, so both are spelled alike.
 */
export type ZOVCashbackTransactionStatusEnum =
  (typeof ZOVCashbackTransactionStatusEnum)[keyof typeof ZOVCashbackTransactionStatusEnum];
