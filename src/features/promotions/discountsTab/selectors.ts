import type { RootState } from '@/core/state';

export const selectFidelityOffers = (state: RootState) => state.guidedPurchaseFidelity;
/** Highlights for the loyalty home; null while they load and after a failure. */
export const selectCategoriesSummary = (state: RootState) => state.guidedPurchaseFidelity.categoriesSummary;
export const selectHasCategoriesSummaryFailed = (state: RootState) =>
  state.guidedPurchaseFidelity.hasCategoriesSummaryFailed;
