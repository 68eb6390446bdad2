/*
 * Bundles the home modules' reducer and saga into one hub for the store.
 */
import { type Hub, runAll } from '@/core/hub';

import { HomeModulesReducer } from './HomeModulesReducer';
import { homeModulesSaga } from './homeModulesSaga';

export const homeModules: Hub = {
  reducers: { homeModules: HomeModulesReducer },
  runSagas: runAll(() => [homeModulesSaga]),
};
