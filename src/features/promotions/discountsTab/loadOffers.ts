/*
 * Sets up the shared offers loader for this tab: its actions, its slice and the physical journey
 * as the source. When a load starts, onStart first removes what belonged to the former store and
 * then requests what depends on the new one.
 */
import { put } from 'typed-redux-saga';

import { ZOVGuidedPurchaseJourneyEnum } from '@/core/enums/ZOVGuidedPurchaseJourneyEnum';
import { OfferMapIn } from '@/core/models/fieldMaps';
import { Offer } from '@/core/models/Offer';
import { select } from '@/core/state';
import {
  fetchAvailableOffersActivation,
  fetchAvailableOffersActivationFailed,
} from '@/features/promotions/personalOffers/actions';
import { toOffers } from '@/features/promotions/personalOffers/categoryPromotions';
import { offersLoader, promotionSource } from '@/features/promotions/personalOffers/offersLoader';

import { clearSearchResults, fidelityOffers, searchPromotions } from './actions';
import { selectFidelityOffers } from './selectors';

export const toFidelityOffers = (records: readonly object[]) =>
  toOffers(records, (record) => new Offer(record, OfferMapIn));

export const fidelityLoader = offersLoader({
  actions: fidelityOffers,
  selectOffers: selectFidelityOffers,
  // oxlint-disable-next-line require-yield -- `convert` of the shop's offers yields requests
  source: promotionSource(ZOVGuidedPurchaseJourneyEnum.PHYSICAL, function* convert(records) {
    return toFidelityOffers(records);
  }),
  *onStart({ storeId, hasStoreChanged, shouldForceUpdate }) {
    if (hasStoreChanged) {
      // The text outlives the change of the store, its results don't. They are cleared before the
      // search is repeated, so that it starts without the former store's offers.
      const { searchText } = yield* select(selectFidelityOffers);
      yield* put(clearSearchResults());
      yield* put(searchPromotions(searchText));
      // Clears the count of offers to activate, which belonged to the former store.
      yield* put(fetchAvailableOffersActivationFailed());
    }
    // Follows the clearing above, so that the new count isn't wiped by it. A changed store passes
    // true even if the caller forces nothing; without a store there is nothing to count.
    if (storeId) yield* put(fetchAvailableOffersActivation(storeId, shouldForceUpdate || hasStoreChanged));
  },
});
