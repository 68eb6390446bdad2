/** Cashback that was earned (CREDIT) or became a voucher (DEBIT). */
export const ZOVCashbackTransactionTypeEnum = {
  CREDIT: 'CREDIT',
  DEBIT: 'DEBIT',
} as const;

export type ZOVCashbackTransactionTypeEnum =
  (typeof ZOVCashbackTransactionTypeEnum)[keyof typeof ZOVCashbackTransactionTypeEnum];
