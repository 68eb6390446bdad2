/** Groups among a product's attributes that the product page shows in a way of their own. */
export const ZOVAttributeGroupsEnum = {
  SPECIALIST_DATA: 'informacoes-especialista',
  KIT_PRODUCTS: 'produtos-kit',
  VIDEO: 'video',
} as const;
export type ZOVAttributeGroupsEnum = (typeof ZOVAttributeGroupsEnum)[keyof typeof ZOVAttributeGroupsEnum];
