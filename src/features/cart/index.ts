import { type Hub, runAll } from '@/core/hub';

import { CartReducer } from './CartReducer';
import { cartSaga } from './cartSaga';

export const cart: Hub = { reducers: { cart: CartReducer }, runSagas: runAll(() => [cartSaga]) };
