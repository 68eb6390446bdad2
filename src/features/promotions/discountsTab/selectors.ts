import type { RootState } from '@/core/state';

export const selectFidelityOffers = (state: RootState) => state.guidedPurchaseFidelity;
/** What the loyalty home shows of the offers; null while it loads and after a failure. */
export const selectCategoriesSummary = (state: RootState) => state.guidedPurchaseFidelity.categoriesSummary;
export const selectHasCategoriesSummaryFailed = (state: RootState) =>
  state.guidedPurchaseFidelity.hasCategoriesSummaryFailed;
