/** What a basket or an order was made for. */
export const ZOVEcomTypesEnum = {
  /** The supermarket. */
  CHECKOUT: 'CHECKOUT',
  /** Electronics sold by the brand. */
  CHECKOUT_NAL: 'CHECKOUT_NAL',
  /** Electronics sent from the distribution centre. */
  CHECKOUT_CD_NAL: 'CHECKOUT_CD_NAL',
  /** One of the department stores. */
  DEPARTMENT_CHECKOUT: 'DEPARTMENT_CHECKOUT',
  MARKETPLACE: 'MARKETPLACE',
} as const;
export type ZOVEcomTypesEnum = (typeof ZOVEcomTypesEnum)[keyof typeof ZOVEcomTypesEnum];
