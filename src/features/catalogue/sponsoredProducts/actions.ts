/*
 * Defines the actions that carry sponsored products from a search request to the store. A fetch
 * leads to a success with products or to a failure without a reason. A failure or a reset ends a
 * load still running and empties the slice.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { CategoryProduct } from '@/core/models/CategoryProduct';
import type { SelectedFilter } from '@/features/catalogue/search/actions';

export const ACTION_FETCH_SPONSORED_PRODUCTS = 'SPONSORED.FETCH_SPONSORED_PRODUCTS';
export const ACTION_FETCH_SPONSORED_PRODUCTS_SUCCESS = 'SPONSORED.FETCH_SPONSORED_PRODUCTS_SUCCESS';
export const ACTION_FETCH_SPONSORED_PRODUCTS_FAILED = 'SPONSORED.FETCH_SPONSORED_PRODUCTS_FAILED';
export const ACTION_RESET_SPONSORED_PRODUCTS = 'SPONSORED.RESET_SPONSORED_PRODUCTS';

/** Loads the sponsored products for a search. */
export const fetchSponsoredProducts = (
  searchTerm: string,
  adSpaceId: string,
  filters: readonly SelectedFilter[] | undefined,
) => ({ type: ACTION_FETCH_SPONSORED_PRODUCTS, payload: { searchTerm, adSpaceId, filters } }) as const;
export const resetSponsoredProducts = () => ({ type: ACTION_RESET_SPONSORED_PRODUCTS }) as const;
export const fetchSponsoredProductsSuccess = (products: readonly CategoryProduct[]) =>
  ({ type: ACTION_FETCH_SPONSORED_PRODUCTS_SUCCESS, payload: { sponsoredProducts: products } }) as const;
export const fetchSponsoredProductsFailed = () => ({ type: ACTION_FETCH_SPONSORED_PRODUCTS_FAILED }) as const;

/**
 * Derived from this module's own exports, so a new action creator joins the union without being
 * listed here.
 */
export type SponsoredProductsAction = ActionsOf<typeof import('./actions')>;
