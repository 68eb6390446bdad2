/*
 * Connects the store actions to the sagas that do the work. `takeLatest` cancels a run that is
 * still going when the same action comes again, so the newest request wins. The second argument of
 * `guarded`, where given, makes the action for a failure.
 */
import { fork, takeLatest } from 'typed-redux-saga';

import { guarded } from '@/core/saga';
import { LOAD_DELIVERY_OPTIONS_SUCCESS } from '@/features/deliveryOptions/actions';

import {
  CHECK_STORE_SCHEDULE,
  FETCH_AVAILABLE_STORE_START,
  FETCH_NEAREST_STORES,
  fetchAvailableStoreFailed,
  fetchNearestStoresFailed,
  LOAD_STORE_AS_LAST_DELIVERY,
} from './actions';
import { loadNearestStores } from './loadNearestStores';
import { checkSchedule, leaveUnchecked, loadPickUpStores, makePickUpTheDelivery } from './pickUpSagas';
import { searchStoresSaga } from './searchStoresSaga';

export function* storeSaga() {
  yield* takeLatest(FETCH_NEAREST_STORES, guarded(loadNearestStores, fetchNearestStoresFailed));
  // Has no failure action here, because `makePickUpTheDelivery` puts its own before it throws.
  yield* takeLatest(LOAD_STORE_AS_LAST_DELIVERY, guarded(makePickUpTheDelivery));
  yield* takeLatest(FETCH_AVAILABLE_STORE_START, guarded(loadPickUpStores, fetchAvailableStoreFailed));
  // Nobody waits for these: if they don't come, the list stays as it is.
  yield* takeLatest(LOAD_DELIVERY_OPTIONS_SUCCESS, guarded(loadPickUpStores));
  yield* takeLatest(CHECK_STORE_SCHEDULE, guarded(checkSchedule, leaveUnchecked));
  yield* fork(searchStoresSaga);
}
