/*
 * Finds the customer's position, loads the stores around it and publishes them to two features.
 * Without a position it reports a failure and sends no request.
 */
import { call, put } from 'typed-redux-saga';

import { requireList } from '@/core/http/requireValue';
import { findPosition } from '@/core/location/findPosition';
import { Store } from '@/core/models/Store';
import { setStores } from '@/features/stores/tillIdentification/actions';

import { fetchNearestStoresFailed, fetchNearestStoresSuccess } from './actions';
import { StoreService } from './StoreService';

const service = new StoreService();

export function* loadNearestStores() {
  const place = yield* findPosition();
  if (!place) {
    yield* put(fetchNearestStoresFailed());
    return;
  }
  const found = yield* call(() => service.getNearestStores(place.latitude, place.longitude));
  // Sorts while `distance` is still a number. A missing distance counts as 0, so 3, none, 1
  // becomes none, 1, 3.
  const stores = requireList(found, 'stores')
    .toSorted((a, b) => (a.distance ?? 0) - (b.distance ?? 0))
    .map((store) => new Store(store));
  // Till identification gets only stores with mobile payment, in the same order.
  yield* put(setStores(stores.filter((store) => store.mobilePayment)));
  yield* put(fetchNearestStoresSuccess(stores));
}
