/*
 * Bundles the store's reducer with the sagas that open its cart and its first screen.
 */
import { type Hub, runAll } from '@/core/hub';

import { preferencesSaga } from './entry/preferencesSaga';
import { StoreReducer } from './StoreReducer';
import { storeSaga } from './storeSaga';

export const scanStore: Hub = {
  reducers: { scanStore: StoreReducer },
  runSagas: runAll(() => [storeSaga, preferencesSaga]),
};
