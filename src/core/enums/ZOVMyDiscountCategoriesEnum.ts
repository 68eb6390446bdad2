/** The kinds of personal offer. */
export const ZOVMyDiscountCategoriesEnum = {
  DEFAULT: 'DEFAULT',
  KILLER: 'KILLER',
  PRODUCT_YOU_BUY: 'BUYS',
  PRODUCT_YOU_MAY_LIKE: 'LIKES',
  /** Reserved to who pays with the brand's card. */
  NUR: 'SPECIAL',
  WHOLESALE: 'WHOLESALE',
} as const;
export type ZOVMyDiscountCategoriesEnum =
  (typeof ZOVMyDiscountCategoriesEnum)[keyof typeof ZOVMyDiscountCategoriesEnum];
