import type { Banner } from '@/core/models/Banner';
import { ACTION_FETCH_COZIVO_BANNERS, ACTION_FETCH_SAME_HOUR_BANNERS } from '@/core/shop/requests';

import {
  ACTION_FETCH_BLOCK_ADEGA_SUCCESS,
  ACTION_FETCH_COZIVO_BANNERS_SUCCESS,
  ACTION_FETCH_DIFFS_ADEGA_FAILED,
  ACTION_FETCH_DIFFS_ADEGA_SUCCESS,
  ACTION_FETCH_HIGHLIGHTS_ADEGA_SUCCESS,
  ACTION_FETCH_SAME_HOUR_BANNERS_SUCCESS,
  ACTION_LOAD_BANNER_SUCCESS,
  type BannerAction,
  type DepartmentBanners,
} from './actions';

export interface ShopBannersState extends DepartmentBanners {
  /** Carousel of the grocery store. */
  readonly banner: readonly Banner[];
  /** Carousel, block banners (one or two) and advantages of the wine store. */
  readonly highlightBanners: readonly Banner[];
  readonly blockBanners: readonly Banner[];
  readonly diffsBanners: readonly object[];
  /** Action that requested `superBanners` and `slideBanners`, which two stores share. */
  readonly departmentRequest: string | null;
}

declare module '@/core/state' {
  interface RootState {
    banners: ShopBannersState;
  }
}

const initial: ShopBannersState = {
  banner: [],
  highlightBanners: [],
  blockBanners: [],
  diffsBanners: [],
  superBanners: [],
  slideBanners: [],
  departmentRequest: null,
};

export function BannerReducer(state = initial, action: BannerAction): ShopBannersState {
  switch (action.type) {
    case ACTION_LOAD_BANNER_SUCCESS:
      return { ...state, banner: action.payload };
    case ACTION_FETCH_HIGHLIGHTS_ADEGA_SUCCESS:
      return { ...state, highlightBanners: action.payload };
    case ACTION_FETCH_BLOCK_ADEGA_SUCCESS:
      return { ...state, blockBanners: action.payload };
    case ACTION_FETCH_DIFFS_ADEGA_SUCCESS:
      return { ...state, diffsBanners: action.payload.banners };
    case ACTION_FETCH_DIFFS_ADEGA_FAILED:
      return { ...state, diffsBanners: [] };
    case ACTION_FETCH_SAME_HOUR_BANNERS:
    case ACTION_FETCH_COZIVO_BANNERS:
      // On a slow line the store would open with the banners of the other one.
      return action.type === state.departmentRequest
        ? state
        : { ...state, superBanners: [], slideBanners: [], departmentRequest: action.type };
    case ACTION_FETCH_SAME_HOUR_BANNERS_SUCCESS:
    case ACTION_FETCH_COZIVO_BANNERS_SUCCESS:
      return { ...state, ...action.payload.banners };
    default:
      return state;
  }
}
