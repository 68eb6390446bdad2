/*
 * Holds the customer's receipts, the stores that issue digital ones and the store picked for the
 * details. The two lists load independently, each with its own flags. A failed load keeps the list
 * from before, so a screen can go on showing it beside the error.
 */
import type { Coupon } from '@/core/models/Coupon';
import type { Store } from '@/core/models/Store';

import {
  ACTION_FETCH_AVAILABLE_STORES,
  ACTION_FETCH_AVAILABLE_STORES_FAILED,
  ACTION_FETCH_AVAILABLE_STORES_SUCCESS,
  ACTION_FETCH_COUPON_LIST,
  ACTION_FETCH_COUPON_LIST_FAILED,
  ACTION_FETCH_COUPON_LIST_SUCCESS,
  ACTION_GO_TO_DETAILED_STORE,
  type TaxCouponAction,
} from './actions';

export interface TaxCouponState {
  /** The customer's receipts in the back-end's order. */
  readonly coupons: readonly Coupon[];
  readonly isLoadingCoupons: boolean;
  /** The last request failed. */
  readonly hasCouponsFailed: boolean;
  /** Stores that issue digital receipts. */
  readonly availableStores: readonly Store[];
  /** The first request for `availableStores` has ended. */
  readonly availableStoresLoaded: boolean;
  /** A request for `availableStores` has failed since the app started. */
  readonly availableStoresError: boolean;
  readonly isLoadingStores: boolean;
  /**
   * Null until a store is first picked; after that the last pick stays.
   */
  readonly detailedStore: Store | null;
}

declare module '@/core/state' {
  interface RootState {
    taxCoupon: TaxCouponState;
  }
}

const initial: TaxCouponState = {
  coupons: [],
  isLoadingCoupons: false,
  hasCouponsFailed: false,
  availableStores: [],
  availableStoresLoaded: false,
  availableStoresError: false,
  isLoadingStores: false,
  detailedStore: null,
};

export function TaxCouponReducer(state = initial, action: TaxCouponAction): TaxCouponState {
  switch (action.type) {
    case ACTION_FETCH_COUPON_LIST:
      // Takes back the earlier failure at once, so a retry shows as loading and not as failed.
      return { ...state, isLoadingCoupons: true, hasCouponsFailed: false };
    case ACTION_FETCH_COUPON_LIST_SUCCESS:
      return { ...state, coupons: action.payload, isLoadingCoupons: false };
    case ACTION_FETCH_COUPON_LIST_FAILED:
      // The error in the payload isn't stored, only the fact that there was one.
      return { ...state, isLoadingCoupons: false, hasCouponsFailed: true };
    case ACTION_FETCH_AVAILABLE_STORES:
      return { ...state, isLoadingStores: true };
    case ACTION_FETCH_AVAILABLE_STORES_SUCCESS:
      // Leaves availableStoresError as it is: after a failure and a good retry, both it and
      // availableStoresLoaded are true.
      return { ...state, isLoadingStores: false, availableStores: action.payload, availableStoresLoaded: true };
    case ACTION_FETCH_AVAILABLE_STORES_FAILED:
      // Loaded means ended here, not succeeded, so an empty list with this flag may also come from
      // a failure.
      return { ...state, isLoadingStores: false, availableStoresLoaded: true, availableStoresError: true };
    case ACTION_GO_TO_DETAILED_STORE:
      return { ...state, detailedStore: action.payload };
    default:
      return state;
  }
}
