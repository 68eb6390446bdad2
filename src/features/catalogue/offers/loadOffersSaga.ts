import { call, put, throttle } from 'typed-redux-saga';

import { guarded, untilOutdated } from '@/core/saga';
import { select } from '@/core/state';
import { loadListPage } from '@/features/catalogue/products/loadListPage';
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

const service = new OfferService();

function* loadPage({ payload: { url, pag, qnt, filt } }: ReturnType<typeof loadOffers>) {
  const request = { url, lastPage: pag, quantity: qnt, sort: filt };
  const { products, filters, isLast } = yield* loadListPage(request, (query) =>
    withEcom(
      call([service, service.getOffers], query),
      null,
      call([service, service.getOffersFromDepartmentSameHour], query),
      call([service, service.getCozivoOffers], query),
    ),
  );
  yield* put(loadOffersSuccess({ offers: products, filters }));
  if (isLast) yield* put(hasLoadedAllOffers());
}

/** The next page. One that is late for a list begun anew is dropped. */
function* loadOffersPage(action: ReturnType<typeof loadOffers>) {
  // The list was left while this waited for its turn.
  if (!(yield* select(({ offers }) => offers.isFetchingMoreOffers))) return;
  yield* call(untilOutdated(loadPage, [ACTION_LOAD_OFFER, ACTION_CLEAN_DATA]), action);
}

export function* loadOffersSaga() {
  yield* throttle(THROTTLE_MS, ACTION_LOAD_OFFER, guarded(loadOffersPage, loadOffersFailed));
}
