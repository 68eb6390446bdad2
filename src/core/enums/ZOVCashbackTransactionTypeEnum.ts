/** Whether money came back or was spent on a voucher. */
export const ZOVCashbackTransactionTypeEnum = {
  CREDIT: 'CREDIT',
  DEBIT: 'DEBIT',
} as const;
