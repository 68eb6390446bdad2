/*
 * Defines the actions of the bought products: one asks for the list, the other two report its
 * arrival or its failure. The failure carries no error, so the state knows only that loading
 * failed.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { CategoryProduct } from '@/core/models/CategoryProduct';

export const FETCH_BOUGHT_PRODUCTS = 'BOUGHT.FETCH_BOUGHT_PRODUCTS';
export const FETCH_BOUGHT_PRODUCTS_SUCCESS = 'BOUGHT.FETCH_BOUGHT_PRODUCTS_SUCCESS';
export const FETCH_BOUGHT_PRODUCTS_FAILED = 'BOUGHT.FETCH_BOUGHT_PRODUCTS_FAILED';

/** Opens "Já comprei" and loads the customer's most bought products with today's prices. */
export const fetchBoughtProducts = () => ({ type: FETCH_BOUGHT_PRODUCTS }) as const;
export const fetchBoughtProductsSuccess = (products: readonly CategoryProduct[]) =>
  ({ type: FETCH_BOUGHT_PRODUCTS_SUCCESS, payload: products }) as const;
export const fetchBoughtProductsFailed = () => ({ type: FETCH_BOUGHT_PRODUCTS_FAILED }) as const;

/**
 * Derived from this module's own exports. The import is only a type, so nothing of it remains at
 * run time.
 */
export type BoughtAction = ActionsOf<typeof import('./actions')>;
