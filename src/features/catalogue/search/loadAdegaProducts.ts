/*
 * Loads wines for the wine store's home in two ways: the products of one category at a time, and a
 * sample of all categories at once. Both ask the search service, add tracking ids, have the
 * products priced and put them into the search state by category name. The first way keeps its
 * position in that state, so it carries on where the last call stopped.
 */
import { all, call, put } from 'typed-redux-saga';

import { reportHandled } from '@/core/http/reportHandled';
import { cancelWhen } from '@/core/saga';
import { select } from '@/core/state';
import { ACTION_FETCH_CATEGORIES_ADEGA } from '@/features/catalogue/categories/actions';
import { selectWineCategories } from '@/features/catalogue/categories/selectors';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';

import {
  fetchProductByCategorySuccess,
  fetchProductSamplesSuccess,
  setAdegaProductsIsLoading,
  setProductSamplesInLoading,
} from './actions';
import { priceFoundProducts } from './priceFoundProducts';
import { SearchService } from './SearchService';
import { withTrackingId } from './searchSteps';
import { selectSearch, selectSearchSettings } from './selectors';

const service = new SearchService();
const PRODUCTS_OF_CATEGORY = 5;

/**
 * Calls itself until a category has products or none are left. With Tintos empty at index 0, it
 * goes on to index 1 in the same run.
 */
function* loadNextCategory(): Generator<unknown, void, unknown> {
  const { nextCategoryWithProductsToFetch, isLoadingAdegaProducts } = yield* select(selectSearch);
  const category = yield* select((state) => selectWineCategories(state)[nextCategoryWithProductsToFetch]);
  // An index past the last category gives undefined, which ends the loading. The flag keeps two
  // runs from fetching the same category.
  if (!category || isLoadingAdegaProducts) return;

  yield* put(setAdegaProductsIsLoading(true));
  const { filterDepartmentAdega } = yield* select(selectSearchSettings);
  const answer = yield* call([service, service.searchProductsAdegaByCategory], {
    salesChannel: yield* select(selectSalesStoreId),
    category: category.categoryName,
    resultsPerPage: PRODUCTS_OF_CATEGORY,
    filter: filterDepartmentAdega,
  });
  const found = (answer.products ?? []).map(withTrackingId);
  // Pricing is skipped when nothing was found.
  const products = found.length > 0 ? yield* priceFoundProducts(found) : [];
  // Must come before the recursive call, which relies on the index having moved on and the loading
  // flag being cleared; otherwise it would stop at the check above.
  yield* put(fetchProductByCategorySuccess({ key: category.categoryName, products }));
  // An empty category can't be scrolled, and scrolling is what loads the next one.
  if (products.length === 0) yield* loadNextCategory();
}

/**
 * Loads the first products of the wine store's next category that has any. Cancelled when the home reloads, since the
 * products may be from another store.
 */
export function* loadAdegaCategoryProducts() {
  yield* call(cancelWhen(loadNextCategory, ACTION_FETCH_CATEGORIES_ADEGA));
}

/**
 * Catches its own errors, since one failing call would make `all` abort the samples of the other
 * categories. Undefined marks a failed category, while an empty `found` means that it has no
 * wines.
 */
function* findSample(categoryName: string) {
  try {
    const salesChannel = yield* select(selectSalesStoreId);
    const { products } = yield* call([service, service.searchProductsAdegaByCategory], {
      salesChannel,
      category: categoryName,
    });
    return { categoryName, found: (products ?? []).map(withTrackingId) };
  } catch (error) {
    // The other categories are shown without this one.
    reportHandled(error, 'sample of a wine category');
    return undefined;
  }
}

/** Loads some products of each category of the wine store. */
export function* loadAdegaProductSamples() {
  yield* put(setProductSamplesInLoading(true));
  const categories = yield* select(selectWineCategories);
  const samples = yield* all(categories.map(({ categoryName }) => call(findSample, categoryName)));
  const found = samples.filter((sample) => sample !== undefined);
  // `all` keeps the order of its calls, so `priced[index]` belongs to `found[index]`. Failed
  // samples have to be filtered out before this, or the positions would shift.
  const priced = yield* all(found.map((sample) => call(priceFoundProducts, sample.found)));
  yield* put(
    fetchProductSamplesSuccess(
      Object.fromEntries(found.map(({ categoryName }, index) => [categoryName, priced[index] ?? []])),
    ),
  );
}
