/** Stock of a product in a store. The text key is "stock-status:" followed by the level. */
export const ZOVStorageLevelEnum = {
  LOW: 'low',
  MEDIUM: 'medium',
  HIGH: 'high',
} as const;
export type ZOVStorageLevelEnum = (typeof ZOVStorageLevelEnum)[keyof typeof ZOVStorageLevelEnum];
