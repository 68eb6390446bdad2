/** Status of a Pix payment on the live channel. */
export const ZOVPaymentPixStatusEnum = {
  PAID: 'PAID',
  QRCODE_GENERATED: 'QRCODE_GENERATED',
  CANCELED: 'CANCELED',
  ERROR: 'ERROR',
} as const;
export type ZOVPaymentPixStatusEnum = (typeof ZOVPaymentPixStatusEnum)[keyof typeof ZOVPaymentPixStatusEnum];
