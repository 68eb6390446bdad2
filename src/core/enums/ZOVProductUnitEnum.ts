/** Units in which products are sold. */
export const ZOVProductUnitEnum = { UNIDADE: 'Unidade', CONJUNTO: 'Conjunto' } as const;
export type ZOVProductUnitEnum = (typeof ZOVProductUnitEnum)[keyof typeof ZOVProductUnitEnum];
