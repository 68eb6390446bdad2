/*
 * Reads the banner state. The carousel and warning selectors return the stored value as it is,
 * while those built by `fetched` keep an unanswered list apart from an empty answer.
 */
import settings from '#settings';
import type { RootState } from '@/core/state';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';

import type { Banner } from './BannerService';

export const selectHomeCarouselBanners = (state: RootState) => state.bannersCore.homeCarouselBanners;
export const selectIsFetchingHomeCarousel = (state: RootState) => state.bannersCore.isFetchingHomeCarouselBanners;
export const selectWarningBanners = (state: RootState) => state.bannersCore.warningBanners;

type BannerList = 'homeBanners' | 'eventBanners' | 'eventsEcomBanners' | 'spotlightBanners' | 'warningBanners';

/** Selects a list; undefined before the first response. */
const fetched =
  (name: BannerList) =>
  ({ bannersCore }: RootState): readonly Banner[] | undefined =>
    bannersCore.answered[name] || bannersCore[name].length > 0 ? bannersCore[name] : undefined;

/**
 * With an empty list and no `answered` flag these give undefined; once the flag is set, the same
 * empty list is returned. A filled list is returned even without the flag.
 */
export const selectSpotlightBanners = fetched('spotlightBanners');
export const selectEventBanners = fetched('eventBanners');
export const selectEventsEcomBanners = fetched('eventsEcomBanners');
export const selectHomeBanners = fetched('homeBanners');

/** Store of the chosen delivery, or the brand's default store before the customer has chosen one. */
export const selectServingStoreId = (state: RootState) => selectSalesStoreId(state) || settings.STORE_ID;
