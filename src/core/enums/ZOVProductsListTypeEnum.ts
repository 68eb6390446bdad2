/** Contents of the products list. */
export const ZOVProductsListTypeEnum = { DEFAULT: 'default', OFFERS: 'offers', BEST_SELLER: 'bestSeller' } as const;
export type ZOVProductsListTypeEnum = (typeof ZOVProductsListTypeEnum)[keyof typeof ZOVProductsListTypeEnum];
