/*
 * Registers the two variants of the shop's offers as separate slices, each with its own reducer
 * and saga. The registration doesn't depend on the feature flag, which just decides which slice is
 * read.
 */
import { type Hub, runAll } from '@/core/hub';
import { persistedOffers } from '@/features/promotions/personalOffers/offersReducer';

import { GuidedPurchaseStoreOldReducer, GuidedPurchaseStoreReducer } from './ShopOffersReducer';
import { guidedPurchaseStoreOldSaga, guidedPurchaseStoreSaga } from './shopOffersSaga';

/**
 * The selectors read the state under these same names.
 */
export const guidedPurchaseStore: Hub = {
  reducers: {
    guidedPurchaseStore: GuidedPurchaseStoreReducer,
    guidedPurchaseStoreOld: GuidedPurchaseStoreOldReducer,
  },
  persisted: ['guidedPurchaseStore', 'guidedPurchaseStoreOld'],
  persistedFields: { guidedPurchaseStore: persistedOffers, guidedPurchaseStoreOld: persistedOffers },
  runSagas: runAll(() => [guidedPurchaseStoreSaga, guidedPurchaseStoreOldSaga]),
};
