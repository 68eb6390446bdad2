/** Which of the two choices an option of the offers' filter bar makes. */
export const ZOVGuidedPurchaseFilterTypeEnum = {
  FILTER: 'filter',
  SORT: 'sort',
} as const;
export type ZOVGuidedPurchaseFilterTypeEnum =
  (typeof ZOVGuidedPurchaseFilterTypeEnum)[keyof typeof ZOVGuidedPurchaseFilterTypeEnum];
