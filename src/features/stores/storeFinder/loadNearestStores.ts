import { call, put } from 'typed-redux-saga';

import { findPosition } from '@/core/location/findPosition';
import { Store } from '@/core/models/Store';
import { setStores } from '@/features/stores/tillIdentification/actions';

import { fetchNearestStoresFailed, fetchNearestStoresSuccess } from './actions';
import { StoreService } from './StoreService';

const service = new StoreService();

export function* loadNearestStores() {
  const place = yield* findPosition();
  const found = place && (yield* call(() => service.getNearestStores(place.latitude, place.longitude)));
  if (!found) {
    yield* put(fetchNearestStoresFailed());
    return;
  }
  const stores = found.toSorted((a, b) => (a.distance ?? 0) - (b.distance ?? 0)).map((store) => new Store(store));
  yield* put(setStores(stores.filter((store) => store.mobilePayment)));
  yield* put(fetchNearestStoresSuccess(stores));
}
