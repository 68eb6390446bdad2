import type { ListedProduct } from '@/features/catalogue/products/card/cardProduct';

import {
  CLEAR_SEARCH_INDEX,
  FETCH_PRODUCTS_FAILED,
  FETCH_PRODUCTS_SUCCESS,
  type SearchProductAction,
  SET_HAS_LOADED_ALL_PRODUCTS,
  SET_LOADING,
} from './actions';

interface SearchProductState {
  readonly searchResult: readonly ListedProduct[];
  /** Next page to load, counted from 0. */
  readonly nextStartIndexToFetch: number;
  readonly hasLoadedAllProducts: boolean;
  readonly isLoading: boolean;
}

declare module '@/core/state' {
  interface RootState {
    scheduledPurchaseSearch: SearchProductState;
  }
}

const initial: SearchProductState = {
  searchResult: [],
  nextStartIndexToFetch: 0,
  hasLoadedAllProducts: false,
  isLoading: false,
};

export function searchProductReducer(state = initial, action: SearchProductAction): SearchProductState {
  switch (action.type) {
    case FETCH_PRODUCTS_SUCCESS: {
      const { searchResult } = action.payload;
      return { ...state, searchResult, nextStartIndexToFetch: state.nextStartIndexToFetch + 1 };
    }
    case FETCH_PRODUCTS_FAILED:
      return { ...state, searchResult: [], nextStartIndexToFetch: 0 };
    case CLEAR_SEARCH_INDEX:
      return { ...state, nextStartIndexToFetch: 0 };
    case SET_HAS_LOADED_ALL_PRODUCTS:
      return { ...state, hasLoadedAllProducts: action.payload.hasLoadedAllProducts };
    case SET_LOADING:
      return { ...state, isLoading: action.payload.isLoading };
    default:
      return state;
  }
}
