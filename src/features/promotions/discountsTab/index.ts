/*
 * Joins the tab's reducer and root saga into a hub. Of its slice, the highlights, the data of
 * their last request and the fields in persistedOffers are named for persistence.
 */
import { type Hub, runAll } from '@/core/hub';
import { persistedOffers } from '@/features/promotions/personalOffers/offersReducer';

import { GuidedPurchaseFidelityReducer } from './GuidedPurchaseFidelityReducer';
import { guidedPurchaseFidelitySaga } from './guidedPurchaseFidelitySaga';

export const guidedPurchaseFidelity: Hub = {
  reducers: { guidedPurchaseFidelity: GuidedPurchaseFidelityReducer },
  persisted: ['guidedPurchaseFidelity'],
  persistedFields: {
    guidedPurchaseFidelity: ['categoriesSummary', 'categoriesSummaryLastRequest', ...persistedOffers],
  },
  runSagas: runAll(() => [guidedPurchaseFidelitySaga]),
};
