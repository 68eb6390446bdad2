/*
 * Saga steps that turn a search request into one page of shown products. `searchProducts` asks the
 * search service for the page in `currentPage` and hands the found products, still without prices,
 * to `onSearchSuccess`; `showSearchPage` takes that action, prices them and puts the page into the
 * state. Both turn to `fallBack` when nothing is left to show, which repeats the search once for
 * all products and uses `categoryWithoutProducts` in the state to know that it did. The request
 * action travels along in the payload, so the second step can still repeat it.
 */
import { call, put, type SagaGenerator, spawn } from 'typed-redux-saga';

import settings from '#settings';
import { ProductAnalytics } from '@/analytics/events/ProductAnalytics';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { isNotFound } from '@/core/http/refusal';
import { ProductFilterMapIn } from '@/core/models/fieldMaps';
import { ProductFilter } from '@/core/models/ProductFilter';
import { sellerFilter } from '@/core/models/products';
import { pushToResultAdega } from '@/core/navigation/adegaStack';
import { pushToResult } from '@/core/navigation/ecomStack';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { IS_RU } from '@/environments/brand';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';
import { fetchSponsoredProducts } from '@/features/catalogue/sponsoredProducts/actions';
import { EcomProductHelper } from '@/utils/EcomProductHelper';

import {
  categoryWithoutProducts,
  type fetchProducts,
  fetchProductsFailed,
  fetchProductsSuccess,
  hasLoadedAllProducts,
  hasSuggestedTerm,
  onSearchSuccess,
  setCategoryResultPage,
} from './actions';
import { createFiltersList, departmentFilters, formatFilters } from './filters';
import { priceFoundProducts } from './priceFoundProducts';
import { type FoundProduct, type SearchResponse, SearchService } from './SearchService';
import { selectSearch, selectSearchSettings } from './selectors';

type FetchProducts = ReturnType<typeof fetchProducts>;

const service = new SearchService();
const SPONSORED_SPACE = 'MOB_LR_PLR';
const EVERYTHING = '*';

/**
 * Keeps just the two fields that the pricing step receives; the rest of the found product is
 * dropped here.
 */
export const withTrackingId = ({ id, clickUrl }: FoundProduct) => ({
  id,
  trackingId: EcomProductHelper.getLinxTrackingId(clickUrl),
});

/** Builds the search query. The selected filters follow the one that every search of a shop contains. */
function* queryOf({ searchTerm, quantity, searchFilters, sortBy, isSearchByCategory }: FetchProducts['payload']) {
  const { filterDepartmentAdega = '', filterDepartmentRU = '' } = yield* select(selectSearchSettings);
  const isWineStore = (yield* select(selectCurrentRunning)) === ZOVEcomTypeEnum.ADEGA;
  // The page comes from the state and not from the action, so the same action loads another page
  // once `currentPage` has moved.
  const { currentPage } = yield* select(selectSearch);
  // The wine store is tested first, so it uses its own department even when `IS_RU` is true.
  const department = isWineStore ? filterDepartmentAdega : IS_RU ? filterDepartmentRU : '';
  // Optional keys are left out instead of being sent as undefined. `filter` is present in the wine
  // store and for `IS_RU` even if the customer selected nothing, because the department must still
  // limit the search.
  return {
    salesChannel: yield* select(selectSalesStoreId),
    terms: isSearchByCategory ? EVERYTHING : searchTerm,
    resultsPerPage: quantity,
    page: currentPage,
    ...(sortBy && { sortBy }),
    ...((searchFilters?.length || IS_RU || isWineStore) && { filter: departmentFilters(department, searchFilters) }),
  };
}

/**
 * Picks one of three service calls. A category search takes precedence over the search for
 * everything.
 */
function* fetchSearchPage(payload: FetchProducts['payload'], isForEverything: boolean): SagaGenerator<SearchResponse> {
  const query = yield* queryOf(payload);
  const { searchTerm, isSearchByCategory } = payload;
  yield* put(setCategoryResultPage({ isCategory: isSearchByCategory }));
  if (isSearchByCategory) {
    // The category goes in its own field, so the `terms` that `queryOf` set to `EVERYTHING` must
    // not be sent with it.
    const { terms: _terms, ...others } = query;
    return yield* call([service, service.searchProductsAdegaByCategory], { ...others, category: searchTerm });
  }
  // Both calls get the same query, so page, sort order and filters also apply to the fallback.
  return isForEverything
    ? yield* call([service, service.searchAllProducts], query)
    : yield* call([service, service.searchProducts], query);
}

/**
 * Shows all products when a search finds none. If there are none either, the selected filters exclude everything;
 * without filters the search has failed.
 */
function* fallBack(action: FetchProducts): SagaGenerator<void> {
  const { categoryWithoutProducts: isFallback, searchFilters: known } = yield* select(selectSearch);
  if (!isFallback) {
    // The flag must be set before the search is repeated. `searchProducts` reads it to ask for
    // everything, and a second empty answer reads it here to stop; otherwise the two would keep
    // calling each other.
    yield* put(categoryWithoutProducts());
    yield* call(searchProducts, action);
  } else if (action.payload.searchFilters?.length) {
    // Shows an empty page but passes on the filter groups already in the state, so the customer
    // can still see and undo the selection.
    yield* put(fetchProductsSuccess([], known));
    yield* put(hasLoadedAllProducts());
  } else {
    yield* put(fetchProductsFailed());
  }
}

