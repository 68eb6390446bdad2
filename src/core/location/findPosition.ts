/*
 * Waits for either outcome of a dispatched request, then reads the result from the store.
 */
import { put, race, take } from 'typed-redux-saga';

import { select } from '@/core/state';

import { ACTION_GET_CURRENT_LOCATION_FAILED, ACTION_GET_CURRENT_LOCATION_SUCCESS, getCurrentLocation } from './actions';

/** Requests the phone's position; undefined if there is none. */
export function* findPosition() {
  yield* put(getCurrentLocation());
  yield* race([take(ACTION_GET_CURRENT_LOCATION_SUCCESS), take(ACTION_GET_CURRENT_LOCATION_FAILED)]);
  const { latitude, longitude, error } = yield* select((state) => state.location);
  // A failure can leave earlier coordinates in the store, so `error` decides whether they count.
  return latitude && longitude && !error ? { latitude, longitude } : undefined;
}
