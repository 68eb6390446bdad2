import { ZOVSellTypeEnum } from '@/core/enums/ZOVSellTypeEnum';
import { removeAccents } from '@/utils/accents';

interface SoldByFilter {
  readonly id: string;
  readonly value1P?: string;
  readonly value3P?: string;
}

/** Returns the seller type to search for: the store itself if only its value of the sold-by filter is selected. */
export function sellerFilter(selected: string | readonly string[] | null | undefined, soldBy?: SoldByFilter | null) {
  if (!soldBy || !selected?.length) return null;
  const isSelected = (value = '') => selected.includes(`d:${soldBy.id}:${value}`);
  return isSelected(soldBy.value1P) && !isSelected(soldBy.value3P) ? ZOVSellTypeEnum.ZOV : null;
}

/** Returns the product from the list, or an empty one with quantity 0. */
export const findProductInList = <P extends { readonly id?: unknown }>(
  products: readonly P[] | null | undefined,
  id: unknown,
): P | { readonly quantity: 0 } => products?.find((product) => product.id === id) ?? { quantity: 0 };

/** Formats the first two categories for events: "Açaí e polpas" becomes "acai_e_polpas". */
export const formatCategories = (categories?: readonly { readonly name?: string | null }[] | null) =>
  Array.isArray(categories)
    ? (categories as readonly { readonly name?: string | null }[])
        .slice(0, 2)
        .map(({ name }) => removeAccents(`${name ?? ''}`.toLowerCase().replaceAll(' ', '_')))
    : [];

interface PriceRegion {
  readonly mainRegion?: boolean;
  readonly priceRegionCode?: string | number;
}

/** Returns the main region, or the first one when none is marked. */
export const getPriceRegionCode = (regions?: readonly PriceRegion[] | null): PriceRegion =>
  (Array.isArray(regions) &&
    ((regions as readonly PriceRegion[]).find(({ mainRegion }) => mainRegion) ?? regions[0])) ||
  {};

export function getProductUnitTypeDescription(unitType: string | null | undefined, quantity: number) {
  if (!unitType) return '';
  return quantity === 1 ? unitType : `${unitType}s`;
}

export const getLastCardNumbers = (cardNumber: string | number) => String(cardNumber).slice(-4);
