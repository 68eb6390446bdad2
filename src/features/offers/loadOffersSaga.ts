/*
 * Loads the offers page by page. A throttled watcher hands a load action to a worker, which checks
 * that the list is still waiting and then races the request against a newer load or a cleanup. The
 * page that wins is put as products and filters, followed by an end marker after the last page.
 */
import { call, put, race, take, throttle } from 'typed-redux-saga';

import settings from '#settings';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { selectSalesStoreId } from '@/features/products/selectors';
import { readProducts } from '@/models/readProducts';
import { queryStringToJSON } from '@/utils/queryStringToJSON';
import { withEcom } from '@/utils/withEcom';

import {
  ACTION_CLEAN_DATA,
  ACTION_LOAD_OFFER,
  hasLoadedAllOffers,
  type loadOffers,
  loadOffersFailed,
  loadOffersSuccess,
} from './actions';
import { OfferService } from './OfferService';

const THROTTLE_MS = 2000;
const PAGE_SIZE = 15;

const service = new OfferService();

function* loadPage({ payload: { url, pag, qnt, filt } }: ReturnType<typeof loadOffers>) {
  const storeId = (yield* select(selectSalesStoreId)) ?? settings.STORE_ID;
  // `pag` is the last page loaded: undefined gives page 0, and 0 gives page 1.
  const page = (pag ?? -1) + 1;
  // The url's own parameters come first, so that the store, page and size below override them.
  const query = {
    ...(url?.includes('?') && queryStringToJSON(url)),
    storeId,
    p: page,
    qt: qnt || PAGE_SIZE,
    ...(filt && { s: filt }),
  };
  // `call` only describes a request, so building these effects sends nothing. The `[service,
  // method]` pairs keep `this`, which the methods need.
  const answer = yield* withEcom(
    call([service, service.getOffers], query),
    null,
    call([service, service.getOffersFromDepartmentSameHour], query),
    call([service, service.getCozivoOffers], query),
  );
  const content = answer?.content;
  if (!content) throw new Error('there are no offers to read');
  yield* put(
    loadOffersSuccess({ offers: readProducts(content.products), filters: content.sideBarMenu?.navList ?? [] }),
  );
  // Pages count from 0: with 3 pages, page 2 is the last. Without `totalPages` the first page
  // already ends the list.
  if (page >= (content.totalPages ?? 0) - 1) yield* put(hasLoadedAllOffers());
}

/** The next page. One that is late for a list begun anew is dropped. */
function* loadOffersPage(action: ReturnType<typeof loadOffers>) {
  // The list was left while this waited for its turn.
  if (!(yield* select(({ offers }) => offers.isFetchingMoreOffers))) return;
  // Losing the race cancels `loadPage`, so a late answer puts nothing.
  yield* race({ done: call(loadPage, action), outdated: take([ACTION_LOAD_OFFER, ACTION_CLEAN_DATA]) });
}

export function* loadOffersSaga() {
  // The first action runs at once. Of those that arrive in the next 2 seconds, only the latest is
  // kept, and it runs afterwards.
  yield* throttle(THROTTLE_MS, ACTION_LOAD_OFFER, guarded(loadOffersPage, loadOffersFailed));
}
