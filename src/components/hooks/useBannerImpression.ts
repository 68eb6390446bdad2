import { useEffect } from 'react';

import { BannerAnalytics } from '@/analytics/events/BannerAnalytics';

/** Reports the banners of the loyalty area that a screen shows. */
export function useBannerImpression(banners: readonly object[]) {
  useEffect(() => {
    if (banners.length > 0) BannerAnalytics.bannerImpression({ banners, isFidelity: true });
  }, [banners]);
}
