/*
 * Builds the saga that loads offers page by page from the description in offerList, adding the
 * requests and the actions for each outcome.
 */
import { call } from 'typed-redux-saga';

import { withEcom } from '@/core/shop/withEcom';
import { pagedListSaga } from '@/features/catalogue/products/pagedList';

import { hasLoadedAllOffers, loadOffersFailed, loadOffersSuccess } from './actions';
import { offerList } from './OfferReducer';
import { OfferService } from './OfferService';
import { selectOffers } from './selectors';

const service = new OfferService();

export const loadOffersSaga = pagedListSaga({
  ...offerList,
  selectList: selectOffers,
  // The arguments are chosen by their position, one per shop, and null stands for the shop without
  // offers. Building the calls sends nothing; only the chosen one runs.
  fetchList: (query) =>
    withEcom(
      call([service, service.getOffers], query),
      null,
      call([service, service.getOffersFromDepartmentSameHour], query),
      call([service, service.getCozivoOffers], query),
    ),
  loaded: ({ products, filters }) => loadOffersSuccess({ offers: products, filters }),
  failed: loadOffersFailed,
  complete: hasLoadedAllOffers,
});
