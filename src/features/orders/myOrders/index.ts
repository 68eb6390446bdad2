/*
 * Registers the reducer under the `myOrders` state key, together with its saga.
 */
import { type Hub, runAll } from '@/core/hub';

import { MyOrdersReducer } from './MyOrdersReducer';
import { myOrdersSaga } from './myOrdersSaga';

export const myOrders: Hub = { reducers: { myOrders: MyOrdersReducer }, runSagas: runAll(() => [myOrdersSaga]) };
