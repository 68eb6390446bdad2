/** Keys of the JSON in a store's QR code. */
export const ZOVQRCodeOptions = {
  APP: 'app',
  POS_ID: 'posId',
  SCAN_GO: 'scango',
  SHOP_GO: 'shopgo',
  STORE_ID: 'storeId',
  EXTENSION_ID: 'extensionId',
} as const;
export type ZOVQRCodeOptions = (typeof ZOVQRCodeOptions)[keyof typeof ZOVQRCodeOptions];
