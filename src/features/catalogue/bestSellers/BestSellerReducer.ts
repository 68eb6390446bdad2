import { appendProducts } from '@/features/catalogue/products/appendProducts';
import type { CategoryProduct } from '@/models/CategoryProduct';
import type { FilterSection } from '@/models/FilterSection';

import {
  ACTION_CLEAN_DATA,
  ACTION_HAS_LOADED_ALL_BEST_SELLERS,
  ACTION_LOAD_BEST_SELLER,
  ACTION_LOAD_BEST_SELLER_FAILED,
  ACTION_LOAD_BEST_SELLER_SUCCESS,
  type BestSellerAction,
} from './actions';

export interface BestSellersState {
  /** The pages so far. */
  readonly bestSeller: readonly CategoryProduct[];
  readonly filters: readonly FilterSection[];
  /** Counted from 0; -1 before the first. */
  readonly lastFetchedPageBestSeller: number;
  readonly isFetchingMoreBestSellers: boolean;
  readonly hasLoadedAllBestSellers: boolean;
}

declare module '@/core/state' {
  interface RootState {
    bestSellers: BestSellersState;
  }
}

const initial: BestSellersState = {
  bestSeller: [],
  filters: [],
  lastFetchedPageBestSeller: -1,
  isFetchingMoreBestSellers: false,
  hasLoadedAllBestSellers: false,
};

export function BestSellerReducer(state = initial, action: BestSellerAction): BestSellersState {
  switch (action.type) {
    case ACTION_LOAD_BEST_SELLER: {
      const isAnew = (action.payload.page ?? -1) < 0;
      return {
        ...state,
        ...(isAnew && { lastFetchedPageBestSeller: -1, hasLoadedAllBestSellers: false }),
        isFetchingMoreBestSellers: true,
      };
    }
    case ACTION_LOAD_BEST_SELLER_SUCCESS: {
      const { lastFetchedPageBestSeller: lastPage, bestSeller } = state;
      return {
        ...state,
        // What an earlier visit left is shown until the first page is there again.
        bestSeller: appendProducts(lastPage < 0 ? [] : bestSeller, action.payload.bestSellers),
        filters: action.payload.filters,
        lastFetchedPageBestSeller: lastPage + 1,
        isFetchingMoreBestSellers: false,
      };
    }
    case ACTION_LOAD_BEST_SELLER_FAILED:
      return { ...state, isFetchingMoreBestSellers: false };
    case ACTION_HAS_LOADED_ALL_BEST_SELLERS:
      return { ...state, hasLoadedAllBestSellers: true };
    case ACTION_CLEAN_DATA:
      return initial;
    default:
      return state;
  }
}
