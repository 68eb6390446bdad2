import type { Task } from 'redux-saga';
import { call, cancel, fork, put, take } from 'typed-redux-saga';

import { getCurrentRoute, goBack } from '@/core/navigation/navigate';
import { guarded } from '@/core/saga';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import {
  LATEST_ADDRESS_SUCCESS,
  type latestAddressSuccess,
  setDeliveryAddress,
  setDynamicDeliveryAddress,
  setStoreAddress,
} from '@/features/checkout/address/actions';
import { isMyAddresses } from '@/features/checkout/address/myAddressesRoutes';
import { CONFIRM, type confirm } from '@/features/checkout/address/saved/actions';
import { selectAddress, selectIsChosenOnHome } from '@/features/checkout/address/selectors';
import { setBasketDeliveryAddress } from '@/features/checkout/cart/actions';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { selectCurrentStore } from '@/features/stores/storeFinder/selectors';
import { isPickUp } from '@/models/StoreDeliveryModel';
import { checkIsDepartment } from '@/utils/checkIsDepartment';

import { failed, selectOnHomeFidelity, setDeliveryOption } from './actions';
import type { DeliveryOption } from './DeliveryOption';
import { loadOptions } from './loadOptions';
import { selectDeliveryOption } from './selectors';

/** Makes the option the basket's delivery, and its place the one where the goods go. */
export function* applyOption(option: DeliveryOption) {
  if (isPickUp(option)) {
    yield* put(setStoreAddress(yield* select(selectCurrentStore)));
  } else {
    const address = yield* select(selectAddress);
    yield* put(setDeliveryAddress(address));
    yield* put(setDynamicDeliveryAddress(address));
  }
  yield* put(setDeliveryOption(option));
}

type Found = ReturnType<typeof latestAddressSuccess>;
type Confirmed = ReturnType<typeof confirm>;

/** Whether the options on offer are those of this postal code, in the shop that is open. */
function* areOptionsCurrent(zipCode: string) {
  const { lastFetchZipCode, lastFetchDepartment } = yield* select(({ deliveryOptions }) => deliveryOptions);
  const { options, isOutOfArea } = yield* select(({ deliveryOptionsSelect }) => deliveryOptionsSelect);
  const running = yield* select(selectCurrentRunning);
  return lastFetchZipCode === zipCode && lastFetchDepartment === running && (options.length > 0 || isOutOfArea);
}

/** The basket is collected: the new address is only for what marketplace sellers send. Tells whether that is so. */
function* sendToSellers({ payload: { isDriveThruSelected } }: Confirmed) {
  if (!isDriveThruSelected || checkIsDepartment(yield* select(selectCurrentRunning))) return false;
  const basketGroup = yield* select(selectBasketGroup);
  if (!basketGroup || !isPickUp(yield* select(selectDeliveryOption))) return false;
  yield* put(setBasketDeliveryAddress(basketGroup.id, true));
  return true;
}

function* showFailure() {
  yield* put(failed());
  if (yield* select(selectIsChosenOnHome)) yield* put(selectOnHomeFidelity(null));
}

/** The postal code whose options are wanted, if any. */
function* getZipCodeToLoad(action: Found | Confirmed) {
  if (action.type === LATEST_ADDRESS_SUCCESS) {
    const { zipCode } = action.payload;
    const current = yield* select(selectDeliveryOption);
    if (!current || !(yield* areOptionsCurrent(zipCode))) return zipCode;
    yield* applyOption(current);
    return undefined;
  }
  const isForSellers = yield* sendToSellers(action);
  // The form of a new address opens from elsewhere too, and has gone back by itself.
  if (isMyAddresses(getCurrentRoute())) goBack();
  if (isForSellers) return undefined;
  const { zipCode } = action.payload.address;
  if (!zipCode) yield* showFailure();
  return zipCode;
}

/**
 * Loads the delivery options of the address that counts. The latest one wins, whoever named it; naming the one that is
 * being loaded doesn't start anew.
 */
export function* watchAddress() {
  let loading: Task | undefined;
  let wanted = '';
  const load = guarded(function* loadFor(zipCode: string) {
    try {
      yield* loadOptions(zipCode);
    } catch (error) {
      yield* showFailure();
      throw error;
    }
  });
  const asked: string[] = [];
  const ask = guarded(function* askFor(action: Found | Confirmed) {
    const zipCode = yield* getZipCodeToLoad(action);
    if (zipCode) asked.push(zipCode);
  });
  while (true) {
    yield* call(ask, yield* take<Found | Confirmed>([LATEST_ADDRESS_SUCCESS, CONFIRM]));
    const zipCode = asked.pop();
    if (!zipCode) continue;
    const key = `${yield* select(selectCurrentRunning)} ${zipCode}`;
    if (loading?.isRunning() && key === wanted) continue;
    if (loading) yield* cancel(loading);
    wanted = key;
    loading = yield* fork(load, zipCode);
  }
}
