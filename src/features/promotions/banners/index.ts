/*
 * Joins the banner reducer, mounted under `bannersCore`, and its saga into one hub.
 */
import { type Hub, runAll } from '@/core/hub';

import { BannersCoreReducer } from './BannersCoreReducer';
import { bannersCoreSaga } from './bannersCoreSaga';

export const banners: Hub = {
  reducers: { bannersCore: BannersCoreReducer },
  runSagas: runAll(() => [bannersCoreSaga]),
};
