/*
 * Bundles the reducer and the saga, so that the app can plug them in together.
 */
import { type Hub, runAll } from '@/core/hub';

import { AvaiableFeaturesReducer } from './AvaiableFeaturesReducer';
import { avaiableFeaturesSaga } from './avaiableFeaturesSaga';

export const avaiableFeatures: Hub = {
  reducers: { avaiableFeatures: AvaiableFeaturesReducer },
  runSagas: runAll(() => [avaiableFeaturesSaga]),
};
