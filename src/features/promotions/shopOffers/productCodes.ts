const SKU_LENGTH = 7;

type Code = string | number | null | undefined;

/** Converts a SKU of the shop to the PLU that offers use, by removing the leading zeros. */
export const pluOf = (sku: Code) => String(sku ?? '').replace(/^0+/, '');

/** Converts a PLU to the shop's SKU. */
export const skuOf = (plu: Code) => String(plu ?? '').padStart(SKU_LENGTH, '0');
