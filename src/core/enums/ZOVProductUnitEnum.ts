/** What a product is sold by. */
export const ZOVProductUnitEnum = { UNIDADE: 'Unidade', CONJUNTO: 'Conjunto' } as const;
export type ZOVProductUnitEnum = (typeof ZOVProductUnitEnum)[keyof typeof ZOVProductUnitEnum];
