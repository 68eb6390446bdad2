import { type Hub, runAll } from '@/core/hub';

import { DynamicLinkReducer } from './DynamicLinkReducer';
import { dynamicLinkSaga } from './dynamicLinkSaga';

export const dynamicLink: Hub = {
  reducers: { dynamicLink: DynamicLinkReducer },
  runSagas: runAll(() => [dynamicLinkSaga]),
};
