import type { Store } from '@/models/Store';

import {
  ACTION_FETCH_AVAILABLE_STORES,
  ACTION_FETCH_AVAILABLE_STORES_FAILED,
  ACTION_FETCH_AVAILABLE_STORES_SUCCESS,
  ACTION_GO_TO_DETAILED_STORE,
  type TaxCouponAction,
} from './actions';

export interface TaxCouponState {
  /** The stores that issue digital receipts. */
  readonly availableStores: readonly Store[];
  /** The list was answered once, or its request failed. */
  readonly availableStoresLoaded: boolean;
  /** A request of the list has failed since the app started. */
  readonly availableStoresError: boolean;
  readonly isLoadingStores: boolean;
  readonly detailedStore: Store | null;
}

declare module '@/core/state' {
  interface RootState {
    taxCoupon: TaxCouponState;
  }
}

const initial: TaxCouponState = {
  availableStores: [],
  availableStoresLoaded: false,
  availableStoresError: false,
  isLoadingStores: false,
  detailedStore: null,
};

export function TaxCouponReducer(state = initial, action: TaxCouponAction): TaxCouponState {
  switch (action.type) {
    case ACTION_FETCH_AVAILABLE_STORES:
      return { ...state, isLoadingStores: true };
    case ACTION_FETCH_AVAILABLE_STORES_SUCCESS:
      return { ...state, isLoadingStores: false, availableStores: action.payload, availableStoresLoaded: true };
    case ACTION_FETCH_AVAILABLE_STORES_FAILED:
      return { ...state, isLoadingStores: false, availableStoresLoaded: true, availableStoresError: true };
    case ACTION_GO_TO_DETAILED_STORE:
      return { ...state, detailedStore: action.payload };
    default:
      return state;
  }
}
