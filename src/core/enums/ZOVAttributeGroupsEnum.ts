/** Attribute groups that the product page renders in their own way. */
export const ZOVAttributeGroupsEnum = {
  SPECIALIST_DATA: 'informacoes-especialista',
  KIT_PRODUCTS: 'produtos-kit',
  VIDEO: 'video',
} as const;
export type ZOVAttributeGroupsEnum = (typeof ZOVAttributeGroupsEnum)[keyof typeof ZOVAttributeGroupsEnum];
