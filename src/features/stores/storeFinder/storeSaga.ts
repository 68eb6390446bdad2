/*
 * Starts the watchers of the store feature, which run side by side. A newer fetch of the same kind
 * cancels the one still running, and each load has its own action to report a failure.
 */
import { fork, takeLatest } from 'typed-redux-saga';

import { guarded } from '@/core/saga';

import {
  FETCH_AVAILABLE_STORE_START,
  FETCH_NEAREST_STORES,
  fetchAvailableStoreFailed,
  fetchNearestStoresFailed,
} from './actions';
import { loadNearestStores } from './loadNearestStores';
import { loadPickUpStores } from './loadPickUpStores';
import { searchStoresSaga } from './searchStoresSaga';

export function* storeSaga() {
  yield* takeLatest(FETCH_NEAREST_STORES, guarded(loadNearestStores, fetchNearestStoresFailed));
  yield* takeLatest(FETCH_AVAILABLE_STORE_START, guarded(loadPickUpStores, fetchAvailableStoreFailed));
  yield* fork(searchStoresSaga);
}
