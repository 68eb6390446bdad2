/*
 * Defines the messages by which screens, the banner saga and the reducer talk about banners. A
 * plain fetch action starts a saga worker, which ends by sending the matching success or failure
 * action with the list to store. The const assertions keep each type a literal, which lets the
 * reducer's switch find the right payload for each case.
 */
import type { ActionsOf } from '@/core/ActionsOf';

import type { Banner, CatalogBanner } from './BannerService';

/**
 * The home banners and the carousel have a failure action of their own; the other kinds report a
 * failure as a success with an empty list.
 */
export const ACTION_FETCH_HOME_BANNERS = 'BANNERS.FETCH_HOME_BANNERS';
export const ACTION_FETCH_HOME_BANNERS_SUCCESS = 'BANNERS.FETCH_HOME_BANNERS_SUCCESS';
export const ACTION_FETCH_HOME_BANNERS_FAILED = 'BANNERS.FETCH_HOME_BANNERS_FAILED';
export const ACTION_FETCH_HOME_CAROUSEL_BANNERS = 'BANNERS.FETCH_HOME_CAROUSEL_BANNERS';
export const ACTION_FETCH_HOME_CAROUSEL_BANNERS_SUCCESS = 'BANNERS.FETCH_HOME_CAROUSEL_BANNERS_SUCCESS';
export const ACTION_FETCH_HOME_CAROUSEL_BANNERS_FAILURE = 'BANNERS.FETCH_HOME_CAROUSEL_BANNERS_FAILURE';
export const ACTION_FETCH_EVENT_BANNERS = 'BANNERS.FETCH_EVENT_BANNERS';
export const ACTION_FETCH_EVENT_BANNERS_SUCCESS = 'BANNERS.FETCH_EVENT_BANNERS_SUCCESS';
export const ACTION_FETCH_EVENTS_ECOM_BANNERS = 'BANNERS.FETCH_EVENTS_ECOM_BANNERS';
export const ACTION_FETCH_EVENTS_ECOM_BANNERS_SUCCESS = 'BANNERS.FETCH_EVENTS_ECOM_BANNERS_SUCCESS';
export const ACTION_FETCH_SPOTLIGHT_BANNERS = 'BANNERS.FETCH_SPOTLIGHT_BANNERS';
export const ACTION_FETCH_SPOTLIGHT_BANNERS_SUCCESS = 'BANNERS.FETCH_SPOTLIGHT_BANNERS_SUCCESS';
export const ACTION_FETCH_WARNING_BANNERS = 'BANNERS.FETCH_WARNING_BANNERS';
export const ACTION_FETCH_WARNING_BANNERS_SUCCESS = 'BANNERS.FETCH_WARNING_BANNERS_SUCCESS';

type Banners = readonly Banner[];

export const fetchHomeBanners = () => ({ type: ACTION_FETCH_HOME_BANNERS }) as const;
export const fetchHomeBannersSuccess = (banners: Banners) =>
  ({ type: ACTION_FETCH_HOME_BANNERS_SUCCESS, payload: { banners } }) as const;
/**
 * The saga passes an empty list here, and the reducer keeps the one it has.
 */
export const fetchHomeBannersFailed = (banners: Banners) =>
  ({ type: ACTION_FETCH_HOME_BANNERS_FAILED, payload: { banners } }) as const;

/**
 * The group id becomes part of the catalogue request's path.
 */
export const fetchHomeCarouselBanners = (groupId: string) =>
  ({ type: ACTION_FETCH_HOME_CAROUSEL_BANNERS, payload: { groupId } }) as const;
/**
 * Carries the nested catalogue shape, not the flat Banner of the other lists.
 */
export const fetchHomeCarouselBannersSuccess = (banners: readonly CatalogBanner[]) =>
  ({ type: ACTION_FETCH_HOME_CAROUSEL_BANNERS_SUCCESS, payload: { banners } }) as const;
export const fetchHomeCarouselBannersFailure = () => ({ type: ACTION_FETCH_HOME_CAROUSEL_BANNERS_FAILURE }) as const;

export const fetchEventBanners = () => ({ type: ACTION_FETCH_EVENT_BANNERS }) as const;
export const fetchEventBannersSuccess = (banners: Banners) =>
  ({ type: ACTION_FETCH_EVENT_BANNERS_SUCCESS, payload: { banners } }) as const;

/**
 * The reducer has no case for this request, nor for the spotlight and warning ones, so it changes
 * no loading flag; the saga alone acts on it.
 */
export const fetchEventsEcomBanners = () => ({ type: ACTION_FETCH_EVENTS_ECOM_BANNERS }) as const;
export const fetchEventsEcomBannersSuccess = (banners: Banners) =>
  ({ type: ACTION_FETCH_EVENTS_ECOM_BANNERS_SUCCESS, payload: { banners } }) as const;

export const fetchSpotlightBanners = () => ({ type: ACTION_FETCH_SPOTLIGHT_BANNERS }) as const;
export const fetchSpotlightBannersSuccess = (banners: Banners) =>
  ({ type: ACTION_FETCH_SPOTLIGHT_BANNERS_SUCCESS, payload: { banners } }) as const;

/**
 * Requested from the back-end as the kind 'modal-alert'.
 */
export const fetchWarningBanners = () => ({ type: ACTION_FETCH_WARNING_BANNERS }) as const;
export const fetchWarningBannersSuccess = (banners: Banners) =>
  ({ type: ACTION_FETCH_WARNING_BANNERS_SUCCESS, payload: { banners } }) as const;

/**
 * Built from this module's own type, so a creator exported above joins the union without a list
 * kept by hand.
 */
export type BannersAction = ActionsOf<typeof import('./actions')>;
