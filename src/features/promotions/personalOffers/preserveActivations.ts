import { actionChannel, flush, type SagaGenerator } from 'typed-redux-saga';

import {
  ACTION_ACTIVATE_ALL_OFFERS_SUCCESS,
  ACTION_ACTIVATE_OFFER_SUCCESS,
  type activateAllOffersSuccess,
  type activateOfferSuccess,
} from './actions';
import type { CategoriesPromotions } from './categoryPromotions';
import { expired, handlePromotionActivation } from './offerChanges';

type Activated = ReturnType<typeof activateOfferSuccess | typeof activateAllOffersSuccess>;

/**
 * Loads offers and marks those as active that the customer has activated meanwhile, since the response may be older. If
 * all offers were activated meanwhile, marks the loaded ones as outdated.
 */
export function* preserveActivations(load: () => SagaGenerator<CategoriesPromotions>) {
  const activations = yield* actionChannel<Activated>([
    ACTION_ACTIVATE_OFFER_SUCCESS,
    ACTION_ACTIVATE_ALL_OFFERS_SUCCESS,
  ]);
  try {
    const loaded = yield* load();
    const flushed = yield* flush(activations);
    let categoriesPromotions = loaded;
    for (const missed of Array.isArray(flushed) ? flushed : []) {
      categoriesPromotions =
        missed.type === ACTION_ACTIVATE_OFFER_SUCCESS
          ? handlePromotionActivation({ categoriesPromotions, offersSummary: null }, missed.payload)
              .categoriesPromotions
          : Object.fromEntries(Object.entries(categoriesPromotions).map(([id, entry]) => [id, expired(entry)]));
    }
    return categoriesPromotions;
  } finally {
    activations.close();
  }
}
