/** Sizes in which a product's pictures come. */
export const ZOVProductImageSizeEnum = { SMALL: 'SMALL', MEDIUM: 'MEDIUM', BIG: 'BIG' } as const;
export type ZOVProductImageSizeEnum = (typeof ZOVProductImageSizeEnum)[keyof typeof ZOVProductImageSizeEnum];
