/*
 * Bundles the two category reducers and the saga into the hub that the app registers.
 */
import { type Hub, runAll } from '@/core/hub';

import { CategoriesReducer } from './CategoriesReducer';
import { categoriesSaga } from './categoriesSaga';
import { StoreHomeReducer } from './StoreHomeReducer';

export const categories: Hub = {
  reducers: { categories: CategoriesReducer, storehome: StoreHomeReducer },
  runSagas: runAll(() => [categoriesSaga]),
};
