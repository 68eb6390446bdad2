/**
 * Holds a single QR code event, whose value equals its key.
 */
export const ZOVQRCodeEvents = {
  SONORIX: 'SONORIX',
} as const;
export type ZOVQRCodeEvents = (typeof ZOVQRCodeEvents)[keyof typeof ZOVQRCodeEvents];
