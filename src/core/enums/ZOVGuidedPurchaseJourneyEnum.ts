/** Where the customer is going to shop. */
export const ZOVGuidedPurchaseJourneyEnum = {
  PHYSICAL: 'PHYSICAL',
  ONLINE: 'ONLINE',
} as const;
export type ZOVGuidedPurchaseJourneyEnum =
  (typeof ZOVGuidedPurchaseJourneyEnum)[keyof typeof ZOVGuidedPurchaseJourneyEnum];
