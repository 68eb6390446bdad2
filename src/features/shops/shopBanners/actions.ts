import type { ActionsOf } from '@/core/ActionsOf';
import type { Banner } from '@/core/models/Banner';
import type { fetchAdegaHighlightBanners, fetchCozivoBanners, fetchSameHourBanners } from '@/core/shop/requests';

export const ACTION_LOAD_BANNER_SUCCESS = 'BANNER.LOAD_BANNER_SUCCESS';
export const ACTION_LOAD_BANNER_FAILED = 'BANNER.LOAD_BANNER_FAILED';
export const ACTION_FETCH_HIGHLIGHTS_ADEGA_SUCCESS = 'BANNER.ACTION_FETCH_HIGHLIGHTS_ADEGA_SUCCESS';
export const ACTION_FETCH_HIGHLIGHTS_ADEGA_FAILED = 'BANNER.ACTION_FETCH_HIGHLIGHTS_ADEGA_FAILED';
export const ACTION_FETCH_BLOCK_ADEGA = 'BANNER.ACTION_FETCH_BLOCK_ADEGA';
export const ACTION_FETCH_BLOCK_ADEGA_SUCCESS = 'BANNER.ACTION_FETCH_BLOCK_ADEGA_SUCCESS';
export const ACTION_FETCH_BLOCK_ADEGA_FAILED = 'BANNER.ACTION_FETCH_BLOCK_ADEGA_FAILED';
export const ACTION_FETCH_DIFFS_ADEGA = 'BANNER.ACTION_FETCH_DIFFS_ADEGA';
export const ACTION_FETCH_DIFFS_ADEGA_SUCCESS = 'BANNER.ACTION_FETCH_DIFFS_ADEGA_SUCCESS';
export const ACTION_FETCH_DIFFS_ADEGA_FAILED = 'BANNER.ACTION_FETCH_DIFFS_ADEGA_FAILED';
export const ACTION_FETCH_SAME_HOUR_BANNERS_SUCCESS = 'BANNER.ACTION_FETCH_SAME_HOUR_BANNERS_SUCCESS';
export const ACTION_FETCH_COZIVO_BANNERS_SUCCESS = 'BANNER.ACTION_FETCH_COZIVO_BANNERS_SUCCESS';

/** A banner of the same-hour or the meal-kit store. */
export interface CatalogBannerEntry {
  readonly name?: string | undefined;
  readonly accessibilityText?: string | undefined;
  readonly id?: string;
  /** URL of the picture. */
  readonly url?: string;
  /** Target of a press. */
  readonly link?: string;
}

export interface DepartmentBanners {
  readonly superBanners: readonly CatalogBannerEntry[];
  readonly slideBanners: readonly CatalogBannerEntry[];
}

type Banners = readonly Banner[];

export const loadBannersSuccess = (banners: Banners) =>
  ({ type: ACTION_LOAD_BANNER_SUCCESS, payload: banners }) as const;
export const loadBannersFailed = (error: unknown) => ({ type: ACTION_LOAD_BANNER_FAILED, payload: error }) as const;

export const fetchAdegaHighlightBannersSuccess = (banners: Banners) =>
  ({ type: ACTION_FETCH_HIGHLIGHTS_ADEGA_SUCCESS, payload: banners }) as const;
export const fetchAdegaHighlightBannersFailed = (error: unknown) =>
  ({ type: ACTION_FETCH_HIGHLIGHTS_ADEGA_FAILED, payload: error }) as const;

export const fetchAdegaBlockBanners = () => ({ type: ACTION_FETCH_BLOCK_ADEGA }) as const;
export const fetchAdegaBlockBannersSuccess = (banners: Banners) =>
  ({ type: ACTION_FETCH_BLOCK_ADEGA_SUCCESS, payload: banners }) as const;
export const fetchAdegaBlockBannersFailed = (error: unknown) =>
  ({ type: ACTION_FETCH_BLOCK_ADEGA_FAILED, payload: error }) as const;

export const fetchAdegaDiffsBanners = () => ({ type: ACTION_FETCH_DIFFS_ADEGA }) as const;
/** `banners` are the unchanged records of the response. */
export const fetchAdegaDiffsBannersSuccess = (banners: readonly object[]) =>
  ({ type: ACTION_FETCH_DIFFS_ADEGA_SUCCESS, payload: { banners } }) as const;
export const fetchAdegaDiffsBannersFailed = () => ({ type: ACTION_FETCH_DIFFS_ADEGA_FAILED }) as const;

export const fetchSameHourBannersSuccess = (banners: DepartmentBanners) =>
  ({ type: ACTION_FETCH_SAME_HOUR_BANNERS_SUCCESS, payload: { banners } }) as const;

export const fetchCozivoBannersSuccess = (banners: DepartmentBanners) =>
  ({ type: ACTION_FETCH_COZIVO_BANNERS_SUCCESS, payload: { banners } }) as const;

export type BannerAction =
  | ActionsOf<typeof import('./actions')>
  | ReturnType<typeof fetchAdegaHighlightBanners | typeof fetchSameHourBanners | typeof fetchCozivoBanners>;
