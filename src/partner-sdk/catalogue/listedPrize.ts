/*
 * Turns a prize from a search response into the props of a grid card. `toGridPrize` prefers the
 * name and price of the first SKU and falls back to those of the prize, while `wholePoints`
 * reduces missing or non-numeric amounts to 0 so that `||` can move on to the next price.
 */
import type { PrizeStamp } from '../providers/prizeRecord';
import { isBetweenDates } from '../utils/dates';
import type { GridPrize } from './PrizeGrid';
import type { ListedPrize } from './searchResponse';

/** Converts points, which come as a string or a number, to an integer. */
export const wholePoints = (points: number | string | null | undefined) => Math.trunc(Number(points ?? 0)) || 0;

/**
 * A minimum of 0 counts as absent: a minimum of null and a maximum of "1500" give 1500.
 */
export const priceOf = ({ minActivePrice, maxActivePrice }: Pick<ListedPrize, 'minActivePrice' | 'maxActivePrice'>) =>
  wholePoints(minActivePrice) || wholePoints(maxActivePrice);

export const stampOf = (prize: PrizeStamp) => ({
  promotional: isBetweenDates(prize.orby_initialDatePromotional, prize.orby_effectiveDatePromotional),
  promotionalText: prize.orby_promotionalStampText,
  promotionalContainerColor: prize.orby_hexadecimalBackgroundColorPromotionalStamp,
  promotionalTextColor: prize.orby_hexadecimalTextColorPromotionalStamp,
});

/** Converts a prize of the catalogue to the props of its card. */
export function toGridPrize(prize: ListedPrize, productsUrl: string, onPress: () => void): GridPrize {
  // Undefined for a missing or empty list, hence the optional chaining below.
  const [sku] = prize.childSkus ?? [];
  // 0 means no sale. A sale price of 900 with a list price of 1200 gives price 900 and old price
  // 1200; without the sale, the price is 1200 and the old price undefined.
  const salePrice = wholePoints(sku?.salePrice);
  return {
    id: prize.repositoryId,
    name: sku?.displayName || prize.displayName,
    price: salePrice || wholePoints(sku?.listPrice ?? priceOf(prize)),
    oldPrice: salePrice ? wholePoints(sku?.listPrice) : undefined,
    imageUrl: prize.primaryMediumImageURL && productsUrl + prize.primaryMediumImageURL,
    availability: prize.availabilityStatus,
    ...stampOf(prize),
    onPress,
  };
}
