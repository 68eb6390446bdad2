import type { Action } from 'redux';
import { call, put, take, takeEvery, takeLatest, throttle } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVSearchEnum } from '@/core/enums/ZOVSearchEnum';
import { isNotFound } from '@/core/http/refusal';
import { ProductSuggestion } from '@/core/models/ProductSuggestion';
import { guarded, cancelWhen } from '@/core/saga';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { ACTION_FETCH_CATEGORIES_ADEGA_SUCCESS } from '@/features/catalogue/categories/actions';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';
import { PRODUCT_ADDED, type productAdded } from '@/features/checkout/cart/actions';

import {
  ACTION_CLEAN_SEARCH_FILTER,
  ACTION_CLEAN_SEARCH_RESULTS_DATA,
  ACTION_CLEAN_SEARCH_SUGGESTIONS,
  ACTION_FETCH_PAGED_PRODUCTS,
  ACTION_FETCH_PRODUCTS,
  ACTION_FETCH_PRODUCTS_BY_CATEGORY,
  ACTION_FETCH_PRODUCTS_SUGGESTIONS,
  ACTION_FETCH_PRODUCTS_WITHOUT_SEARCH_TERM,
  ACTION_FETCH_SUGGESTIONS_SUCCESS,
  fetchPagedProductsFailed,
  type fetchProducts,
  fetchProductSamplesFailed,
  fetchProductsFailed,
  fetchProductsSuggestionsSuccess,
  fetchSuggestions,
  fetchSuggestionsSuccess,
  type fetchSuggestionsWithoutSearchTerm,
  ON_LOAD,
  ON_SEARCH_SUCCESS,
  removeSelectedItemFromSuggestion,
  setSuggestedProductsLoading,
  setAdegaProductsIsLoading,
} from './actions';
import { loadAdegaCategoryProducts, loadAdegaProductSamples } from './loadAdegaProducts';
import { loadCategoryPage } from './loadCategoryPage';
import { priceFoundProducts } from './priceFoundProducts';
import { SearchService } from './SearchService';
import { searchProducts, showSearchPage, withTrackingId } from './searchSteps';
import { selectSearch } from './selectors';

const THROTTLE_MS = 800;
const RESTARTS = [ACTION_FETCH_PRODUCTS, ACTION_CLEAN_SEARCH_FILTER, ACTION_CLEAN_SEARCH_RESULTS_DATA, ON_LOAD];
const service = new SearchService();

/**
 * Cancels a step of a search when another search begins or the list is cleared: its late page would join the wrong
 * list.
 */
const cancelIfOutdated = <A extends Action>(step: (action: A) => Generator<unknown, void, unknown>) =>
  function* currentStep(action: A) {
    // The list was cleared while this action was throttled.
    if (!(yield* select(selectSearch)).isLoadingSearch) return;
    if ((yield* select(selectCurrentRunning)) === ZOVEcomTypeEnum.SHOPGO) {
      yield* put(fetchProductsFailed());
      return;
    }
    const outdated = yield* call(cancelWhen(step, RESTARTS), action);
    // A new search ends its loading state itself.
    if (outdated && outdated.type !== ACTION_FETCH_PRODUCTS) yield* put(fetchProductsFailed());
  };

/** Shows a toast when the first search fails: no result screen will open. */
function* openResult(action: ReturnType<typeof fetchProducts>) {
  try {
    yield* call(searchProducts, action);
  } catch (error) {
    const reason = isNotFound(error) ? 'unexpected:error' : 'error:connection';
    if (action.payload.navigateToSearchResult) ToastrService.show(reason);
    throw error;
  }
}

function* suggest({ payload }: ReturnType<typeof fetchSuggestions>) {
  // Suggestions for the empty field would appear with the first entered letters.
  if (!payload.searchTerm) return;
  const salesChannel = yield* select(selectSalesStoreId);
  const { queries, products } = yield* call([service, service.autocomplete], {
    salesChannel,
    prefix: payload.searchTerm,
  });
  // Reserves space above the terms, which would otherwise move down when the products have prices.
  if (products?.length) yield* put(setSuggestedProductsLoading(true));
  if (queries?.length) {
    // Some back-ends send a query such as "51" as a number.
    yield* put(fetchSuggestionsSuccess(queries.map(({ query }) => new ProductSuggestion({ name: String(query) }))));
  }
  if (!products?.length) return;
  try {
    yield* put(fetchProductsSuggestionsSuccess(yield* priceFoundProducts(products.map(withTrackingId))));
  } finally {
    yield* put(setSuggestedProductsLoading(false));
  }
}

/** Drops suggestions for a term that has changed meanwhile. */
function* loadSuggestions(action: ReturnType<typeof fetchSuggestions>) {
  const restarts = [ACTION_FETCH_PRODUCTS_SUGGESTIONS, ACTION_CLEAN_SEARCH_SUGGESTIONS];
  yield* call(cancelWhen(suggest, restarts), action);
}

function* loadSuggestionsWithoutTerm({
  payload: { searchTerm, quantity },
}: ReturnType<typeof fetchSuggestionsWithoutSearchTerm>) {
  yield* put(fetchSuggestions(searchTerm, quantity));
  yield* take(ACTION_FETCH_SUGGESTIONS_SUCCESS);
  yield* put(removeSelectedItemFromSuggestion(searchTerm));
}

/** Reports to the search vendor which of its results are bought. */
function* reportBought({ payload: { trackingId } }: ReturnType<typeof productAdded>) {
  if (!trackingId) return;
  yield* call([service, service.trackingSearchEvents], { trackingId, interactionType: ZOVSearchEnum.ADD_TO_CART });
}

export function* searchSaga() {
  yield* takeEvery(PRODUCT_ADDED, guarded(reportBought));
  yield* throttle(THROTTLE_MS, ACTION_FETCH_PRODUCTS, guarded(cancelIfOutdated(openResult), fetchProductsFailed));
  yield* takeLatest(ON_SEARCH_SUCCESS, guarded(cancelIfOutdated(showSearchPage), fetchProductsFailed));
  yield* throttle(THROTTLE_MS, ACTION_FETCH_PRODUCTS_SUGGESTIONS, guarded(loadSuggestions));
  yield* takeLatest(ACTION_FETCH_PRODUCTS_WITHOUT_SEARCH_TERM, guarded(loadSuggestionsWithoutTerm));
  yield* throttle(THROTTLE_MS, ACTION_FETCH_PAGED_PRODUCTS, guarded(loadCategoryPage, fetchPagedProductsFailed));
  yield* throttle(
    THROTTLE_MS,
    ACTION_FETCH_PRODUCTS_BY_CATEGORY,
    guarded(loadAdegaCategoryProducts, () => setAdegaProductsIsLoading(false)),
  );
  yield* takeLatest(ACTION_FETCH_CATEGORIES_ADEGA_SUCCESS, guarded(loadAdegaProductSamples, fetchProductSamplesFailed));
}
