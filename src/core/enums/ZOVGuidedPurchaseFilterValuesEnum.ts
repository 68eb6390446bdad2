/** Options and groups of the offers' filter bar. */
export const ZOVGuidedPurchaseFilterValuesEnum = {
  ALL: 'all',
  MY_DISCOUNT: 'discount',
  ALL_DISCOUNT: 'discount-1',
  ACTIVE: 'discount-2',
  NOT_ACTIVE: 'discount-3',
  OFFER: 'offer',
  TYPES: 'types',
  ALL_TYPES: 'types-1',
  KILLER: 'types-2',
  YOU_BUY: 'types-3',
  YOU_MAY_LIKE: 'types-4',
  ORDER_BY: 'order_by',
  MOST_RELEVANT: 'order_by-1',
  ALPHABETICAL: 'order_by-2',
  LOWEST_PRICES: 'order_by-3',
  HIGHER_PRICES: 'order_by-4',
  SHELF_LIFE: 'order_by-5',
} as const;
/**
 * Groups and their options share this union. The prefix ties them together: `'types'` is a group
 * and `'types-2'` an option in it, while `'all'` and `'offer'` have no numbered options.
 */
export type ZOVGuidedPurchaseFilterValuesEnum =
  (typeof ZOVGuidedPurchaseFilterValuesEnum)[keyof typeof ZOVGuidedPurchaseFilterValuesEnum];
