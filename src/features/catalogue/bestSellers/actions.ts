/*
 * Defines the actions of the best sellers' list. `loadBestSellers` asks for a page, the saga
 * answers with a success, a failure or the news that the list is complete, and the reducer
 * recognises them by their types.
 */
import type { CategoryProduct } from '@/core/models/CategoryProduct';
import type { FilterSection } from '@/core/models/FilterSection';

export const ACTION_LOAD_BEST_SELLER = 'BEST_SELLER.LOAD_BEST_SELLER';
export const ACTION_LOAD_BEST_SELLER_SUCCESS = 'BEST_SELLER.LOAD_BEST_SELLER_SUCCESS';
export const ACTION_LOAD_BEST_SELLER_FAILED = 'BEST_SELLER.LOAD_BEST_SELLER_FAILED';
export const ACTION_CLEAN_DATA = 'BEST_SELLER.CLEAN_DATA';
export const ACTION_HAS_LOADED_ALL_BEST_SELLERS = 'BEST_SELLER.HAS_LOADED_ALL_BEST_SELLERS';

interface BestSellersPage {
  readonly bestSellers: readonly CategoryProduct[];
  readonly filters: readonly FilterSection[];
}

/**
 * Loads the page after `page`, or the first page without one. The query of `url` filters the list; `filter` is a sort
 * value.
 */
export const loadBestSellers = (
  url?: string | null,
  page?: number | null,
  quantity?: number | null,
  filter?: string | null,
) => ({ type: ACTION_LOAD_BEST_SELLER, payload: { url, page, quantity, filter } }) as const;
/**
 * `as const` keeps `type` a literal, so the payload's type can be told from the action.
 */
export const loadBestSellersSuccess = ({ bestSellers, filters }: BestSellersPage) =>
  ({ type: ACTION_LOAD_BEST_SELLER_SUCCESS, payload: { bestSellers, filters } }) as const;
/**
 * The error is the payload itself, not a field of it.
 */
export const loadBestSellersFailed = (error: unknown) =>
  ({ type: ACTION_LOAD_BEST_SELLER_FAILED, payload: error }) as const;
export const cleanData = () => ({ type: ACTION_CLEAN_DATA }) as const;
/**
 * Sets `hasLoadedAllBestSellers` in the state, which a load from the first page takes back.
 */
export const hasLoadedAllBestSellers = () => ({ type: ACTION_HAS_LOADED_ALL_BEST_SELLERS }) as const;
