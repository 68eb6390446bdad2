/*
 * Bundles the product page's reducer and saga into one hub, and provides its error flag as
 * `hasProductError`.
 */
import { type Hub, runAll } from '@/core/hub';

import { ProductDetailReducer } from './ProductDetailReducer';
import { productDetailSaga } from './productDetailSaga';

export const productDetail: Hub = {
  reducers: { productDetail: ProductDetailReducer },
  runSagas: runAll(() => [productDetailSaga]),
  provides: { hasProductError: ({ productDetail: { error } }) => error },
};
