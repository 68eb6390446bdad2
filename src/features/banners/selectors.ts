/*
 * Gives screens the banner lists and the id of the store that serves the customer. The lists made
 * by `fetched` tell "no answer yet" (undefined) from "answered with nothing" (an empty array), so
 * a screen can keep its placeholder in the first case and collapse in the second.
 */
import settings from '#settings';
import type { RootState } from '@/core/state';
import { whichDelivery } from '@/utils/delivery';

import type { Banner } from './BannerService';

export const selectHomeCarouselBanners = (state: RootState) => state.bannersCore.homeCarouselBanners;
export const selectIsFetchingHomeCarousel = (state: RootState) => state.bannersCore.isFetchingHomeCarouselBanners;
export const selectWarningBanners = (state: RootState) => state.bannersCore.warningBanners;

type BannerList = 'homeBanners' | 'eventBanners' | 'eventsEcomBanners' | 'spotlightBanners' | 'warningBanners';

/** The banners of a list; nothing before the first answer. */
const fetched =
  (name: BannerList) =>
  ({ bannersCore }: RootState): readonly Banner[] | undefined =>
    bannersCore.answered[name] || bannersCore[name].length > 0 ? bannersCore[name] : undefined;

export const selectSpotlightBanners = fetched('spotlightBanners');
export const selectEventBanners = fetched('eventBanners');
export const selectEventsEcomBanners = fetched('eventsEcomBanners');
export const selectHomeBanners = fetched('homeBanners');

/**
 * Every part is optional, so the selector also works on a state in which these slices are absent.
 */
interface ShopState {
  readonly deliveryOptions?: {
    readonly deliveryOption?: { readonly type?: string | null; readonly storeId?: number | string } | null;
  };
  readonly store?: { readonly currentStore?: { readonly storeId?: number | string } | null };
}

/** The store that serves the customer, or the brand's own before they chose how to get their order. */
export function selectServingStoreId(state: object) {
  const { deliveryOptions, store } = state as ShopState;
  const option = deliveryOptions?.deliveryOption;
  // Without a chosen option `whichDelivery` isn't called. The `||` also sends an id of 0 or an
  // empty string to the store of the settings.
  return (option && whichDelivery(store?.currentStore, option)?.storeId) || settings.STORE_ID;
}
