/** Sizes of product images. */
export const ZOVProductImageSizeEnum = { SMALL: 'SMALL', MEDIUM: 'MEDIUM', BIG: 'BIG' } as const;
/**
 * Union of the upper-case size names, so `'small'` does not compile.
 */
export type ZOVProductImageSizeEnum = (typeof ZOVProductImageSizeEnum)[keyof typeof ZOVProductImageSizeEnum];
