/*
 * Registers the payment's reducer as `scanPayment`, and the saga that belongs to it.
 */
import { type Hub, runAll } from '@/core/hub';

import { PaymentReducer } from './PaymentReducer';
import { paymentSaga } from './sagas/paymentSaga';

export const scanPayment: Hub = {
  reducers: { scanPayment: PaymentReducer },
  runSagas: runAll(() => [paymentSaga]),
};
