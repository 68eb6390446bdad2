/*
 * Joins the cart's reducer and its saga into one hub.
 */
import { type Hub, runAll } from '@/core/hub';

import { CartReducer } from './CartReducer';
import { cartSaga } from './sagas/cartSaga';

export const scanCart: Hub = {
  reducers: { scanCart: CartReducer },
  runSagas: runAll(() => [cartSaga]),
};
