/** Text keys for the shopping voucher. */
export const ZOVVoucherMessages = {
  VOUCHER_APPLIED: 'payment:payment-method:voucher-applied',
  VOUCHER_AVAILABLE: 'payment:payment-method:voucher-available',
  VOUCHER_UNAVAILABLE: 'payment:payment-method-selection-screen:voucher-payment-method-incompatibility',
  VOUCHER_INVALID: 'payment:payment-method-selection-screen:voucher-value-not-valid',
} as const;
/**
 * Union of the key strings, derived from the object's values, so that an entry added above joins
 * the type without a second edit.
 */
export type ZOVVoucherMessages = (typeof ZOVVoucherMessages)[keyof typeof ZOVVoucherMessages];
