const SKU_LENGTH = 7;

type Code = string | number | null | undefined;

/** The code that offers name a product by: the shop's own, without the zeros that fill it up. */
export const pluOf = (sku: Code) => String(sku ?? '').replace(/^0+/, '');

/** The code that the shop sells a product under. */
export const skuOf = (plu: Code) => String(plu ?? '').padStart(SKU_LENGTH, '0');
