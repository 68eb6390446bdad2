import { call, put, takeLatest } from 'typed-redux-saga';

import { readPricedProducts } from '@/core/models/readProducts';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { ProductService } from '@/features/catalogue/products/ProductService';
import { SearchService } from '@/features/catalogue/search/SearchService';

import {
  FETCH_PRODUCTS,
  type fetchProducts,
  fetchProductsFailed,
  fetchProductsSuccess,
  setHasLoadedAllProducts,
  setLoading,
} from './actions';
import { selectProductSearch } from './selectors';

/** Shop of the scheduled purchases, and the store that serves it. */
const SHOP = 'cp';
const STORE_ID = 501;

const search = new SearchService();
const prices = new ProductService();

function* handleFetchProducts({ payload }: ReturnType<typeof fetchProducts>) {
  const { searchTerm, quantity, isPagination } = payload.searchParams;
  yield* put(setLoading(true));
  try {
    const { nextStartIndexToFetch: page, searchResult } = yield* select(selectProductSearch);
    const query = { w: searchTerm, cnt: quantity, filter: `departments:${SHOP}`, srt: page * quantity };
    const { results } = yield* call(() => search.searchProducts(query));
    if (!results?.length) {
      yield* put(setHasLoadedAllProducts(true));
      // Clears the results of the previous term.
      if (!isPagination) yield* put(fetchProductsSuccess([]));
      return;
    }
    const skus = results.map(({ sku }) => sku);
    const { content } = yield* call(() => prices.productsFromSKU(skus, STORE_ID, SHOP));
    const found = readPricedProducts(content);
    yield* put(fetchProductsSuccess(isPagination ? [...searchResult, ...found] : found));
  } finally {
    yield* put(setLoading(false));
  }
}

export function* searchProductSaga() {
  yield* takeLatest(FETCH_PRODUCTS, guarded(handleFetchProducts, fetchProductsFailed));
}
