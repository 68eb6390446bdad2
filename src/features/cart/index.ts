/*
 * Bundles the reducers and sagas of the cart and its coupon into one hub, handed over together.
 */
import { type Hub, runAll } from '@/core/hub';

import { CartReducer } from './CartReducer';
import { cartSaga } from './cartSaga';
import { CouponReducer } from './coupon/CouponReducer';
import { couponSaga } from './coupon/couponSaga';

export const cart: Hub = {
  reducers: { cart: CartReducer, coupon: CouponReducer },
  runSagas: runAll(() => [cartSaga, couponSaga]),
};
