/** Prices of a SKU in points. */
export interface SkuPrices {
  readonly listPrices?: { readonly orbyPriceGroup?: number | string | null } | null;
  readonly salePrices?: { readonly orbyPriceGroup?: number | string | null } | null;
}

/** Returns the price in points. A sale price of 0 means that there is none. */
export const skuPrice = ({ salePrices, listPrices }: SkuPrices) =>
  Number(salePrices?.orbyPriceGroup) || Number(listPrices?.orbyPriceGroup) || 0;
