/** Whether an option of the offers' filter bar filters or sorts. */
export const ZOVGuidedPurchaseFilterTypeEnum = {
  FILTER: 'filter',
  SORT: 'sort',
} as const;
export type ZOVGuidedPurchaseFilterTypeEnum =
  (typeof ZOVGuidedPurchaseFilterTypeEnum)[keyof typeof ZOVGuidedPurchaseFilterTypeEnum];
