/*
 * Keeps the sponsored products of the current search and whether they are loading. A request keeps
 * the products shown so far, a success replaces them, and a failure or a reset drops them.
 */
import type { CategoryProduct } from '@/core/models/CategoryProduct';

import {
  ACTION_FETCH_SPONSORED_PRODUCTS,
  ACTION_FETCH_SPONSORED_PRODUCTS_FAILED,
  ACTION_FETCH_SPONSORED_PRODUCTS_SUCCESS,
  ACTION_RESET_SPONSORED_PRODUCTS,
  type SponsoredProductsAction,
} from './actions';

export interface SponsoredProductsState {
  readonly products: readonly CategoryProduct[];
  readonly isLoadingProducts: boolean;
}

/**
 * Adds the slice to the app's state type, under the key by which the hub registers the reducer.
 */
declare module '@/core/state' {
  interface RootState {
    sponsoredProducts: SponsoredProductsState;
  }
}

const initial: SponsoredProductsState = { products: [], isLoadingProducts: false };

export function SponsoredProductsReducer(state = initial, action: SponsoredProductsAction): SponsoredProductsState {
  switch (action.type) {
    case ACTION_FETCH_SPONSORED_PRODUCTS:
      return { ...state, isLoadingProducts: true };
    case ACTION_FETCH_SPONSORED_PRODUCTS_SUCCESS:
      return { products: action.payload.sponsoredProducts, isLoadingProducts: false };
    case ACTION_FETCH_SPONSORED_PRODUCTS_FAILED:
    case ACTION_RESET_SPONSORED_PRODUCTS:
      return initial;
    default:
      return state;
  }
}
