import { call, put } from 'typed-redux-saga';

import { DepartmentCategoriesApiFilterEnum } from '@/core/enums/DepartmentCategoriesApiFilterEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { Category } from '@/core/models/Category';
import { CozivoOrdersCategory } from '@/core/models/CozivoOrdersCategory';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';

import { fetchCategoriesSuccess, servingStoreChanged } from './actions';
import { categoriesService } from './CategoriesService';

/** Category model of each shop. */
export const DepartmentCategoryModelMap: {
  readonly [Running in ZOVEcomTypeEnum]?: typeof Category;
} & { readonly DEFAULT: typeof Category } = {
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: CozivoOrdersCategory,
  DEFAULT: Category,
};

/** Returns the store that serves the customer. Drops the loaded departments when it has changed. */
export function* syncServingStore() {
  const storeId = yield* select(selectSalesStoreId);
  const last = yield* select((state) => state.categories.servingStoreId);
  if (storeId !== last) yield* put(servingStoreChanged(storeId));
  return storeId;
}

/** Loads the departments of the current shop whenever a cart is created or selected. */
export function* loadCategories() {
  const storeId = yield* call(syncServingStore);
  const ecomType = (yield* select(selectCurrentRunning)) ?? ZOVEcomTypeEnum.STORE;
  const answer = yield* call([categoriesService, categoriesService.getCategories], {
    storeId,
    ecomType,
    ...DepartmentCategoriesApiFilterEnum[ecomType],
  });
  const Model = DepartmentCategoryModelMap[ecomType] ?? DepartmentCategoryModelMap.DEFAULT;
  yield* put(fetchCategoriesSuccess((answer.content ?? []).map((record) => new Model(record))));
}
