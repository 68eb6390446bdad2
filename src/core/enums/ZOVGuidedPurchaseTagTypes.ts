/**
 * Special tags in guided purchase, with values equal to their keys.
 */
export const ZOVGuidedPurchaseTagTypes = {
  GOLDEN_CARD: 'GOLDEN_CARD',
  BLACK_FRIDAY: 'BLACK_FRIDAY',
} as const;
export type ZOVGuidedPurchaseTagTypes = (typeof ZOVGuidedPurchaseTagTypes)[keyof typeof ZOVGuidedPurchaseTagTypes];
