/*
 * Registers the home feature with the core hub: two reducers, the saga to run, and a selector
 * offered to others; persistence is requested for `home` alone.
 */
import { type Hub, runAll } from '@/core/hub';

import { HomeModulesReducer } from './HomeModulesReducer';
import { homeModulesSaga } from './homeModulesSaga';
import { HomeReducer } from './HomeReducer';
import { selectIsCourierInMenu } from './selectors';

export const homeModules: Hub = {
  reducers: { homeModules: HomeModulesReducer, home: HomeReducer },
  persisted: ['home'],
  runSagas: runAll(() => [homeModulesSaga]),
  provides: { isCourierInMenu: selectIsCourierInMenu },
};
