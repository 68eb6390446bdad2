/*
 * Builds the best sellers' saga from the shared paged-list saga. The list's description comes from
 * the reducer's module, and this adds where the slice is, when it may load, how a page is fetched
 * and which actions report the result.
 */
import { call } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { pagedListSaga } from '@/features/catalogue/products/pagedList';

import { hasLoadedAllBestSellers, loadBestSellersFailed, loadBestSellersSuccess } from './actions';
import { bestSellerList } from './BestSellerReducer';
import { BestSellerService } from './BestSellerService';
import { selectBestSellers } from './selectors';

const service = new BestSellerService();

export const loadBestSellerSaga = pagedListSaga({
  ...bestSellerList,
  selectList: selectBestSellers,
  selectIsOffered: (state) => selectCurrentRunning(state) === ZOVEcomTypeEnum.SAME_HOUR,
  // The pair passes `service` as `this`, which the method needs for `this.get`.
  fetchList: (query) => call([service, service.getSameHourBestSeller], query),
  loaded: ({ products, filters }) => loadBestSellersSuccess({ bestSellers: products, filters }),
  failed: loadBestSellersFailed,
  complete: hasLoadedAllBestSellers,
});
