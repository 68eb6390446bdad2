import { type Hub, runAll } from '@/core/hub';

import { BannerReducer } from './banners/BannerReducer';
import { bannerSaga } from './banners/bannerSaga';
import { CMSReducer } from './cms/CMSReducer';
import { cmsSaga } from './cms/cmsSaga';
import { StoreHomeReducer } from './StoreHomeReducer';

export const storeHome: Hub = {
  reducers: { storehome: StoreHomeReducer, cms: CMSReducer, banners: BannerReducer },
  runSagas: runAll(() => [cmsSaga, bannerSaga]),
};
