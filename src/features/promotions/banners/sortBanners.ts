import type { Banner } from './BannerService';

/** Banners without a place come last; those of the same place stay as they were. */
export const sortBanners = (banners: readonly Banner[]) =>
  banners.toSorted((a, b) => (a.order ?? Infinity) - (b.order ?? Infinity) || 0);
