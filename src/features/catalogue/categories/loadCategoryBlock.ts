/*
 * Loads the first ten products of one department and stores them with the subcategories found in
 * the menu of the same response. The exported saga runs syncServingStore to its end before the
 * load starts, and wraps the load in cancelWhen with ACTION_SERVING_STORE_CHANGED. A department
 * without products puts an action for the next candidate instead of a result, so the search moves
 * on one department at a time.
 */
import { call, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { readProducts } from '@/core/models/readProducts';
import { SubCategory } from '@/core/models/SubCategory';
import { cancelWhen } from '@/core/saga';
import { select } from '@/core/state';
import { selectPriceQuery } from '@/features/catalogue/products/selectors';

import {
  ACTION_SERVING_STORE_CHANGED,
  type Department,
  type fetchSubCategoriesWithSubProducts,
  fetchSubCategoriesWithSubProductsFailed,
  fetchSubCategoriesWithSubProductsSuccess,
  hasLoadedAllCategories,
  nextCategory,
} from './actions';
import { categoriesService } from './CategoriesService';
import { syncServingStore } from './loadCategories';
import { selectNextDepartment } from './selectors';

const SUBCATEGORIES = 'SUBCATEGORY_IN_CATEGORY';

function* loadFirstProducts({ id, uiLink }: Department) {
  // The page settings follow the spread so that they win over a qt or page in the price query.
  const query = { ...(yield* select(selectPriceQuery)), qt: 10, page: 1 };
  const { content } = yield* call(
    [categoriesService, categoriesService.getProducts],
    ZOVEcomTypeEnum.STORE,
    uiLink ?? '',
    query,
  );
  const products = readProducts(content?.products);
  if (products.length === 0) {
    // The id goes to the selector so that it passes over this department, which the state may not
    // list as empty yet.
    const next = yield* select(selectNextDepartment, id);
    yield* put(next ? nextCategory(next, id) : hasLoadedAllCategories(id));
    return;
  }
  const filters = content?.sideBarMenu?.navList;
  const subcategories = filters?.find((section) => section.id === SUBCATEGORIES);
  // Products without this menu section are an error, while a section without navItemList just
  // gives no subcategories.
  if (!filters || !subcategories) throw new Error(`the category ${id} has no menu`);
  yield* put(
    fetchSubCategoriesWithSubProductsSuccess(
      (subcategories.navItemList ?? []).map((item) => Object.assign(new SubCategory(item), { parentLink: uiLink })),
      products,
      id,
      filters,
    ),
  );
}

/** Loads the first products of a department, or of the next department that has any. */
export function* loadCategoryBlock({ payload: { category } }: ReturnType<typeof fetchSubCategoriesWithSubProducts>) {
  yield* call(syncServingStore);
  const outdated = yield* call(cancelWhen(loadFirstProducts, ACTION_SERVING_STORE_CHANGED), category);
  // A load that was cut short has put no result of its own, so the failure is put here, without an
  // error.
  if (outdated) yield* put(fetchSubCategoriesWithSubProductsFailed(undefined));
}
