import type { Banner } from './BannerService';

/** Sorts by `order`. Banners without one come last. */
export const sortBanners = (banners: readonly Banner[]) =>
  banners.toSorted((a, b) => (a.order ?? Infinity) - (b.order ?? Infinity) || 0);
