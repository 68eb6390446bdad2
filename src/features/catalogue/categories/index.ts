import { type Hub, runAll } from '@/core/hub';

import { CategoriesReducer } from './CategoriesReducer';
import { categoriesSaga } from './categoriesSaga';

export const categories: Hub = {
  reducers: { categories: CategoriesReducer },
  runSagas: runAll(() => [categoriesSaga]),
};
