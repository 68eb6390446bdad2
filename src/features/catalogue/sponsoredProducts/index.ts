/*
 * Registers the reducer and the saga of the sponsored products as one hub for the app.
 */
import { type Hub, runAll } from '@/core/hub';

import { SponsoredProductsReducer } from './SponsoredProductsReducer';
import { sponsoredProductsSaga } from './sponsoredProductsSaga';

export const sponsoredProducts: Hub = {
  reducers: { sponsoredProducts: SponsoredProductsReducer },
  runSagas: runAll(() => [sponsoredProductsSaga]),
};
