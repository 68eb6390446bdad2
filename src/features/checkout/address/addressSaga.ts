/*
 * Decides which address the shop starts with: the current one if it is usable and the list is
 * loaded, otherwise that of the last order, otherwise the first saved one with a postal code. The
 * list itself is requested by dispatching fetchAddresses and waiting for its success or failure
 * action, so a handler of that action must be running. The result goes to the store as
 * latestAddressSuccess or loadLatestAddressFailed. A newer request cancels a search still under
 * way.
 */
import { call, cancel, fork, join, put, take, takeLatest } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { reportHandled } from '@/core/http/reportHandled';
import type { AddressRecord } from '@/core/models/Address';
import { guarded } from '@/core/saga';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { mapAddressFromApi } from '@/features/account/customer/addressRecords';
import { AddressService } from '@/features/account/customer/AddressService';
import { selectOnHomeFidelity } from '@/features/checkout/deliveryOptions/actions';

import { latestAddressSuccess, LOAD_LATEST_ADDRESS, type loadLatest, loadLatestAddressFailed } from './actions';
import {
  FETCH_ADDRESSES_FAILED,
  FETCH_ADDRESSES_SUCCESS,
  fetchAddresses,
  type fetchAddressesFailed,
  type fetchAddressesSuccess,
} from './saved/actions';
import { selectAddress, selectAddresses } from './selectors';

const service = new AddressService();

type Answer = ReturnType<typeof fetchAddressesSuccess | typeof fetchAddressesFailed>;

/** Loads the saved addresses. Returns an empty list if there are none or the request fails. */
export function* loadSavedAddresses(fromHomeFidelity = false) {
  yield* put(fetchAddresses(fromHomeFidelity));
  const answer = yield* take<Answer>([FETCH_ADDRESSES_SUCCESS, FETCH_ADDRESSES_FAILED]);
  return answer.type === FETCH_ADDRESSES_SUCCESS ? answer.payload : [];
}

function* fetchLastAddress() {
  const running = yield* select(selectCurrentRunning);
  // Errors must be caught here: one that escaped from an attached fork would abort findAddress
  // before it could use the saved addresses.
  try {
    const answer = yield* call([service, service.getLatest], running ?? ZOVEcomTypeEnum.STORE);
    return answer?.content?.address;
  } catch (error) {
    reportHandled(error, 'address of the last order');
    // Falls back to the saved addresses.
    return undefined;
  }
}

/** Without a postal code no delivery options can be requested. */
const isUsable = ({ zipCode }: AddressRecord) => !!zipCode;

function* findAddress({ payload: { fromHomeFidelity } }: ReturnType<typeof loadLatest>) {
  const current = yield* select(selectAddress);
  if (current && isUsable(current) && (yield* select(selectAddresses)).length > 0) {
    yield* put(latestAddressSuccess(current));
    return;
  }
  // Requested at the same time, but only customers with a saved address wait for it.
  const last = yield* fork(fetchLastAddress);
  const first = (yield* loadSavedAddresses(fromHomeFidelity)).find(isUsable);
  if (!first) {
    // findAddress can't finish while its fork is running, so a slow answer would hold it up for
    // nothing.
    yield* cancel(last);
    yield* put(loadLatestAddressFailed());
    yield* put(selectOnHomeFidelity(null));
    return;
  }
  const answer = yield* join(last);
  // The answer is undefined if the request failed or contained no address; the first saved address
  // is used then.
  const lastUsed = answer && mapAddressFromApi(answer);
  yield* put(latestAddressSuccess(lastUsed && isUsable(lastUsed) ? lastUsed : first));
}

export function* addressSaga() {
  yield* takeLatest(LOAD_LATEST_ADDRESS, guarded(findAddress, loadLatestAddressFailed));
}
