import { useEffect } from 'react';

import { BannerAnalytics } from '@/analytics/events/BannerAnalytics';

/** Reports the banners that a screen of the loyalty area shows. */
export function useBannerImpression(banners: readonly object[]) {
  useEffect(() => {
    if (banners.length > 0) BannerAnalytics.bannerImpression({ banners, isFidelity: true });
  }, [banners]);
}
