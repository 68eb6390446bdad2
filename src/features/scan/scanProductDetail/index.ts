/*
 * Bundles the reducer and saga of the product page for registration in the app's state.
 */
import { type Hub, runAll } from '@/core/hub';

import { ProductDetailReducer } from './ProductDetailReducer';
import { productDetailSaga } from './productDetailSaga';

export const scanProductDetail: Hub = {
  reducers: { scanProductDetail: ProductDetailReducer },
  runSagas: runAll(() => [productDetailSaga]),
};
