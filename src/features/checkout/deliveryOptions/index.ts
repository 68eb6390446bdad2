import { type Hub, runAll } from '@/core/hub';

import { DeliveryOptionsReducer } from './DeliveryOptionsReducer';
import { deliveryOptionsSaga } from './deliveryOptionsSaga';
import { DeliveryOptionsSelectReducer } from './DeliveryOptionsSelectReducer';

export const deliveryOptions: Hub = {
  reducers: { deliveryOptions: DeliveryOptionsReducer, deliveryOptionsSelect: DeliveryOptionsSelectReducer },
  runSagas: runAll(() => [deliveryOptionsSaga]),
};
