/*
 * Registers the reducer and the saga of the specials as one hub for the app.
 */
import { type Hub, runAll } from '@/core/hub';

import { productSpecialSaga } from './productSpecialSaga';
import { SpecialProductReducer } from './SpecialProductReducer';

export const specialProduct: Hub = {
  reducers: { specialProduct: SpecialProductReducer },
  runSagas: runAll(() => [productSpecialSaga]),
};
