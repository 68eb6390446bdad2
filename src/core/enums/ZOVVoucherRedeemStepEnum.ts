/** Steps of the sheet in which cashback becomes a voucher. */
export const ZOVVoucherRedeemStepEnum = {
  VALUE_SELECTOR: 'VALUE_SELECTOR',
  VOUCHER_REDEEM_SUCCESS: 'VOUCHER_REDEEM_SUCCESS',
  VOUCHER_REDEEM_FAILED: 'VOUCHER_REDEEM_FAILED',
  VOUCHER_REDEEM_PENDING: 'VOUCHER_REDEEM_PENDING',
} as const;
export type ZOVVoucherRedeemStepEnum = (typeof ZOVVoucherRedeemStepEnum)[keyof typeof ZOVVoucherRedeemStepEnum];
