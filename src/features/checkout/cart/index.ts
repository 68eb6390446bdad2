/*
 * Bundles the cart feature for the app's hub: the state slices for cart, coupon and showcase, the
 * sagas that fill them, and a selector that other features can use without importing from here.
 */
import { type Hub, runAll } from '@/core/hub';

import { CartReducer } from './CartReducer';
import { CouponReducer } from './coupon/CouponReducer';
import { couponSaga } from './coupon/couponSaga';
import { cartSaga } from './sagas/cartSaga';
import { selectIsCartShown } from './selectors';
import { ShowCaseReducer } from './showCase/ShowCaseReducer';
import { showCaseSaga } from './showCase/showCaseSaga';

export const cart: Hub = {
  reducers: { cart: CartReducer, coupon: CouponReducer, showCase: ShowCaseReducer },
  runSagas: runAll(() => [cartSaga, couponSaga, showCaseSaga]),
  provides: { isCartShown: selectIsCartShown },
};
