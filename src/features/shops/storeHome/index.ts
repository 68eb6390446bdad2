/*
 * Adds the home's page state, under the key `cms`, and its saga to the app.
 */
import { type Hub, runAll } from '@/core/hub';

import { CMSReducer } from './cms/CMSReducer';
import { cmsSaga } from './cms/cmsSaga';

export const storeHome: Hub = {
  reducers: { cms: CMSReducer },
  runSagas: runAll(() => [cmsSaga]),
};
