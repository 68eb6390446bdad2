import { put, race, take } from 'typed-redux-saga';

import {
  ACTION_CLEAR_AVAIABLE_FEATURES,
  ACTION_FETCH_AVAIABLE_FEATURES_FAILED,
  ACTION_FETCH_AVAIABLE_FEATURES_SUCCESS,
  fetchAvaiableFeatures,
  type fetchAvaiableFeaturesSuccess,
} from './actions';

/** Loads the features of the nearest store and waits for them; throws if that fails. */
export function* getAvailableFeatures() {
  yield* put(fetchAvaiableFeatures());
  const { found } = yield* race({
    found: take<ReturnType<typeof fetchAvaiableFeaturesSuccess>>(ACTION_FETCH_AVAIABLE_FEATURES_SUCCESS),
    failed: take([ACTION_FETCH_AVAIABLE_FEATURES_FAILED, ACTION_CLEAR_AVAIABLE_FEATURES]),
  });
  if (!found) throw new Error('no store near the customer is known');
  return found;
}
