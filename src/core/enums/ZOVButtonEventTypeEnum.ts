/**
 * Kinds of button events: QR code or landing page.
 */
export const ZOVButtonEventTypeEnum = {
  QRCODE: 'QRCODE',
  LANDING_PAGE: 'LANDING_PAGE',
} as const;
export type ZOVButtonEventTypeEnum = (typeof ZOVButtonEventTypeEnum)[keyof typeof ZOVButtonEventTypeEnum];
