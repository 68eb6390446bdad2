/*
 * Registers the preview's reducer under the scanProduct state key together with its saga.
 */
import { type Hub, runAll } from '@/core/hub';

import { ScanProductReducer } from './ScanProductReducer';
import { scanProductSaga } from './scanProductSaga';

export const scanProduct: Hub = {
  reducers: { scanProduct: ScanProductReducer },
  runSagas: runAll(() => [scanProductSaga]),
};
