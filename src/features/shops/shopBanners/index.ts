import { type Hub, runAll } from '@/core/hub';

import { BannerReducer } from './BannerReducer';
import { bannerSaga } from './bannerSaga';

/** What the homes of all four shops advertise. */
export const shopBanners: Hub = { reducers: { banners: BannerReducer }, runSagas: runAll(() => [bannerSaga]) };
