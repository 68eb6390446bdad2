/** Origin of a basket: the store, a department, the distribution centre or another seller. */
export const ZOVCreationTypeEnum = {
  CHECKOUT: 'CHECKOUT',
  MARKETPLACE: 'MARKETPLACE',
  CHECKOUT_NAL: 'CHECKOUT_NAL',
  CHECKOUT_CD_NAL: 'CHECKOUT_CD_NAL',
  DEPARTMENT_CHECKOUT: 'DEPARTMENT_CHECKOUT',
} as const;
export type ZOVCreationTypeEnum = (typeof ZOVCreationTypeEnum)[keyof typeof ZOVCreationTypeEnum];
