/*
 * Registers the saga of the delivery options; there are no reducers here.
 */
import { type Hub, runAll } from '@/core/hub';

import { deliveryOptionsSaga } from './deliveryOptionsSaga';

export const deliveryOptions: Hub = { reducers: {}, runSagas: runAll(() => [deliveryOptionsSaga]) };
