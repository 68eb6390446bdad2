/*
 * Loads the leaflet and stores just the pages that are valid now. Validity is checked once per
 * load, so a page that expires later stays in the store until the next one.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { requireList } from '@/core/http/requireValue';
import { guarded } from '@/core/saga';
import { instantOf } from '@/utils/isCurrentPeriod';

import { ACTION_FETCH_BANNERS, fetchBannersFailed, fetchBannersSuccess } from './actions';
import { type PromotionBanner, PromotionsService } from './PromotionsService';

const service = new PromotionsService();

const dayOf = (iso: string) => new Date(instantOf(iso));

/**
 * Whether today lies in the page's validity. `start_date` and `end_date` are moments, `startDate` and `endDate` whole
 * days; missing ones don't limit it.
 */
function isCurrent({ start_date, startDate, end_date, endDate }: PromotionBanner) {
  // Read once, so that all four limits are compared with the same moment.
  const now = Date.now();
  return (
    (!start_date || instantOf(start_date) <= now) &&
    (!startDate || dayOf(startDate).setHours(0, 0, 0, 0) <= now) &&
    (!end_date || now <= instantOf(end_date)) &&
    (!endDate || now <= dayOf(endDate).setHours(23, 59, 59, 999))
  );
}

function* load() {
  const pages = requireList(yield* call(() => service.fetchBanners()), 'leaflets');
  yield* put(fetchBannersSuccess(pages.filter(isCurrent)));
}

/**
 * A new fetch cancels a load that is still running, so an older answer can't overwrite a newer
 * one.
 */
export function* promotionsSaga() {
  yield* takeLatest(ACTION_FETCH_BANNERS, guarded(load, fetchBannersFailed));
}
