/*
 * Loads the sponsored products for a search and reports them to analytics together with the
 * search's own results. For each fetch action two branches run side by side: one waits for both
 * successes and reports, the other asks the server and puts a success or a failure. The branches
 * meet only through dispatched actions, and a failure or a reset ends both. A newer fetch cancels
 * the one in progress.
 */
import { all, call, put, race, take, takeLatest } from 'typed-redux-saga';

import settings from '#settings';
import { ProductAnalytics } from '@/analytics/events/ProductAnalytics';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { readPricedProducts } from '@/core/models/readProducts';
import { guarded } from '@/core/saga';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';
import { ACTION_FETCH_PRODUCTS_SUCCESS, type fetchProductsSuccess } from '@/features/catalogue/search/actions';

import {
  ACTION_FETCH_SPONSORED_PRODUCTS,
  ACTION_FETCH_SPONSORED_PRODUCTS_FAILED,
  ACTION_FETCH_SPONSORED_PRODUCTS_SUCCESS,
  ACTION_RESET_SPONSORED_PRODUCTS,
  type fetchSponsoredProducts,
  fetchSponsoredProductsFailed,
  fetchSponsoredProductsSuccess,
} from './actions';
import { SponsoredProductsService } from './SponsoredProductsService';

type Requested = ReturnType<typeof fetchSponsoredProducts>;

const service = new SponsoredProductsService();
const MOST_SHOWN = 2;
const SUCCESS = 200;

function* loadProducts({ payload: { searchTerm, adSpaceId } }: Requested) {
  // This shop gets no sponsored products; the failure clears the loading flag and ends the race in
  // `loadSponsoredProducts`.
  if ((yield* select(selectCurrentRunning)) === ZOVEcomTypeEnum.SHOPGO) {
    yield* put(fetchSponsoredProductsFailed());
    return;
  }
  const user = yield* select(selectUser);
  const { code, content } = yield* call([service, service.getSponsoredProducts], {
    catalog: {
      brand: settings.BRAND,
      department: ZOVEcomTypeEnum.STORE,
      isRuvix: user?.ruvix,
      storeId: yield* select(selectSalesStoreId),
      sellType: null,
    },
    adServer: { adSpaceId, sourcePageNumber: 0, keyOrigin: searchTerm, offers: [] },
  });
  // `Number` accepts both 200 and '200', and a missing code becomes NaN and so a failure. Of five
  // products read, the first two are kept.
  yield* put(
    Number(code) === SUCCESS
      ? fetchSponsoredProductsSuccess(readPricedProducts(content).slice(0, MOST_SHOWN))
      : fetchSponsoredProductsFailed(),
  );
}

/** Reports the products of a search, once both its own and the sponsored ones have loaded. */
function* reportResult({ payload: { searchTerm: term, filters } }: Requested) {
  // The two actions may come in either order, but only those dispatched after this point count.
  const { found, sponsored } = yield* all({
    found: take<ReturnType<typeof fetchProductsSuccess>>(ACTION_FETCH_PRODUCTS_SUCCESS),
    sponsored: take<ReturnType<typeof fetchSponsoredProductsSuccess>>(ACTION_FETCH_SPONSORED_PRODUCTS_SUCCESS),
  });
  ProductAnalytics.sponsoredSearch({
    appOrigin: ZOVAppProductEnum.ECOM,
    term,
    filters,
    productList: [...sponsored.payload.sponsoredProducts, ...found.payload.results],
    page: 1,
  });
}

function* loadSponsoredProducts(action: Requested) {
  // `reportResult` stands first so that it already listens when `loadProducts` puts its result.
  // Without the `none` branch a failed load would leave it waiting for a success that doesn't
  // come.
  yield* race({
    done: all([call(reportResult, action), call(loadProducts, action)]),
    none: take([ACTION_FETCH_SPONSORED_PRODUCTS_FAILED, ACTION_RESET_SPONSORED_PRODUCTS]),
  });
}

export function* sponsoredProductsSaga() {
  yield* takeLatest(ACTION_FETCH_SPONSORED_PRODUCTS, guarded(loadSponsoredProducts, fetchSponsoredProductsFailed));
}