/** Loads a page from the search service; its products have no prices yet. */
export function* searchProducts(action: FetchProducts): SagaGenerator<void> {
  const { searchTerm, searchFilters, isSearchByCategory, navigateToSearchResult, analyticsShowcaseData } =
    action.payload;
  // Read before the request, so the decisions below use the values from when the search began.
  const {
    currentPage,
    suggestedTerm,
    lastSearchTerm,
    categoryWithoutProducts: isFallback,
  } = yield* select(selectSearch);
  const isWineStore = (yield* select(selectCurrentRunning)) === ZOVEcomTypeEnum.ADEGA;
  const isFirstPage = currentPage === 1;

  // `put` only dispatches the action, so the search doesn't wait for the sponsored products.
  if (settings.IS_SPONSORED_ACTIVE && isFirstPage && !isWineStore) {
    yield* put(fetchSponsoredProducts(searchTerm, SPONSORED_SPACE, searchFilters));
  }

  let answer: SearchResponse;
  try {
    answer = yield* fetchSearchPage(action.payload, isFallback);
  } catch (error) {
    // For a search by term, "not found" means an empty result. In a category search it is an error
    // like the others and goes to the caller.
    if (!isNotFound(error) || isSearchByCategory) throw error;
    yield* fallBack(action);
    return;
  }
  // An error reported inside an answer is thrown outside the `try`, so it doesn't start the
  // fallback.
  if (answer.error) throw new Error(`the search service says ${JSON.stringify(answer.error)}`);

  const { queries, size, pagination } = answer;
  // An answer that isn't a correction puts null, which withdraws an earlier suggestion.
  yield* put(hasSuggestedTerm(queries?.queryType === 'corrected' ? (queries.processed ?? null) : null));
  // Only a missing list counts here. An empty array goes on to `showSearchPage`, which checks
  // again after pricing.
  if (isFirstPage && !answer.products) {
    yield* fallBack(action);
    return;
  }
  // `suggestedTerm` was read before this answer, so searching for the term suggested last time
  // doesn't open the result screen again.
  if (navigateToSearchResult && isFirstPage && searchTerm !== suggestedTerm) {
    if (isWineStore) yield* call(pushToResultAdega, lastSearchTerm, size, analyticsShowcaseData);
    else yield* call(pushToResult, lastSearchTerm, size);
  }

  const {
    filterIdBlockList = [],
    blockedFilterAdega,
    discountFilter,
    categoryFilter,
  } = yield* select(selectSearchSettings);
  // Builds a new array, since the block list belongs to the state and must not be changed in
  // place.
  const blocked = isWineStore && blockedFilterAdega ? [...filterIdBlockList, blockedFilterAdega] : filterIdBlockList;
  const groups = createFiltersList(answer.filters, blocked, discountFilter, categoryFilter) ?? [];
  yield* put(
    onSearchSuccess({
      productsFromLinx: (answer.products ?? []).map(withTrackingId),
      filters: groups.map((group) => new ProductFilter(group, ProductFilterMapIn)),
      pagination,
      fetchProductsAction: action,
      selectedFilters: searchFilters?.length ? formatFilters(searchFilters) : null,
    }),
  );
}

/** Adds the prices of the customer's store, and shows the products that it sells. */
export function* showSearchPage({ payload }: ReturnType<typeof onSearchSuccess>) {
  const { productsFromLinx, filters, pagination, fetchProductsAction, selectedFilters } = payload;
  const { searchTerm, isPagination, navigateToSearchResult, searchFilters } = fetchProductsAction.payload;
  const { soldByFilter } = yield* select(selectSearchSettings);
  // Can be empty although the service found products, hence the second check for an empty page
  // below.
  const products = yield* priceFoundProducts(productsFromLinx, sellerFilter(selectedFilters, soldByFilter));

  // A page without products of the store must not replace the pages before it.
  const hasOthers = isPagination && (yield* select(selectSearch)).searchResult.length > 0;
  if (products.length === 0 && !navigateToSearchResult && !hasOthers) {
    // This search was already for everything, so repeating it through `fallBack` would be
    // pointless; it is marked and failed at once.
    if (searchTerm === EVERYTHING) {
      yield* put(categoryWithoutProducts());
      yield* put(fetchProductsFailed());
    } else yield* fallBack(fetchProductsAction);
    return;
  }
  // Spawned, so an error in analytics can't keep the page from being shown. It starts before the
  // success action, and so reads `currentPage` before that action is handled.
  if (isPagination) yield* spawn(reportPage, products, searchTerm, searchFilters);
  yield* put(fetchProductsSuccess(products, filters));
  // An answer without `pagination` also counts as the last page.
  if (!pagination?.next) yield* put(hasLoadedAllProducts());
}

function* reportPage(
  productList: readonly Parameters<typeof fetchProductsSuccess>[0][number][],
  term: string,
  filters: FetchProducts['payload']['searchFilters'],
) {
  const { currentPage: page } = yield* select(selectSearch);
  const isWineStore = (yield* select(selectCurrentRunning)) === ZOVEcomTypeEnum.ADEGA;
  const appOrigin = isWineStore ? ZOVAppProductEnum.ADEGA : ZOVAppProductEnum.ECOM;
  ProductAnalytics.productsPagination({ productList, page, appOrigin });
  if (!isWineStore) ProductAnalytics.sponsoredSearch({ productList, page, appOrigin, term, filters });
}
