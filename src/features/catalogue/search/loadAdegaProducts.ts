import { all, call, put } from 'typed-redux-saga';

import { reportHandled } from '@/core/reporting/reportHandled';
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

function* loadNextCategory(): Generator<unknown, void, unknown> {
  const { nextCategoryWithProductsToFetch, isLoadingAdegaProducts } = yield* select(selectSearch);
  const category = yield* select((state) => selectWineCategories(state)[nextCategoryWithProductsToFetch]);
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
  const products = found.length > 0 ? yield* priceFoundProducts(found) : [];
  yield* put(fetchProductByCategorySuccess({ key: category.categoryName, products }));
  // Nothing new to scroll to: the categories after it would never be asked for.
  if (products.length === 0) yield* loadNextCategory();
}

/**
 * The first products of the wine store's next category that has any. Those that come after the home has begun anew may
 * be another store's.
 */
export function* loadAdegaCategoryProducts() {
  yield* call(cancelWhen(loadNextCategory, ACTION_FETCH_CATEGORIES_ADEGA));
}

function* findSample(categoryName: string) {
  try {
    const salesChannel = yield* select(selectSalesStoreId);
    const { products } = yield* call([service, service.searchProductsAdegaByCategory], {
      salesChannel,
      category: categoryName,
    });
    return { categoryName, found: (products ?? []).map(withTrackingId) };
  } catch (error) {
    // The others are shown without it.
    reportHandled(error, 'sample of a wine category');
    return undefined;
  }
}

/** Some products of each of the wine store's categories. */
export function* loadAdegaProductSamples() {
  yield* put(setProductSamplesInLoading(true));
  const categories = yield* select(selectWineCategories);
  const samples = yield* all(categories.map(({ categoryName }) => call(findSample, categoryName)));
  const found = samples.filter((sample) => sample !== undefined);
  const priced = yield* all(found.map((sample) => call(priceFoundProducts, sample.found)));
  yield* put(
    fetchProductSamplesSuccess(
      Object.fromEntries(found.map(({ categoryName }, index) => [categoryName, priced[index] ?? []])),
    ),
  );
}
