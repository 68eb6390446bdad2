import type { RootState } from '@/core/state';

export const selectShopBanners = (state: RootState) => state.banners;
