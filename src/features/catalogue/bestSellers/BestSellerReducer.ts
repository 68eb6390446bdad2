/*
 * Describes the best sellers' list in one object, made of action types, state fields and two
 * readers of actions, and builds its reducer with the shared paged-list code. The saga spreads the
 * same object, so both sides agree on the actions and fields of this list.
 */
import { type LoadedPage, pagedListReducer } from '@/features/catalogue/products/pagedList';

import {
  ACTION_CLEAN_DATA,
  ACTION_HAS_LOADED_ALL_BEST_SELLERS,
  ACTION_LOAD_BEST_SELLER,
  ACTION_LOAD_BEST_SELLER_FAILED,
  ACTION_LOAD_BEST_SELLER_SUCCESS,
  type loadBestSellers,
  type loadBestSellersSuccess,
} from './actions';

interface BestSellersState {
  readonly bestSeller: LoadedPage['products'];
  readonly filters: LoadedPage['filters'];
  /**
   * Pages count from 0, so this is 0 once the first page has arrived.
   */
  readonly lastFetchedPageBestSeller: number;
  readonly isFetchingMoreBestSellers: boolean;
  readonly hasLoadedAllBestSellers: boolean;
}

declare module '@/core/state' {
  interface RootState {
    bestSellers: BestSellersState;
  }
}

export const bestSellerList = {
  types: {
    load: ACTION_LOAD_BEST_SELLER,
    loaded: ACTION_LOAD_BEST_SELLER_SUCCESS,
    failed: ACTION_LOAD_BEST_SELLER_FAILED,
    complete: ACTION_HAS_LOADED_ALL_BEST_SELLERS,
    clean: ACTION_CLEAN_DATA,
  },
  fields: {
    products: 'bestSeller',
    lastPage: 'lastFetchedPageBestSeller',
    isFetching: 'isFetchingMoreBestSellers',
    isComplete: 'hasLoadedAllBestSellers',
  },
  // The action's `page` is the last page already loaded and its `filter` is a sort value, so both
  // get the shared code's names here.
  requestOf: ({ payload: { url, page, quantity, filter } }: ReturnType<typeof loadBestSellers>) => ({
    url,
    lastPage: page,
    quantity,
    sort: filter,
  }),
  pageOf(action: object) {
    const { bestSellers, filters } = (action as ReturnType<typeof loadBestSellersSuccess>).payload;
    return { products: bestSellers, filters };
  },
  isOfOneStore: true,
} as const;

export const BestSellerReducer = pagedListReducer<BestSellersState, ReturnType<typeof loadBestSellers>>(bestSellerList);
