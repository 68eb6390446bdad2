/*
 * Reports banner clicks, translated into the field names of their event, and banner impressions,
 * whose data passes through unchanged.
 */
import type { EventData } from '../EventData';
import { withSafeReports, report } from './report';

interface Click {
  readonly bannerName: string;
  readonly appOrigin: string | undefined;
  readonly type?: string | null;
}

export const BannerAnalytics = withSafeReports({
  // A missing type is sent as null, not as undefined.
  bannerClick: ({ bannerName, appOrigin, type = null }: Click) =>
    report('banner_click', { nome_banner: bannerName, app_origin: appOrigin, banner_type: type }),
  bannerImpression: (data: EventData['banner_impression']) => report('banner_impression', data),
});
