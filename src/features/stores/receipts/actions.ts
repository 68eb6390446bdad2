import type { Store } from '@/models/Store';

export const ACTION_FETCH_AVAILABLE_STORES = 'TAX_COUPON.FETCH_AVAILABLE_STORES';
export const ACTION_FETCH_AVAILABLE_STORES_SUCCESS = 'TAX_COUPON.FETCH_AVAILABLE_STORES_SUCCESS';
export const ACTION_FETCH_AVAILABLE_STORES_FAILED = 'TAX_COUPON.FETCH_AVAILABLE_STORES_FAILED';
export const ACTION_GO_TO_DETAILED_STORE = 'TAX_COUPON.FETCH_GO_TO_DETAILED_STORE';

/** Loads the stores that issue digital receipts. */
export const fetchAvailableStores = () => ({ type: ACTION_FETCH_AVAILABLE_STORES }) as const;
export const fetchAvailableStoresSuccess = (stores: readonly Store[]) =>
  ({ type: ACTION_FETCH_AVAILABLE_STORES_SUCCESS, payload: stores }) as const;
export const fetchAvailableStoresFailed = () => ({ type: ACTION_FETCH_AVAILABLE_STORES_FAILED }) as const;
/** Names the store whose detail is about to be shown. */
export const goToDetailedStore = (store: Store) => ({ type: ACTION_GO_TO_DETAILED_STORE, payload: store }) as const;

export type TaxCouponAction = ReturnType<
  | typeof fetchAvailableStores
  | typeof fetchAvailableStoresSuccess
  | typeof fetchAvailableStoresFailed
  | typeof goToDetailedStore
>;
