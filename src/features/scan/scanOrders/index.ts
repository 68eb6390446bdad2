/*
 * Registers the purchases' reducer as scanOrders, along with the saga that fills it.
 */
import { type Hub, runAll } from '@/core/hub';

import { scanAndGoOrdersSaga } from './scanAndGoOrdersSaga';
import { ScanGoOrdersReducer } from './ScanGoOrdersReducer';

export const scanOrders: Hub = {
  reducers: { scanOrders: ScanGoOrdersReducer },
  runSagas: runAll(() => [scanAndGoOrdersSaga]),
};
