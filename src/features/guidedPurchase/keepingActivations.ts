/*
 * Runs a loader while a channel buffers the activations dispatched meanwhile, then replays them in
 * order over the loaded offers.
 */
import { actionChannel, flush, type SagaGenerator } from 'typed-redux-saga';

import { ACTION_ACTIVATE_OFFER_SUCCESS, type activateOfferSuccess } from './actions';
import { type CategoriesPromotions, handlePromotionActivation } from './categoryPromotions';

/** Loads offers. What the customer activates meanwhile is active in them, though the back-end answered before. */
export function* keepingActivations(load: () => SagaGenerator<CategoriesPromotions>) {
  // Opened before the load, or activations during the request would be lost.
  const activations = yield* actionChannel<ReturnType<typeof activateOfferSuccess>>(ACTION_ACTIVATE_OFFER_SUCCESS);
  try {
    const categoriesPromotions = yield* load();
    const missed = yield* flush(activations);
    // The handler works on a whole state; the summary is dropped again below.
    const loaded = { categoriesPromotions, offersSummary: null };
    return Array.isArray(missed)
      ? missed.reduce((state, { payload }) => handlePromotionActivation(state, payload), loaded).categoriesPromotions
      : categoriesPromotions;
  } finally {
    // Runs after a failure or a cancellation too.
    activations.close();
  }
}
