import { call, put, throttle } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { guarded, untilOutdated } from '@/core/saga';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { loadListPage } from '@/features/catalogue/products/loadListPage';

import {
  ACTION_CLEAN_DATA,
  ACTION_LOAD_BEST_SELLER,
  hasLoadedAllBestSellers,
  type loadBestSellers,
  loadBestSellersFailed,
  loadBestSellersSuccess,
} from './actions';
import { BestSellerService } from './BestSellerService';

const THROTTLE_MS = 2000;

const service = new BestSellerService();

function* loadPage({ payload: { url, page, quantity, filter } }: ReturnType<typeof loadBestSellers>) {
  const request = { url, lastPage: page, quantity, sort: filter };
  const { products, filters, isLast } = yield* loadListPage(request, (query) =>
    call([service, service.getSameHourBestSeller], query),
  );
  yield* put(loadBestSellersSuccess({ bestSellers: products, filters }));
  if (isLast) yield* put(hasLoadedAllBestSellers());
}

/** The next page. One that is late for a list begun anew is dropped. */
function* loadBestSellersPage(action: ReturnType<typeof loadBestSellers>) {
  // The list was left while this waited for its turn.
  if (!(yield* select(({ bestSellers }) => bestSellers.isFetchingMoreBestSellers))) return;
  if ((yield* select(selectCurrentRunning)) !== ZOVEcomTypeEnum.SAME_HOUR) {
    yield* put(loadBestSellersFailed(null));
    return;
  }
  yield* call(untilOutdated(loadPage, [ACTION_LOAD_BEST_SELLER, ACTION_CLEAN_DATA]), action);
}

export function* loadBestSellerSaga() {
  yield* throttle(THROTTLE_MS, ACTION_LOAD_BEST_SELLER, guarded(loadBestSellersPage, loadBestSellersFailed));
}
