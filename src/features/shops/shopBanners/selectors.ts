import type { RootState } from '@/core/state';

/** What the shops' homes advertise. */
export const selectShopBanners = (state: RootState) => state.banners;
