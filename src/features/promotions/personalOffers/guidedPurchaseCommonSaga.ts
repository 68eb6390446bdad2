/*
 * Listens for the actions that slices with offers share and hands each to its worker saga. The
 * effect chosen on each line decides what a repeated action does to a worker that still runs.
 * Where `guarded` gets a second argument, that builds the action for a failure.
 */
import { takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';

import { guarded } from '@/core/saga';
import { ACTION_FETCH_BETA_FEATURES_SUCCESS } from '@/features/account/customer/betaFeatures';

import {
  ACTION_ACTIVATE_ALL_OFFERS,
  ACTION_ACTIVATE_OFFER,
  ACTION_FETCH_AVAILABLE_OFFERS_ACTIVATION,
  ACTION_FETCH_CATEGORIES,
  ACTION_FETCH_CATEGORY_PROMOTIONS_BY_CHUNK,
  ACTION_FETCH_NEXT_CATEGORIES_PROMOTIONS,
  ACTION_FETCH_OFFERS_SUMMARY,
  ACTION_FETCH_PROMOTION_PRODUCTS,
  ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED,
  fetchAvailableOffersActivationFailed,
  setMassiveActivation,
} from './actions';
import { activate, fetchAvailableActivation, updateMassiveActivation } from './activation';
import { fetchByChunk, fetchCategoryList, fetchNextCategories, fetchSummary } from './categories';
import { fetchProducts, searchProducts } from './products';

/**
 * Each effect forks its watcher and returns at once, so the watchers run side by side and their
 * order doesn't matter.
 */
export function* guidedPurchaseCommonSaga() {
  yield* takeLatest(ACTION_FETCH_CATEGORIES, guarded(fetchCategoryList));
  yield* takeLatest(ACTION_FETCH_OFFERS_SUMMARY, guarded(fetchSummary));
  // `takeEvery`, since several screens fetch in parallel.
  yield* takeEvery(ACTION_FETCH_CATEGORY_PROMOTIONS_BY_CHUNK, guarded(fetchByChunk));
  yield* takeLatest(ACTION_FETCH_NEXT_CATEGORIES_PROMOTIONS, guarded(fetchNextCategories));
  // One at a time: a second press must neither activate again nor cancel the first one.
  yield* takeLeading([ACTION_ACTIVATE_OFFER, ACTION_ACTIVATE_ALL_OFFERS], guarded(activate));
  // A newer request cancels the running one.
  yield* takeLatest(
    ACTION_FETCH_AVAILABLE_OFFERS_ACTIVATION,
    guarded(fetchAvailableActivation, fetchAvailableOffersActivationFailed),
  );
  // Depends on the beta features, so it runs each time they arrive. A failure turns mass
  // activation off.
  yield* takeLatest(
    ACTION_FETCH_BETA_FEATURES_SUCCESS,
    guarded(updateMassiveActivation, () => setMassiveActivation(false)),
  );
  yield* takeLatest(ACTION_FETCH_PROMOTION_PRODUCTS, guarded(fetchProducts));
  yield* takeLatest(ACTION_FETCH_PROMOTION_PRODUCTS_FILTERED, guarded(searchProducts));
}
