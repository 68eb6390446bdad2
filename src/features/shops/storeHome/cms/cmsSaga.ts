/*
 * Loads the layout of the running shop's home when `FETCH_PAGE` arrives and ends each load it
 * completes with an end, success or failure action. A layout held in `state.cms` is kept while its
 * expiry, page id and delivery area all still match.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import settings from '#settings';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { guarded } from '@/core/saga';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { OMSToggleService } from '@/core/toggles/OMSToggleService';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';
import { selectPriceRegionCode } from '@/features/checkout/cart/showCase/selectors';

import { type CmsDepartment, FETCH_PAGE, fetchPageEnd, fetchPageFailed, fetchPageSuccess } from './actions';
import { CMSService } from './CMSService';
import { readPage } from './readPage';

const service = new CMSService();
const MS_PER_MINUTE = 60_000;

const pageIds: Readonly<Record<CmsDepartment, string>> = {
  ecom: settings.CMS_PAGE_ECOM_ID,
  adega: settings.CMS_PAGE_ADEGA_ID,
};

/** Returns the price region for the page, or the store while no region is known, which is before the first cart. */
function* findDeliveryFrom() {
  // The configured store stands in while no sales store is selected.
  const storeId = (yield* select(selectSalesStoreId)) ?? settings.STORE_ID;
  // With the toggle off, the store counts even if a price region is known.
  if (!OMSToggleService.isActive()) return storeId;
  return (yield* select(selectPriceRegionCode)) ?? storeId;
}

function* loadPage() {
  const running = yield* select(selectCurrentRunning);
  if (running === ZOVEcomTypeEnum.SHOPGO) {
    yield* put(fetchPageEnd());
    return;
  }
  // Any running shop other than the wine store gets the grocery page.
  const department = running === ZOVEcomTypeEnum.ADEGA ? ZOVEcomTypeEnum.ADEGA : ZOVEcomTypeEnum.STORE;
  const pageId = pageIds[department];
  const deliveryFrom = yield* call(findDeliveryFrom);
  const held = yield* select((state) => state.cms[department]);
  // All three must match, so a change of region reloads the page even before it expires.
  if (held.ttl >= Date.now() && held.pageId === pageId && held.deliveryFrom === deliveryFrom) {
    yield* put(fetchPageEnd());
    return;
  }
  const answer = yield* call([service, service.getScreenConfig], pageId, deliveryFrom, department);
  const page = readPage(answer || {});
  // If it were cached, a page without sections would leave the home blank until it expires.
  if (!page.structure?.content?.length) {
    yield* put(fetchPageFailed());
    return;
  }
  // A `CMS_PAGE_TTL` of 10 gives an expiry 600,000 ms from now.
  const ttl = Date.now() + settings.CMS_PAGE_TTL * MS_PER_MINUTE;
  yield* put(fetchPageSuccess({ page, deliveryFrom, department, pageId: page.id, ttl }));
}

export function* cmsSaga() {
  // A newer `FETCH_PAGE` cancels a load that is still running.
  yield* takeLatest(FETCH_PAGE, guarded(loadPage, fetchPageFailed));
}
