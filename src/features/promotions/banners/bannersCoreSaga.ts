/*
 * Fetches the banners of each kind and puts them into the store. Every kind has a worker that
 * starts on its fetch action, asks the service, often with the customer's position, and sends a
 * success action. Home and event banners may come from the settings file instead and are filtered
 * by date. The spotlight can use a request begun before the home opened, which is shared through
 * the module variable preloaded.
 */
import type { Action } from 'redux';
import { call, put, takeLatest } from 'typed-redux-saga';

import { PermissionsService } from '@/core/device/PermissionsService';
import { ZOVFeaturesEnum } from '@/core/enums/ZOVFeaturesEnum';
import { ZOVPermissionStatusEnum } from '@/core/enums/ZOVPermissionStatusEnum';
import { reportHandled } from '@/core/http/reportHandled';
import { SessionEnded } from '@/core/http/SessionEnded';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { prefetchImage } from '@/platform/image/CachedImage';
import { filterConfigDataByDate } from '@/utils/filterConfigDataByDate';

import {
  ACTION_FETCH_EVENT_BANNERS,
  ACTION_FETCH_EVENTS_ECOM_BANNERS,
  ACTION_FETCH_HOME_BANNERS,
  ACTION_FETCH_HOME_CAROUSEL_BANNERS,
  ACTION_FETCH_SPOTLIGHT_BANNERS,
  ACTION_FETCH_WARNING_BANNERS,
  fetchEventBannersSuccess,
  fetchEventsEcomBannersSuccess,
  fetchHomeBannersFailed,
  fetchHomeBannersSuccess,
  type fetchHomeCarouselBanners,
  fetchHomeCarouselBannersFailure,
  fetchHomeCarouselBannersSuccess,
  fetchSpotlightBannersSuccess,
  fetchWarningBannersSuccess,
} from './actions';
import { type Banner, type BannerKind, BannerService } from './BannerService';
import { selectServingStoreId } from './selectors';

type Banners = readonly Banner[];

const service = new BannerService();

/**
 * Anything but an array becomes an empty list, such as an error object sent with status 200.
 */
const listOf = <T>(answer: readonly T[] | undefined): readonly T[] => (Array.isArray(answer) ? answer : []);

/** Returns null without the location permission, and empty values while the position is unknown. */
function* findCoordinates() {
  const status = yield* call(PermissionsService.checkLocation);
  if (status !== ZOVPermissionStatusEnum.AUTHORIZED) return null;
  const { latitude, longitude } = yield* select((state) => state.location);
  return { latitude: latitude || '', longitude: longitude || '' };
}

/** Hides the section: a failed request counts as an empty list. Only an ended session is passed on. */
function none(error: unknown) {
  if (error instanceof SessionEnded) throw error;
  return [];
}

/**
 * Lets errors through; each caller decides what a failure means.
 */
function* requestBanners(kind: BannerKind) {
  const coordinates = yield* findCoordinates();
  return yield* call(() => service.getApiCoreBanners(kind, coordinates));
}

/**
 * The tolerant variant: a failure is reported and then yields an empty list, so the worker still
 * reaches its success action.
 */
function* fetchBannersOfKind(kind: BannerKind) {
  try {
    return yield* requestBanners(kind);
  } catch (error) {
    reportHandled(error, `banners: ${kind}`);
    return none(error);
  }
}

/**
 * Makes a worker that differs between kinds just in what it asks for and which action it sends.
 */
const fetchKind = (kind: BannerKind, succeeded: (banners: Banners) => Action) =>
  function* fetchBanners() {
    yield* put(succeeded(listOf(yield* fetchBannersOfKind(kind))));
  };

declare module '@/core/appSettings/types' {
  interface AppSettings {
    readonly banners_home?: Banners;
    readonly events?: Banners;
  }
}

