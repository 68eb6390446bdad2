/*
 * Hooks the reducer and saga into the app and names the fields to persist: offers, summaries,
 * their dates and the store. Search, header, scroll target and loading flag are left out, so they
 * start afresh.
 */
import { type Hub, runAll } from '@/core/hub';

import { GuidedPurchaseFidelityReducer } from './GuidedPurchaseFidelityReducer';
import { guidedPurchaseFidelitySaga } from './guidedPurchaseFidelitySaga';

export const guidedPurchaseFidelity: Hub = {
  reducers: { guidedPurchaseFidelity: GuidedPurchaseFidelityReducer },
  persisted: ['guidedPurchaseFidelity'],
  persistedFields: {
    guidedPurchaseFidelity: [
      'categoriesSummary',
      'categoriesSummaryLastRequest',
      'categoriesPromotions',
      'offersSummary',
      'offersSummaryLastRequestedDate',
      'storeId',
    ],
  },
  runSagas: runAll(() => [guidedPurchaseFidelitySaga]),
};
