/**
 * Holds two order codes whose values equal their keys.
 */
export const ZOVOrderTypeEnum = {
  CRESCENT: 'CRESCENT',
  DECRESCENT: 'DECRESCENT',
} as const;
export type ZOVOrderTypeEnum = (typeof ZOVOrderTypeEnum)[keyof typeof ZOVOrderTypeEnum];
