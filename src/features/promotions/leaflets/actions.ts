/*
 * Defines the actions of a leaflet request: the screen sends the fetch, and the saga answers with
 * the pages or a failure.
 */
import type { ActionsOf } from '@/core/ActionsOf';

import type { PromotionBanner } from './PromotionsService';

export const ACTION_FETCH_BANNERS = 'PROMOTIONS.FETCH_BANNERS';
export const ACTION_FETCH_BANNERS_SUCCESS = 'PROMOTIONS.FETCH_BANNERS_SUCCESS';
export const ACTION_FETCH_BANNERS_FAILED = 'PROMOTIONS.FETCH_BANNERS_FAILED';

export const fetchBanners = () => ({ type: ACTION_FETCH_BANNERS }) as const;
export const fetchBannersSuccess = (banners: readonly PromotionBanner[]) =>
  ({ type: ACTION_FETCH_BANNERS_SUCCESS, payload: banners }) as const;
export const fetchBannersFailed = () => ({ type: ACTION_FETCH_BANNERS_FAILED }) as const;

/**
 * Built from this module's own exports, whose literal types let the reducer narrow `payload`.
 */
export type PromotionsAction = ActionsOf<typeof import('./actions')>;
