/*
 * Keeps the products that the customer has bought, with one flag for a running load and one for a
 * failed load. A fetch raises the loading flag, and its success or failure lowers it. A change of
 * store or shop empties the list and leaves both flags alone.
 */
import type { CategoryProduct } from '@/core/models/CategoryProduct';
import { SET_CURRENT_ECOM, type setCurrentEcom } from '@/core/shop/actions';
import { ACTION_SERVING_STORE_CHANGED, type servingStoreChanged } from '@/features/catalogue/categories/actions';

import {
  type BoughtAction,
  FETCH_BOUGHT_PRODUCTS,
  FETCH_BOUGHT_PRODUCTS_FAILED,
  FETCH_BOUGHT_PRODUCTS_SUCCESS,
} from './actions';

export interface BoughtState {
  readonly boughtProducts: readonly CategoryProduct[];
  readonly isLoadingBoughtProducts: boolean;
  readonly hasFailed: boolean;
}

declare module '@/core/state' {
  interface RootState {
    bought: BoughtState;
  }
}

const initial: BoughtState = { boughtProducts: [], isLoadingBoughtProducts: false, hasFailed: false };

type HandledAction = BoughtAction | ReturnType<typeof servingStoreChanged | typeof setCurrentEcom>;

export function BoughtReducer(state = initial, action: HandledAction): BoughtState {
  switch (action.type) {
    case FETCH_BOUGHT_PRODUCTS:
      // The list and `hasFailed` stay as they were until the answer comes.
      return { ...state, isLoadingBoughtProducts: true };
    case FETCH_BOUGHT_PRODUCTS_SUCCESS:
      // Replaces the whole state, and is the only case that clears `hasFailed`.
      return { boughtProducts: action.payload, isLoadingBoughtProducts: false, hasFailed: false };
    // Keeps the list of the last visit.
    case FETCH_BOUGHT_PRODUCTS_FAILED:
      return { ...state, isLoadingBoughtProducts: false, hasFailed: true };
    // Prices depend on the store, and products on the shop.
    case ACTION_SERVING_STORE_CHANGED:
    case SET_CURRENT_ECOM:
      return { ...state, boughtProducts: [] };
    default:
      return state;
  }
}
