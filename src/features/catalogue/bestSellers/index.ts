/*
 * Joins the reducer and the saga of the best sellers into one hub.
 */
import { type Hub, runAll } from '@/core/hub';

import { BestSellerReducer } from './BestSellerReducer';
import { loadBestSellerSaga } from './loadBestSellerSaga';

export const bestSellers: Hub = {
  reducers: { bestSellers: BestSellerReducer },
  runSagas: runAll(() => [loadBestSellerSaga]),
};
