/** Whether a product of a scheduled purchase is part of the next delivery. */
export const ZOVScheduledPurchaseProductStatusEnum = {
  ACTIVE: 'active',
  PAUSED: 'paused',
  UNAVAILABLE: 'unavailable',
} as const;
