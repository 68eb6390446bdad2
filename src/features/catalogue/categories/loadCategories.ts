import { call, put } from 'typed-redux-saga';

import { DepartmentCategoriesApiFilterEnum } from '@/core/enums/DepartmentCategoriesApiFilterEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';
import { Category } from '@/models/Category';
import { CozivoOrdersCategory } from '@/models/CozivoOrdersCategory';

import { fetchCategoriesSuccess, servingStoreChanged } from './actions';
import { categoriesService } from './CategoriesService';

/** What each store's categories become. */
export const DepartmentCategoryModelMap: {
  readonly [Running in ZOVEcomTypeEnum]?: typeof Category;
} & { readonly DEFAULT: typeof Category } = {
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: CozivoOrdersCategory,
  DEFAULT: Category,
};

/** The store that serves the customer. What was loaded from another is dropped. */
export function* syncServingStore() {
  const storeId = yield* select(selectSalesStoreId);
  const last = yield* select((state) => state.categories.servingStoreId);
  if (storeId !== last) yield* put(servingStoreChanged(storeId));
  return storeId;
}

/** A basket is of one store variant: its departments are the ones to show. */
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
