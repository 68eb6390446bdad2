/** Types of baskets and orders. */
export const ZOVEcomTypesEnum = {
  /** Supermarket goods. */
  CHECKOUT: 'CHECKOUT',
  /** Electronics sold by the brand. */
  CHECKOUT_NAL: 'CHECKOUT_NAL',
  /** Electronics sent from the distribution centre. */
  CHECKOUT_CD_NAL: 'CHECKOUT_CD_NAL',
  /** Goods of a department store. */
  DEPARTMENT_CHECKOUT: 'DEPARTMENT_CHECKOUT',
  MARKETPLACE: 'MARKETPLACE',
} as const;
export type ZOVEcomTypesEnum = (typeof ZOVEcomTypesEnum)[keyof typeof ZOVEcomTypesEnum];
