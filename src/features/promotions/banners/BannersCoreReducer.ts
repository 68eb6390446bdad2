/*
 * Keeps the banner lists of the app and records which of them have been answered. A request action
 * raises a loading flag where the list has one, and the result goes through withList, which stores
 * the list and marks it in the same step. Readers can thus tell an empty answer from a list still
 * awaited.
 */
import {
  ACTION_FETCH_EVENT_BANNERS,
  ACTION_FETCH_EVENT_BANNERS_SUCCESS,
  ACTION_FETCH_EVENTS_ECOM_BANNERS_SUCCESS,
  ACTION_FETCH_HOME_BANNERS,
  ACTION_FETCH_HOME_BANNERS_FAILED,
  ACTION_FETCH_HOME_BANNERS_SUCCESS,
  ACTION_FETCH_HOME_CAROUSEL_BANNERS,
  ACTION_FETCH_HOME_CAROUSEL_BANNERS_FAILURE,
  ACTION_FETCH_HOME_CAROUSEL_BANNERS_SUCCESS,
  ACTION_FETCH_SPOTLIGHT_BANNERS_SUCCESS,
  ACTION_FETCH_WARNING_BANNERS_SUCCESS,
  type BannersAction,
} from './actions';
import type { Banner, CatalogBanner } from './BannerService';

/**
 * These keys serve as state fields and as the names in answered, so a list added here can be
 * marked without further types.
 */
interface Lists {
  readonly homeBanners: readonly Banner[];
  readonly homeCarouselBanners: readonly CatalogBanner[];
  readonly eventsEcomBanners: readonly Banner[];
  readonly eventBanners: readonly Banner[];
  readonly spotlightBanners: readonly Banner[];
  readonly warningBanners: readonly Banner[];
}

export interface BannersCoreState extends Lists {
  readonly isFetchingHomeBanners: boolean;
  readonly isFetchingHomeCarouselBanners: boolean;
  readonly isFetchingEventBanners: boolean;
  readonly isFetchingEcomBanners: boolean;
  readonly isWarningDisabled: boolean;
  /** Lists with a response. An empty list is final only if it is in here. */
  readonly answered: Readonly<Partial<Record<keyof Lists, true>>>;
}

/**
 * Adds the slice to the shared RootState type, which lets selectors elsewhere read
 * state.bannersCore.
 */
declare module '@/core/state' {
  interface RootState {
    bannersCore: BannersCoreState;
  }
}

/**
 * All lists start empty and answered has no entry, which means that nothing is known yet.
 */
const initial: BannersCoreState = {
  homeBanners: [],
  homeCarouselBanners: [],
  eventsEcomBanners: [],
  eventBanners: [],
  spotlightBanners: [],
  warningBanners: [],
  isFetchingHomeBanners: false,
  isFetchingHomeCarouselBanners: false,
  isFetchingEventBanners: false,
  isFetchingEcomBanners: false,
  isWarningDisabled: false,
  answered: {},
};

/**
 * K ties the list's type to its name, so catalogue banners cannot end up in a list of plain ones.
 * Storing [] as eventBanners leaves that list empty but sets answered.eventBanners to true.
 */
const withList = <K extends keyof Lists>(state: BannersCoreState, name: K, banners: Lists[K]): BannersCoreState => ({
  ...state,
  [name]: banners,
  answered: { ...state.answered, [name]: true },
});

export function BannersCoreReducer(state = initial, action: BannersAction): BannersCoreState {
  switch (action.type) {
    case ACTION_FETCH_HOME_BANNERS:
      // The former list stays in place while a new one is on its way.
      return { ...state, isFetchingHomeBanners: true };
    case ACTION_FETCH_HOME_BANNERS_SUCCESS:
      // The flag has to follow the spread, which would otherwise bring back the true of the
      // running request.
      return { ...withList(state, 'homeBanners', action.payload.banners), isFetchingHomeBanners: false };
    // Keeps the list, by which the screen of all news notices the failure.
    case ACTION_FETCH_HOME_BANNERS_FAILED:
      // The payload is not read. If no request has succeeded before, the initial empty list now
      // counts as answered.
      return { ...withList(state, 'homeBanners', state.homeBanners), isFetchingHomeBanners: false };
    case ACTION_FETCH_HOME_CAROUSEL_BANNERS:
      return { ...state, isFetchingHomeCarouselBanners: true };
    case ACTION_FETCH_HOME_CAROUSEL_BANNERS_SUCCESS:
      return {
        ...withList(state, 'homeCarouselBanners', action.payload.banners),
        isFetchingHomeCarouselBanners: false,
      };
    case ACTION_FETCH_HOME_CAROUSEL_BANNERS_FAILURE:
      // Leaves both the list and its answered mark as they were, unlike the failure of the home
      // banners.
      return { ...state, isFetchingHomeCarouselBanners: false };
    case ACTION_FETCH_EVENT_BANNERS:
      return { ...state, isFetchingEventBanners: true };
    case ACTION_FETCH_EVENT_BANNERS_SUCCESS:
      return { ...withList(state, 'eventBanners', action.payload.banners), isFetchingEventBanners: false };
    case ACTION_FETCH_EVENTS_ECOM_BANNERS_SUCCESS:
      return withList(state, 'eventsEcomBanners', action.payload.banners);
    case ACTION_FETCH_SPOTLIGHT_BANNERS_SUCCESS:
      return withList(state, 'spotlightBanners', action.payload.banners);
    case ACTION_FETCH_WARNING_BANNERS_SUCCESS:
      return withList(state, 'warningBanners', action.payload.banners);
    default:
      // Returning the same object tells subscribers that nothing changed.
      return state;
  }
}
