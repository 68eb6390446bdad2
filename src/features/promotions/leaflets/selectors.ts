/*
 * Reads the leaflet slice for the screen, returning the stored list itself, uncopied.
 */
import type { RootState } from '@/core/state';

export const selectPromotionBanners = (state: RootState) => state.promotions.banners;
export const selectArePromotionsLoading = (state: RootState) => state.promotions.isLoadingBanners;
