/*
 * Handles the customer's favourite store, phones and access record. Each handler calls the service
 * first and reports success afterwards, so a rejected call ends it before the state is told of a
 * change. Loading the customer info first asks for the phone's position, but never depends on
 * getting one.
 */
import { call, delay, put, race, take } from 'typed-redux-saga';

import { AccessibilityInfoService } from '@/core/accessibility/AccessibilityInfoService';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import { getText } from '@/core/getText';
import {
  ACTION_GET_CURRENT_LOCATION_FAILED,
  ACTION_GET_CURRENT_LOCATION_SUCCESS,
  getCurrentLocation,
  type getCurrentLocationSuccess,
} from '@/core/location/actions';
import { select } from '@/core/state';

import {
  fetchCustomerInfoSuccess,
  fetchLoggedUser,
  setUserAccessSuccess,
  type updateAllPhones,
  updateAllPhonesSuccess,
  type updateFavoriteStore,
  updateFavoriteStoreSuccess,
} from './actions';
import { CustomerInfoService } from './CustomerInfoService';

/** In a browser the customer may still be answering the permission request. */
const LOCATION_LIMIT_MS = 5000;

const service = new CustomerInfoService();

export function* handleFetchCustomerInfo() {
  yield* put(getCurrentLocation());
  // Whichever comes first ends the wait, so neither a refusal nor an unanswered permission request
  // can hold up the loading.
  const { found } = yield* race({
    found: take<ReturnType<typeof getCurrentLocationSuccess>>(ACTION_GET_CURRENT_LOCATION_SUCCESS),
    failed: take(ACTION_GET_CURRENT_LOCATION_FAILED),
    late: delay(LOCATION_LIMIT_MS),
  });
  // After a failure or the time limit `found` is undefined, and both coordinates are sent as null.
  const { latitude: lat = null, longitude: lng = null } = found?.payload.coords ?? {};
  yield* put(fetchCustomerInfoSuccess(yield* call(() => service.fetchCustomerInfo({ lat, lng }))));
}

export function* handleUpdateFavoriteStore({ payload: { store } }: ReturnType<typeof updateFavoriteStore>) {
  yield* call(() => service.setFavoriteStore(store.number));
  // Announced only after the store was saved, as the sentence speaks of success.
  if (yield* select(selectIsScreenReaderActive)) {
    AccessibilityInfoService.announceForAccessibility(
      getText('fidelity:guided-purchase:accessibility:select-store:success', { name: store.name }),
    );
  }
  yield* put(updateFavoriteStoreSuccess(store));
}

export function* handleSetUserAccess() {
  yield* call(() => service.setAccess());
  yield* put(setUserAccessSuccess());
}

export function* handleUpdateAllPhones({ payload }: ReturnType<typeof updateAllPhones>) {
  yield* call(() => service.savePhones(payload.phones));
  yield* put(updateAllPhonesSuccess());
  // Reloads the customer, so that the state shows the phones as the back-end stored them.
  yield* put(fetchLoggedUser());
}
