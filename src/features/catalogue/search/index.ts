/*
 * Registers the search reducer and saga, and offers the search state to others as `lastSearch`.
 */
import { type Hub, runAll } from '@/core/hub';

import { SearchReducer } from './SearchReducer';
import { searchSaga } from './searchSaga';

export const search: Hub = {
  reducers: { search: SearchReducer },
  runSagas: runAll(() => [searchSaga]),
  provides: { lastSearch: (state) => state.search },
};
