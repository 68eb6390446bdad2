/*
 * Bundles the reducers, the root saga and the `erpCode` function of the delivery options into one
 * object for the hub. The saga is handed over inside a function, not started here.
 */
import { type Hub, runAll } from '@/core/hub';
import { getErpCode } from '@/core/models/delivery';

import { DeliveryOptionsReducer } from './DeliveryOptionsReducer';
import { deliveryOptionsSaga } from './deliveryOptionsSaga';
import { DeliveryOptionsSelectReducer } from './DeliveryOptionsSelectReducer';
import { DynamicLinkReducer } from './DynamicLinkReducer';

export const deliveryOptions: Hub = {
  reducers: {
    deliveryOptions: DeliveryOptionsReducer,
    deliveryOptionsSelect: DeliveryOptionsSelectReducer,
    dynamicLink: DynamicLinkReducer,
  },
  runSagas: runAll(() => [deliveryOptionsSaga]),
  provides: { erpCode: getErpCode },
};
