import type { KnownCategory } from '@/core/models/DiscountCategory';
import type { Offer } from '@/core/models/Offer';
import type { CategoriesPromotions, CategoryPromotions } from '@/features/promotions/personalOffers/categoryPromotions';

/** Number of recommended products on the shop's home. */
export const SUMMARY_SIZE = 20;
const PER_CATEGORY = 4;
/** Number of categories on the shop's home when each shows one offer. */
export const SHOWCASE_SIZE = 10;

/** Offer on the shop's home with its category. */
export interface SummaryItem {
  readonly categoryId: number;
  readonly categoryName: string;
  readonly offer: Offer;
}

const firstOf = (entry: CategoryPromotions | null | undefined, count: number) =>
  (entry?.promotions ?? []).filter(({ promoValues }) => promoValues).slice(0, count);

export const countSummary = (entries: readonly (CategoryPromotions | null | undefined)[]) =>
  entries.reduce((sum, entry) => sum + firstOf(entry, PER_CATEGORY).length, 0);

/** Returns the first products of each category that the customer buys from. */
export const getSummaryProducts = (
  categories: readonly KnownCategory[],
  loaded: CategoriesPromotions,
): readonly SummaryItem[] =>
  categories
    .filter(({ isOpen }) => isOpen)
    .flatMap(({ id, name = '' }) =>
      firstOf(loaded[id], PER_CATEGORY).map((offer) => ({ categoryId: id, categoryName: name, offer })),
    )
    .slice(0, SUMMARY_SIZE);

/** Returns the first offer of each category that has any. */
export const getValidCategories = (
  categories: readonly KnownCategory[],
  loaded: CategoriesPromotions,
): readonly SummaryItem[] =>
  Object.keys(loaded)
    .map(Number)
    .toSorted((a, b) => a - b)
    .flatMap((categoryId) => {
      const categoryName = categories.find(({ id }) => id === categoryId)?.name ?? '';
      return firstOf(loaded[categoryId], 1).map((offer) => ({ categoryId, categoryName, offer }));
    })
    .slice(0, SHOWCASE_SIZE);
