/*
 * Defines the actions for loading receipts and their stores and for picking a store. Both loads
 * follow the same pattern: a request turns the loading flag on in TaxCouponReducer, and a success
 * or failure turns it off. Each request therefore needs one of the two to follow, or the flag
 * stays on.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { Coupon } from '@/core/models/Coupon';
import type { Store } from '@/core/models/Store';

export const ACTION_FETCH_COUPON_LIST = 'TAX_COUPON.FETCH_COUPON_LIST';
export const ACTION_FETCH_COUPON_LIST_SUCCESS = 'TAX_COUPON.FETCH_COUPON_LIST_SUCCESS';
export const ACTION_FETCH_COUPON_LIST_FAILED = 'TAX_COUPON.FETCH_COUPON_LIST_FAILED';
export const ACTION_FETCH_AVAILABLE_STORES = 'TAX_COUPON.FETCH_AVAILABLE_STORES';
export const ACTION_FETCH_AVAILABLE_STORES_SUCCESS = 'TAX_COUPON.FETCH_AVAILABLE_STORES_SUCCESS';
export const ACTION_FETCH_AVAILABLE_STORES_FAILED = 'TAX_COUPON.FETCH_AVAILABLE_STORES_FAILED';
export const ACTION_GO_TO_DETAILED_STORE = 'TAX_COUPON.FETCH_GO_TO_DETAILED_STORE';

/** Loads the customer's receipts. */
export const fetchCouponList = () => ({ type: ACTION_FETCH_COUPON_LIST }) as const;
/**
 * The list replaces the earlier one as a whole; nothing is merged.
 */
export const fetchCouponListSuccess = (coupons: readonly Coupon[]) =>
  ({ type: ACTION_FETCH_COUPON_LIST_SUCCESS, payload: coupons }) as const;
/**
 * The error travels along for other listeners; the reducer ignores it.
 */
export const fetchCouponListFailed = (error?: unknown) =>
  ({ type: ACTION_FETCH_COUPON_LIST_FAILED, payload: error }) as const;

/** Loads the stores that issue digital receipts. */
export const fetchAvailableStores = () => ({ type: ACTION_FETCH_AVAILABLE_STORES }) as const;
export const fetchAvailableStoresSuccess = (stores: readonly Store[]) =>
  ({ type: ACTION_FETCH_AVAILABLE_STORES_SUCCESS, payload: stores }) as const;
export const fetchAvailableStoresFailed = () => ({ type: ACTION_FETCH_AVAILABLE_STORES_FAILED }) as const;
/** Selects the store whose details are opened next. */
export const goToDetailedStore = (store: Store) => ({ type: ACTION_GO_TO_DETAILED_STORE, payload: store }) as const;

/**
 * Lets the reducer's switch narrow the payload by the action's type.
 */
export type TaxCouponAction = ActionsOf<typeof import('./actions')>;
