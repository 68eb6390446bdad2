/** The stock of a product in a store; its text is under "stock-status:" and the level. */
export const ZOVStorageLevelEnum = {
  LOW: 'low',
  MEDIUM: 'medium',
  HIGH: 'high',
} as const;
export type ZOVStorageLevelEnum = (typeof ZOVStorageLevelEnum)[keyof typeof ZOVStorageLevelEnum];
