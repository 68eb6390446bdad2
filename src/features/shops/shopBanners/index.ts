import { type Hub, runAll } from '@/core/hub';

import { BannerReducer } from './BannerReducer';
import { bannerSaga } from './bannerSaga';

/** Banners on the homes of all four shops. */
export const shopBanners: Hub = { reducers: { banners: BannerReducer }, runSagas: runAll(() => [bannerSaga]) };
