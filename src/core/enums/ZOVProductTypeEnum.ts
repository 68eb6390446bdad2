/**
 * Separates simple products from kits by lower-case strings.
 */
export const ZOVProductTypeEnum = { SIMPLE: 'simple', KIT: 'kit' } as const;
export type ZOVProductTypeEnum = (typeof ZOVProductTypeEnum)[keyof typeof ZOVProductTypeEnum];
