/** Reasons why an order failed. */
export const ZOVOrderErrorCode = {
  DEFAULT: 'DEFAULT',
  PIX_PAYMENT_EXPIRED: 'PIX_PAYMENT_EXPIRED',
  PIX_SECRET_NOT_GENERATED: 'PIX_SECRET_NOT_GENERATED',
} as const;
/**
 * Keys and values are the same strings here, so a key also satisfies this type.
 */
export type ZOVOrderErrorCode = (typeof ZOVOrderErrorCode)[keyof typeof ZOVOrderErrorCode];
