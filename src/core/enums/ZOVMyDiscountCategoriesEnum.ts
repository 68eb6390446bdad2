/** Types of personal offers. */
export const ZOVMyDiscountCategoriesEnum = {
  DEFAULT: 'DEFAULT',
  KILLER: 'KILLER',
  PRODUCT_YOU_BUY: 'BUYS',
  PRODUCT_YOU_MAY_LIKE: 'LIKES',
  /** Only valid when paying with the brand's credit card. */
  NUR: 'SPECIAL',
  WHOLESALE: 'WHOLESALE',
} as const;
export type ZOVMyDiscountCategoriesEnum =
  (typeof ZOVMyDiscountCategoriesEnum)[keyof typeof ZOVMyDiscountCategoriesEnum];
