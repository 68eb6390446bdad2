/*
 * Drives the specials from opening to paging. Opening one raises the banner's loading flag, pushes
 * the screen of the right shop and puts `updateS3`, which starts both the menus and the products.
 * Filtering, sorting and clearing the filters restart the product list, and a throttled action
 * asks for further pages. Restarts and pages run in separate watchers, so a page has to be
 * cancelled explicitly when the list restarts.
 */
import type { Action } from 'redux';
import { call, delay, put, takeLatest, throttle } from 'typed-redux-saga';

import { pushToAdegaProductsEspecialList } from '@/core/navigation/adegaStack';
import { pushToProductsEspecialList } from '@/core/navigation/ecomStack';
import { setNavigationParams } from '@/core/navigation/navigate';
import { guarded, cancelWhen } from '@/core/saga';
import { select } from '@/core/state';

import {
  ACTION_CLEAR_DATA,
  ACTION_CLEAR_FILTERS,
  ACTION_FETCH_S3,
  ACTION_FETCH_S3_ADEGA,
  ACTION_FETCH_SPECIAL_PRODUCTS,
  ACTION_FILTER_PRODUCTS,
  ACTION_SORT_PRODUCTS,
  ACTION_UPDATE_S3,
  type fetchS3,
  type fetchS3Adega,
  fetchS3Failed,
  fetchSpecialProductsFailed,
  setBannerInLoading,
  updateS3,
} from './actions';
import { loadSpecialMenus } from './loadSpecialMenus';
import { loadSpecialProducts } from './loadSpecialProducts';

const THROTTLE_MS = 800;
/** Actions that restart the list: pages requested before them are dropped. */
const RESTARTS = [
  ACTION_UPDATE_S3,
  ACTION_FILTER_PRODUCTS,
  ACTION_CLEAR_FILTERS,
  ACTION_SORT_PRODUCTS,
  ACTION_CLEAR_DATA,
];

function* openSpecialProducts({ payload: { category, analyticsShowcaseData } }: ReturnType<typeof fetchS3>) {
  yield* put(setBannerInLoading(true));
  pushToProductsEspecialList({ analyticsShowcaseData });
  setNavigationParams({ analyticParams: { category } });
  yield* put(updateS3(category));
}

function* openAdegaSpecialProducts({ payload: { category, analyticsShowcaseData } }: ReturnType<typeof fetchS3Adega>) {
  yield* put(setBannerInLoading(true));
  pushToAdegaProductsEspecialList(analyticsShowcaseData ?? undefined);
  setNavigationParams({ analyticParams: { category } });
  yield* put(updateS3(category));
}

/**
 * Clearing the data is among the restarts only so that a load in progress is cancelled; nothing is
 * loaded after it.
 */
function* restartList({ type }: Action) {
  if (type === ACTION_CLEAR_DATA) return;
  // One press may clear the filters and the sort order, but should load the list only once.
  yield* delay(0);
  yield* call(loadSpecialProducts);
}

function* loadNextPage() {
  // The list was restarted while this action was throttled.
  if (!(yield* select(({ specialProduct }) => specialProduct.isFetchingMoreProducts))) return;
  yield* call(cancelWhen(loadSpecialProducts, RESTARTS));
}

export function* productSpecialSaga() {
  yield* takeLatest(ACTION_FETCH_S3, guarded(openSpecialProducts));
  yield* takeLatest(ACTION_FETCH_S3_ADEGA, guarded(openAdegaSpecialProducts));
  yield* takeLatest(ACTION_UPDATE_S3, guarded(loadSpecialMenus, fetchS3Failed));
  // A restart that arrives during `delay(0)` or during the request replaces the one before it.
  yield* takeLatest(RESTARTS, guarded(restartList, fetchSpecialProductsFailed));
  // `throttle` takes the first request at once and keeps the latest one made within the 800 ms for
  // afterwards.
  yield* throttle(THROTTLE_MS, ACTION_FETCH_SPECIAL_PRODUCTS, guarded(loadNextPage, fetchSpecialProductsFailed));
}
