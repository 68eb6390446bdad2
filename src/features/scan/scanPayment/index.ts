import { type Hub, runAll } from '@/core/hub';

import { PaymentReducer } from './PaymentReducer';
import { paymentSaga } from './sagas/paymentSaga';
import { UNFINISHED_ORDER } from './sagas/unfinishedOrder';

export const scanPayment: Hub = {
  reducers: { scanPayment: PaymentReducer },
  runSagas: runAll(() => [paymentSaga]),
  customerKeys: [UNFINISHED_ORDER],
};
