/*
 * Joins the slice's reducer and saga into one hub, under the state key `preferences`.
 */
import { type Hub, runAll } from '@/core/hub';

import { PreferencesReducer } from './PreferencesReducer';
import { preferencesSaga } from './preferencesSaga';

export const preferences: Hub = {
  reducers: { preferences: PreferencesReducer },
  runSagas: runAll(() => [preferencesSaga]),
};
