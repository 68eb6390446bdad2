/** Whether the movement is a refund or a voucher bought with cashback. */
export const ZOVCashbackTransactionTypeEnum = {
  CREDIT: 'CREDIT',
  DEBIT: 'DEBIT',
} as const;
