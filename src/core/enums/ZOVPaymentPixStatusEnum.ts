/** What the live channel says of a Pix payment. */
export const ZOVPaymentPixStatusEnum = {
  PAID: 'PAID',
  QRCODE_GENERATED: 'QRCODE_GENERATED',
  CANCELED: 'CANCELED',
  ERROR: 'ERROR',
} as const;
export type ZOVPaymentPixStatusEnum = (typeof ZOVPaymentPixStatusEnum)[keyof typeof ZOVPaymentPixStatusEnum];
