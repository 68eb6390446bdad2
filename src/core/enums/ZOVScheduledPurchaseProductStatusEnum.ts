/** Whether a product of a scheduled purchase comes with the next delivery. */
export const ZOVScheduledPurchaseProductStatusEnum = {
  ACTIVE: 'active',
  PAUSED: 'paused',
  UNAVAILABLE: 'unavailable',
} as const;
