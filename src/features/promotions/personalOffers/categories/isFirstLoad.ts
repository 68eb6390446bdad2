import type { GuidedPurchaseState } from '../GuidedPurchaseCommonReducer';
import type { ShownOffers } from '../offersReducer';

/**
 * Whether to show a skeleton. Later loads keep the list and its scroll position. The special offers often arrive before
 * the categories, without which the list would look empty.
 */
export const isFirstLoad = (
  { categoriesPromotions, isLoadingInitialData }: ShownOffers,
  { categories, isLoadingCategories }: GuidedPurchaseState,
) =>
  (isLoadingInitialData || isLoadingCategories) &&
  !categories.some(({ id }) => !!categoriesPromotions[id]?.promotions.length);
