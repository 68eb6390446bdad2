/*
 * Runs the side effects of the saved addresses: loading, saving, postal code lookups, confirming
 * an address and following the cart. `addressesSaga` ties each action to a worker, and the workers
 * answer with further actions for the reducers. Some paths come back here: an address saved for
 * the shop is followed by a fetch of the list and a confirmation, which `loadAddresses` and
 * `applyAddress` then handle.
 */
import { call, put, takeLatest, throttle } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { isPickUp } from '@/core/models/StoreDeliveryModel';
import { watchScreen } from '@/core/navigation/navigate';
import { guarded } from '@/core/saga';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { mapActiveAddresses } from '@/features/account/customer/addressRecords';
import { AddressService } from '@/features/account/customer/AddressService';
import { resetToDeliveryScreen, updateDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { selectDeliveryOption } from '@/features/checkout/deliveryOptions/selectors';
import { updateDeliveryAddressStore } from '@/features/stores/storeFinder/actions';
import { selectStores } from '@/features/stores/storeFinder/selectors';

import { setDynamicDeliveryAddress, setUserAddress, updateDeliveryAddress } from '../actions';
import { loadSavedAddresses } from '../addressSaga';
import { selectAddresses } from '../selectors';
import {
  choose,
  CONFIRM,
  type confirm,
  FETCH_ADDRESSES,
  type fetchAddresses,
  fetchAddressesFailed,
  fetchAddressesSuccess,
  ON_ZIP_CODE_COMPLETE,
  SAVE_ADDRESS,
  saveAddressFailed,
  UPDATE_ACTUAL_ADDRESS,
  type updateActualAddress,
} from './actions';
import { openAddressForm } from './openAddressForm';
import { saveAndUseAddress } from './saveAddressSaga';
import { findZipCode } from './zipCodeSaga';

const LOOKUP_PAUSE_MS = 1000;

const service = new AddressService();

function* loadAddresses({ payload: { fromHomeFidelity } }: ReturnType<typeof fetchAddresses>) {
  // Has to be called before the request, so that a change of screen during it can be noticed
  // below.
  const isStillThere = watchScreen();
  const answer = yield* call([service, service.getAddresses]);
  const addresses = answer?.content ?? [];
  if (addresses.length > 0) {
    yield* put(fetchAddressesSuccess(mapActiveAddresses(addresses)));
    return;
  }
  // Without an argument this reports an empty list: `hasFailed` stays false and no message is
  // shown.
  yield* put(fetchAddressesFailed());
  // The customer may have opened another screen meanwhile: don't navigate then.
  if (!fromHomeFidelity && isStillThere()) yield* openAddressForm();
}

/**
 * Passing the error on is what marks the request as failed in the state.
 */
function showNoAddresses(error: unknown) {
  ToastrService.show('home:addresses:connection-error');
  return fetchAddressesFailed(error);
}

/** `watchAddress` loads the delivery options on the same action. */
function* applyAddress({ payload: { address, isDriveThruSelected } }: ReturnType<typeof confirm>) {
  // In a department the address is simply set; `isDriveThruSelected` has no effect there.
  if (checkIsDepartment(yield* select(selectCurrentRunning))) {
    yield* put(setUserAddress(address));
    return;
  }
  // The cart and the marketplace sellers' goods can have different destinations. With delivery,
  // both branches set both addresses. With pick-up only one changes: the sellers' address if
  // `isDriveThruSelected` is true, otherwise the user's.
  const isDelivered = !isPickUp(yield* select(selectDeliveryOption));
  if (isDriveThruSelected) {
    yield* put(setDynamicDeliveryAddress(address));
    if (isDelivered) yield* put(setUserAddress(address));
  } else {
    yield* put(setUserAddress(address));
    if (isDelivered) yield* put(setDynamicDeliveryAddress(address));
  }
}

/** Follows a change of the cart's address that was made on another device. */
function* syncAddressWithCart({ payload }: ReturnType<typeof updateActualAddress>) {
  const { addressId, deliveryTypeId, dynamicAddressId } = payload;
  // Read before the addresses are loaded again; it serves to find the sellers' address further
  // down.
  const before = yield* select(selectAddresses);
  const { storesDriveThru: stores } = yield* select(selectStores);
  const address = (yield* loadSavedAddresses()).find(({ id }) => id === addressId);
  if (address) {
    yield* put(choose(address));
    yield* put(updateDeliveryAddress(address));
  } else {
    // An id that matches no saved address may belong to a pick-up store. If it matches no store
    // either, the customer is sent back to choose the delivery.
    const store = stores.find((one) => one.addressId === addressId);
    if (!store) {
      yield* call(ToastrService.show, 'cart:error:unavailable');
      yield* put(resetToDeliveryScreen());
      return;
    }
    yield* put(updateDeliveryAddressStore(store));
    yield* put(setDynamicDeliveryAddress(before.find(({ id }) => id === dynamicAddressId)));
  }
  // For a store `address` is undefined here, as the id matched none of the customer's addresses.
  yield* put(updateDeliveryOption({ deliveryTypeId, address }));
}

export function* addressesSaga() {
  // `takeLatest` cancels a load that is still running, so an older answer can't replace a newer
  // one.
  yield* takeLatest(FETCH_ADDRESSES, guarded(loadAddresses, showNoAddresses));
  yield* takeLatest(SAVE_ADDRESS, guarded(saveAndUseAddress, saveAddressFailed));
  // The first code is looked up at once; of those completed within the next second, only the last
  // is looked up, after the pause. A running lookup isn't cancelled, which is why `findZipCode`
  // compares the form's code itself.
  yield* throttle(LOOKUP_PAUSE_MS, ON_ZIP_CODE_COMPLETE, guarded(findZipCode));
  yield* takeLatest(CONFIRM, guarded(applyAddress));
  yield* takeLatest(UPDATE_ACTUAL_ADDRESS, guarded(syncAddressWithCart));
}
