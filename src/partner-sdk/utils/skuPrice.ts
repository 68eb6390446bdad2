/** A SKU's prices, as the back-end tells them. */
export interface SkuPrices {
  readonly listPrices?: { readonly orbyPriceGroup?: number | null } | null;
  readonly salePrices?: { readonly orbyPriceGroup?: number | null } | null;
}

/** What a SKU costs in points. A sale price of 0 is none. */
export const skuPrice = ({ salePrices, listPrices }: SkuPrices) =>
  Number(salePrices?.orbyPriceGroup) || Number(listPrices?.orbyPriceGroup) || 0;
