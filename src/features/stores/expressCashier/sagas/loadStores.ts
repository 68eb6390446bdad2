/*
 * Loads the nearest stores and the express stores side by side, keeps the nearest ones whose
 * number is also in the express list, and then preselects one. The nearest list supplies the store
 * objects and their order, the express list just the numbers to match. Both branches must succeed:
 * an error in either ends the saga before fetchStoresSuccess is put.
 */
import { all, call, put, race, take } from 'typed-redux-saga';

import { requireList } from '@/core/http/requireValue';
import { select } from '@/core/state';
import {
  FETCH_NEAREST_STORES_FAILED,
  FETCH_NEAREST_STORES_SUCCESS,
  fetchNearestStores,
  type fetchNearestStoresSuccess,
} from '@/features/stores/storeFinder/actions';

import { checkedStoreSuccess, fetchExpressCashierStoresSuccess, fetchStoresSuccess } from '../actions';
import { AgendaService } from '../AgendaService';
import { selectExpressCashier } from '../selectors';

const service = new AgendaService();

function* findNearestStores() {
  yield* put(fetchNearestStores());
  const { found } = yield* race({
    found: take<ReturnType<typeof fetchNearestStoresSuccess>>(FETCH_NEAREST_STORES_SUCCESS),
    failed: take(FETCH_NEAREST_STORES_FAILED),
  });
  if (!found) throw new Error('no store near the customer is known');
  return found.payload;
}

function* fetchExpressStores() {
  const list = requireList(yield* call(() => service.fetchStores()), 'stores');
  yield* put(fetchExpressCashierStoresSuccess(list));
  return list;
}

/** Selects the nearest store, or keeps the previous selection. An appointment keeps its own store. */
export function* preselectStore() {
  const { stores, selectedStore, schedule } = yield* select(selectExpressCashier);
  if (!stores || schedule.scheduleId) return;
  // Matching by id puts the fresh object from the list instead of the old selection. With an empty
  // list this puts undefined.
  yield* put(checkedStoreSuccess(stores.find(({ id }) => id === selectedStore?.id) ?? stores[0]));
}

export function* loadStores() {
  const { nearest, list } = yield* all({ nearest: findNearestStores(), list: fetchExpressStores() });
  // Nearest numbers 3, 7, 9 and express numbers 9, 3 leave 3, 9.
  const numbers = new Set(list.map((store) => store.store_num));
  yield* put(fetchStoresSuccess(nearest.filter(({ number }) => numbers.has(number))));
  yield* preselectStore();
}
