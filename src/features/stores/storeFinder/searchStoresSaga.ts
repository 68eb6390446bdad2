/*
 * Searches the pick-up stores page by page. A first fetch looks up the customer's position and
 * keeps it in a variable of searchStoresSaga, where the requests for further pages find it again.
 * Each page is converted, sorted and put into the slice together with whether more pages follow.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getCurrentLocation } from '@/core/location/actions';
import { findPosition } from '@/core/location/findPosition';
import { guarded } from '@/core/saga';
import { selectRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';

import {
  FETCH_AVAILABLE_STORES_WITH_FILTER,
  type fetchAvailableStoresWithFilter,
  fetchAvailableStoresWithFilterFailed,
  fetchAvailableStoresWithFilterSuccess,
  FIRST_FETCH_AVAILABLE_STORES,
  type firstFetchAvailableStores,
} from './actions';
import { toPickUpStores } from './PickUpStore';
import { StoreService } from './StoreService';

type Search = ReturnType<typeof firstFetchAvailableStores | typeof fetchAvailableStoresWithFilter>;

const service = new StoreService();

/** Returns the customer's position; undefined without permission. */
function* findAllowedPosition() {
  if (yield* select((state) => state.location.hasLocationPermission)) return yield* findPosition();
  // Asks for the location without waiting for it, so this search goes out without coordinates.
  yield* put(getCurrentLocation());
  return undefined;
}

export function* searchStoresSaga() {
  /** All pages of a search use the same position, since the order of the results depends on it. */
  let place: { readonly latitude: number; readonly longitude: number } | undefined;

  function* search({ type, payload: { filter, page } }: Search) {
    // Also overwrites the position with undefined when there is none now, so a new search does not
    // use an old one.
    if (type === FIRST_FETCH_AVAILABLE_STORES) place = yield* findAllowedPosition();
    const running = yield* select(selectRunning);
    // Other shops search as STORE; with ADEGA running, for example, the department is STORE.
    const department = running === ZOVEcomTypeEnum.COZIVO_ORDERS ? running : ZOVEcomTypeEnum.STORE;
    const { content } = yield* call(() =>
      service.getStores(department, filter, place?.latitude, place?.longitude, page),
    );
    // Distances may be strings or null. Number makes '10.5' sort after '9.2', and turns null into
    // 0, which puts such a store first. Only this page is sorted, not the whole result.
    const stores = toPickUpStores(content.content, department).toSorted(
      (a, b) => Number(a.distance) - Number(b.distance),
    );
    // A response without the last field counts as the final page, since only an explicit false
    // promises more.
    yield* put(fetchAvailableStoresWithFilterSuccess({ stores, hasMorePage: content.last === false }));
  }

  // Both actions share one watcher, so a new search cancels a page still loading for the previous
  // one.
  yield* takeLatest(
    [FIRST_FETCH_AVAILABLE_STORES, FETCH_AVAILABLE_STORES_WITH_FILTER],
    guarded(search, fetchAvailableStoresWithFilterFailed),
  );
}
