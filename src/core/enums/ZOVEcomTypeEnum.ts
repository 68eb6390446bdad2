/**
 * Store variants. The values also serve as keys of per-variant tables such as
 * `ZOVEcomTypeTranslation`.
 */
export const ZOVEcomTypeEnum = {
  STORE: 'ecom',
  ADEGA: 'adega',
  SCANGO: 'scango',
  SHOPGO: 'shopgo',
  SAME_HOUR: 'samehour',
  COZIVO_ORDERS: 'cozivo',
} as const;
export type ZOVEcomTypeEnum = (typeof ZOVEcomTypeEnum)[keyof typeof ZOVEcomTypeEnum];
