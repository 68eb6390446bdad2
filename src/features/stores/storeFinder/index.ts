/*
 * Registers the store slice, its persistence and its saga as one hub.
 */
import { type Hub, runAll } from '@/core/hub';

import { StoreReducer } from './StoreReducer';
import { storeSaga } from './storeSaga';

export const store: Hub = {
  reducers: { store: StoreReducer },
  persisted: ['store'],
  runSagas: runAll(() => [storeSaga]),
};
