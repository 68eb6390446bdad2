/*
 * Joins the reducer of the payment state and its saga into one hub.
 */
import { type Hub, runAll } from '@/core/hub';

import { PaymentReducer } from './PaymentReducer';
import { paymentSaga } from './paymentSaga';

export const payment: Hub = {
  reducers: { payment: PaymentReducer },
  runSagas: runAll(() => [paymentSaga]),
};
