/** Where a movement of the cashback stands. */
export const ZOVCashbackTransactionStatusEnum = {
  FINISHED: 'FINISHED',
  PENDING: 'PENDING',
  CANCELLED: 'CANCELLED',
  EXPIRED: 'EXPIRED',
  TO_EXPIRE: 'TO_EXPIRE',
} as const;
