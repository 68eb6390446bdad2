/*
 * Keeps the leaflet pages in the store with a flag for a running request. Fetching raises the
 * flag, and success or failure lowers it.
 */
import {
  ACTION_FETCH_BANNERS,
  ACTION_FETCH_BANNERS_FAILED,
  ACTION_FETCH_BANNERS_SUCCESS,
  type PromotionsAction,
} from './actions';
import type { PromotionBanner } from './PromotionsService';

export interface PromotionsState {
  readonly banners: readonly PromotionBanner[];
  readonly isLoadingBanners: boolean;
}

declare module '@/core/state' {
  interface RootState {
    promotions: PromotionsState;
  }
}

const initial: PromotionsState = { banners: [], isLoadingBanners: false };

export function PromotionsReducer(state = initial, action: PromotionsAction): PromotionsState {
  switch (action.type) {
    case ACTION_FETCH_BANNERS:
      // Spreading the state keeps the old pages on screen during a reload.
      return { ...state, isLoadingBanners: true };
    case ACTION_FETCH_BANNERS_SUCCESS:
      // Replaces the whole list, so nothing of the earlier leaflet remains.
      return { banners: action.payload, isLoadingBanners: false };
    case ACTION_FETCH_BANNERS_FAILED:
      return { ...state, isLoadingBanners: false };
    default:
      return state;
  }
}
