/*
 * Connects the category and cart actions to their loaders. With takeLatest, a new action cancels
 * the loader still running for the same watcher, so an older answer cannot overwrite a newer one.
 * Loaders are wrapped in guarded, mostly with the creator of their failure action.
 */
import { takeLatest, throttle } from 'typed-redux-saga';

import { guarded } from '@/core/saga';
import { CREATE_SUCCESS, SELECT_SUCCESS } from '@/features/checkout/cart/actions';

import {
  ACTION_FETCH_CATEGORIES,
  ACTION_FETCH_CATEGORIES_ADEGA,
  ACTION_FETCH_CATEGORIES_ADEGA_SUCCESS,
  ACTION_FETCH_COZIVO_CATEGORY,
  ACTION_FETCH_ORDER_COZIVO_SUBCAT_PRODUCTS_SHOWCASE,
  ACTION_FETCH_SAME_HOUR_CATEGORIES,
  ACTION_FETCH_SUB_CATEGORIES,
  ACTION_NEXT_CATEGORY,
  ACTION_RESET_COZIVO_CATEGORY_PAGE,
  fetchCategorieOrderCozivoFailed,
  fetchCategoriesAdegaFailed,
  fetchCategoriesFailed,
  fetchCategoriesSameHourFailed,
  fetchOrderCozivoSubcatProductsFailed,
  fetchSubCategoriesWithSubProductsFailed,
} from './actions';
import { loadAdegaCategories, loadAdegaProducts } from './loadAdegaCategories';
import { loadCategories } from './loadCategories';
import { loadCategoryBlock } from './loadCategoryBlock';
import { loadCozivoHome, loadShowcases, resetShowcases } from './loadCozivoCategories';
import { loadSameHourCategories } from './loadSameHourCategories';

const THROTTLE_MS = 800;

export function* categoriesSaga() {
  // Shared by two watchers, which do not cancel each other's runs.
  const loadBlock = guarded(loadCategoryBlock, fetchSubCategoriesWithSubProductsFailed);
  yield* takeLatest(
    [CREATE_SUCCESS, SELECT_SUCCESS, ACTION_FETCH_CATEGORIES],
    guarded(loadCategories, fetchCategoriesFailed),
  );
  // Scrolling can ask repeatedly. The first request runs at once; of those within the next 800 ms,
  // only the latest is kept and runs afterwards.
  yield* throttle(THROTTLE_MS, ACTION_FETCH_SUB_CATEGORIES, loadBlock);
  yield* takeLatest(ACTION_NEXT_CATEGORY, loadBlock);
  yield* takeLatest(ACTION_FETCH_CATEGORIES_ADEGA, guarded(loadAdegaCategories, fetchCategoriesAdegaFailed));
  // Reducers handle an action before sagas do, so loadAdegaProducts already selects from the new
  // banners.
  yield* takeLatest(ACTION_FETCH_CATEGORIES_ADEGA_SUCCESS, guarded(loadAdegaProducts));
  yield* takeLatest(ACTION_FETCH_SAME_HOUR_CATEGORIES, guarded(loadSameHourCategories, fetchCategoriesSameHourFailed));
  yield* takeLatest(ACTION_FETCH_COZIVO_CATEGORY, guarded(loadCozivoHome, fetchCategorieOrderCozivoFailed));
  yield* takeLatest(
    ACTION_FETCH_ORDER_COZIVO_SUBCAT_PRODUCTS_SHOWCASE,
    guarded(loadShowcases, fetchOrderCozivoSubcatProductsFailed),
  );
  yield* takeLatest(ACTION_RESET_COZIVO_CATEGORY_PAGE, guarded(resetShowcases));
}
