export const ZOVSellTypeEnum = {
  /** Sold by the group itself. */
  ZOV: '1P',
  MARKETPLACE: '3P',
} as const;
export type ZOVSellTypeEnum = (typeof ZOVSellTypeEnum)[keyof typeof ZOVSellTypeEnum];
