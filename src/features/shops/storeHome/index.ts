import { type Hub, runAll } from '@/core/hub';

import { CMSReducer } from './cms/CMSReducer';
import { cmsSaga } from './cms/cmsSaga';
import { StoreHomeReducer } from './StoreHomeReducer';

export const storeHome: Hub = {
  reducers: { storehome: StoreHomeReducer, cms: CMSReducer },
  runSagas: runAll(() => [cmsSaga]),
};
