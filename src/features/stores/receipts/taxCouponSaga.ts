/*
 * Loads the receipts or the stores that issue digital ones, and hands the result to the reducer as
 * a success action. Both loads need the numbers from `getReceiptableStores`. With `takeLatest`, a
 * repeated action cancels the load still running.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { Coupon } from '@/core/models/Coupon';
import { Store } from '@/core/models/Store';
import { guarded } from '@/core/saga';
import { StoreService } from '@/features/stores/storeFinder/StoreService';
import { withoutNulls } from '@/utils/withoutNulls';

import {
  ACTION_FETCH_AVAILABLE_STORES,
  ACTION_FETCH_COUPON_LIST,
  fetchAvailableStoresFailed,
  fetchAvailableStoresSuccess,
  fetchCouponListFailed,
  fetchCouponListSuccess,
} from './actions';
import { TaxCouponService } from './TaxCouponService';

const service = new TaxCouponService();
const storeService = new StoreService();

function* loadCoupons() {
  const receipts = yield* call(() => service.getCouponList());
  const numbers = yield* call(() => service.getReceiptableStores());
  // A store id may come as text, so '101' is converted to match 101. A missing store gives NaN,
  // which matches no store number. `enableReceipt` follows the spread, so it overrides a value of
  // that name in the receipt.
  const coupons = receipts.map(
    (receipt) => new Coupon({ ...withoutNulls(receipt), enableReceipt: numbers.includes(Number(receipt.store?.id)) }),
  );
  yield* put(fetchCouponListSuccess(coupons));
}

function* loadStores() {
  const numbers = yield* call(() => service.getReceiptableStores());
  const stores = (yield* call(() => storeService.fetchStores())).map((store) => new Store(store));
  yield* put(fetchAvailableStoresSuccess(stores.filter((store) => numbers.includes(store.number))));
}

export function* taxCouponSaga() {
  yield* takeLatest(ACTION_FETCH_COUPON_LIST, guarded(loadCoupons, fetchCouponListFailed));
  yield* takeLatest(ACTION_FETCH_AVAILABLE_STORES, guarded(loadStores, fetchAvailableStoresFailed));
}