/** Returns a worker for banners with a start and end date, which come from the back-end or from the settings file. */
const fetchScheduledBanners = (
  kind: BannerKind,
  setting: 'banners_home' | 'events',
  feature: ZOVFeaturesEnum,
  succeeded: (banners: Banners) => Action,
) =>
  function* fetchDatedBanners() {
    const { settings } = yield* select((state) => state.appSettings);
    const inSettings = listOf(settings?.[setting]);
    const { features } = settings ?? {};
    // The back-end is asked only if the feature is active. An error there is not caught here but
    // leaves the worker, for the guard around it to handle.
    const answer = features?.[feature]?.isActive ? yield* requestBanners(kind) : inSettings;
    // Filtering by date needs a features object, even an empty one, and a real array. Otherwise
    // the settings list goes out as it stands.
    const isDated = features && Array.isArray(answer);
    yield* put(succeeded(isDated ? filterConfigDataByDate(listOf(answer)) : inSettings));
  };

function* fetchCarousel({ payload: { groupId } }: ReturnType<typeof fetchHomeCarouselBanners>) {
  const storeId = yield* select(selectServingStoreId);
  // A missing results field and a failed request both give an empty list, so the worker normally
  // ends in success.
  const banners = yield* call(() =>
    service.getCatalogBanners({ groupId, storeId }).then(({ results }) => listOf(results), none),
  );
  yield* put(fetchHomeCarouselBannersSuccess(banners));
}

/** The start's request for the home's large banners, until the home takes it over. */
let preloaded: Promise<Banners> | undefined;

/**
 * Requests the home's large banners and the first one's picture before the home opens, whose own requests wait behind
 * those of its other sections.
 */
export const preloadSpotlightBanners = guarded(function* preloadBanners() {
  const coordinates = yield* findCoordinates();
  const request = service.getApiCoreBanners('spotlight', coordinates).then(listOf);
  // Stored before the wait below, so that the home can take over a request that is still under
  // way.
  preloaded = request;
  const [first] = yield* call(async () => request);
  // An empty list has no first banner and skips this. A picture that fails to load is ignored, as
  // it merely saves time later.
  if (first) yield* call(() => prefetchImage(first.image).catch(() => {}));
});

function* fetchSpotlight() {
  const request = preloaded;
  // Cleared before any waiting, so that the early answer serves once and a later refresh asks
  // anew.
  preloaded = undefined;
  // Undefined if nothing was preloaded, and an empty list if the early request failed.
  const early = yield* call(async () => request?.catch(() => []));
  // An early list with at least one banner saves the request; a missing, failed or empty one leads
  // to a new one.
  yield* put(fetchSpotlightBannersSuccess(early?.length ? early : listOf(yield* fetchBannersOfKind('spotlight'))));
}

const { BANNER_HOME_API, BANNER_EVENT_API } = ZOVFeaturesEnum;
const fetchHome = fetchScheduledBanners('home', 'banners_home', BANNER_HOME_API, fetchHomeBannersSuccess);
const fetchEvents = fetchScheduledBanners('events', 'events', BANNER_EVENT_API, fetchEventBannersSuccess);

/**
 * With takeLatest, a repeated action cancels the worker still running for it, so an older answer
 * cannot overwrite a newer one.
 */
export function* bannersCoreSaga() {
  yield* takeLatest(
    ACTION_FETCH_HOME_BANNERS,
    guarded(fetchHome, () => fetchHomeBannersFailed([])),
  );
  // Events have no failure action, so their fallback is a success with an empty list, which also
  // lowers the loading flag.
  yield* takeLatest(
    ACTION_FETCH_EVENT_BANNERS,
    guarded(fetchEvents, () => fetchEventBannersSuccess([])),
  );
  // Needs no fallback action, since fetchKind already turns a failed request into an empty list.
  yield* takeLatest(ACTION_FETCH_EVENTS_ECOM_BANNERS, guarded(fetchKind('events-ecom', fetchEventsEcomBannersSuccess)));
  yield* takeLatest(ACTION_FETCH_SPOTLIGHT_BANNERS, guarded(fetchSpotlight));
  yield* takeLatest(ACTION_FETCH_WARNING_BANNERS, guarded(fetchKind('modal-alert', fetchWarningBannersSuccess)));
  yield* takeLatest(ACTION_FETCH_HOME_CAROUSEL_BANNERS, guarded(fetchCarousel, fetchHomeCarouselBannersFailure));
}
