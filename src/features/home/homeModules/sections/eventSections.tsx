/*
 * Two home sections that each fetch their own banners, pass them to the impression hook and render
 * them with the same list component.
 */
import { useBannerImpression } from '@/components/hooks/useBannerImpression';
import { fetchEventBanners, fetchEventsEcomBanners } from '@/features/promotions/banners/actions';
import { selectEventBanners, selectEventsEcomBanners } from '@/features/promotions/banners/selectors';

import { ListBannerDefaultComponent } from './ListBannerDefaultComponent';
import { useBanners } from './useBanners';

const none: readonly never[] = [];

/** No placeholder while loading: on most days there is no event. */
export function EventsBannerSectionConnected() {
  const banners = useBanners(selectEventBanners, fetchEventBanners);
  useBannerImpression(banners ?? none);
  return banners?.length ? <ListBannerDefaultComponent banners={banners} /> : null;
}

export function EventsEcomBannerSectionConnected() {
  const banners = useBanners(selectEventsEcomBanners, fetchEventsEcomBanners);
  useBannerImpression(banners ?? none);
  // Only a loaded, empty list hides this section. While the banners are undefined the list
  // component is rendered without them, unlike in the section above.
  return banners?.length === 0 ? null : <ListBannerDefaultComponent banners={banners} />;
}
