/*
 * Offers the payment reducer to the hub under the key payment.
 */
import { type Hub, runAll } from '@/core/hub';

import { PaymentReducer } from './PaymentReducer';

export const payment: Hub = {
  reducers: { payment: PaymentReducer },
  runSagas: runAll(() => []),
};
