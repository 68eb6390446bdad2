import type { Task } from 'redux-saga';
import { call, cancel, fork, put, take } from 'typed-redux-saga';

import { isPickUp } from '@/core/models/StoreDeliveryModel';
import { getCurrentRoute, goBack } from '@/core/navigation/navigate';
import { guarded } from '@/core/saga';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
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
import { selectBasketGroup, selectIsCartValid } from '@/features/checkout/cart/selectors';
import { fetchScheduleStart } from '@/features/checkout/schedule/actions';
import { selectScheduleOptions } from '@/features/checkout/schedule/selectors';
import { selectCurrentStore } from '@/features/stores/storeFinder/selectors';
import { dateIsToday } from '@/utils/dates';
import { dayjs } from '@/utils/dayjs';

import { failed, selectOnHomeFidelity, setDeliveryOption } from './actions';
import type { DeliveryOption } from './DeliveryOption';
import { loadOptions } from './loadOptions';
import { selectDeliveryOption } from './selectors';
import { whileShopIsOpen } from './whileShopIsOpen';

/** Sets the option and its address on the basket. */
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

type LatestAddress = ReturnType<typeof latestAddressSuccess>;
type Confirmed = ReturnType<typeof confirm>;

/**
 * Whether the loaded options are for this postal code and the open shop, from today, and have their slots. Without them
 * they would look fully booked. Phones keep an app open for days. Loading them again drops the customer's choice.
 */
function* areOptionsCurrent(zipCode: string) {
  const { lastFetchZipCode, lastFetchDepartment, lastFetchAt } = yield* select((state) => state.deliveryOptions);
  if (!dateIsToday(dayjs(lastFetchAt))) return false;
  const { options, isOutOfArea } = yield* select(({ deliveryOptionsSelect }) => deliveryOptionsSelect);
  const running = yield* select(selectCurrentRunning);
  const slots = yield* select(selectScheduleOptions);
  const haveSlots = slots.some(({ typeId }) => options.some((option) => option.typeId === typeId));
  return lastFetchZipCode === zipCode && lastFetchDepartment === running && (haveSlots || isOutOfArea);
}

/**
 * For a basket that is picked up, uses the new address for marketplace sellers only. Returns whether that was the case.
 */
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

/** Returns the postal code whose options must be loaded; undefined if none. */
function* getZipCodeToLoad(action: LatestAddress | Confirmed) {
  if (action.type === LATEST_ADDRESS_SUCCESS) {
    const { zipCode } = action.payload;
    const current = yield* select(selectDeliveryOption);
    if (!current || !(yield* areOptionsCurrent(zipCode))) return zipCode;
    yield* applyOption(current);
    // Slots may have run out since the cart became invalid. Nothing can be confirmed until they are loaded.
    if (!(yield* select(selectIsCartValid))) yield* put(fetchScheduleStart());
    return undefined;
  }
  const isForSellers = yield* sendToSellers(action);
  // The form for a new address can be opened from elsewhere and closes itself.
  if (isMyAddresses(getCurrentRoute())) goBack();
  if (isForSellers) return undefined;
  const { zipCode } = action.payload.address;
  if (!zipCode) yield* showFailure();
  return zipCode;
}

/**
 * Loads the delivery options of the current address. A newer address cancels the running request; the same one doesn't
 * restart it.
 */
export function* watchAddress() {
  let loading: Task | undefined;
  let wanted = '';
  const load = guarded(
    whileShopIsOpen(function* loadFor(zipCode: string) {
      try {
        yield* loadOptions(zipCode);
      } catch (error) {
        yield* showFailure();
        throw error;
      }
    }),
  );
  const asked: string[] = [];
  const ask = guarded(function* askFor(action: LatestAddress | Confirmed) {
    const zipCode = yield* getZipCodeToLoad(action);
    if (zipCode) asked.push(zipCode);
  });
  while (true) {
    yield* call(ask, yield* take<LatestAddress | Confirmed>([LATEST_ADDRESS_SUCCESS, CONFIRM]));
    const zipCode = asked.pop();
    if (!zipCode) continue;
    const key = `${yield* select(selectCurrentRunning)} ${zipCode}`;
    if (loading?.isRunning() && key === wanted) continue;
    if (loading) yield* cancel(loading);
    wanted = key;
    loading = yield* fork(load, zipCode);
  }
}
