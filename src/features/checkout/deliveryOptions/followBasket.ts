/*
 * Brings the selected delivery in line with a basket. `applyBasketDelivery` reloads the options
 * for the basket's address and selects the matching one, while `showBasketOnHome` searches the
 * options already in the state and loads data only for a pick-up. Both end by putting actions; the
 * selection itself lives in the store, not here.
 */
import { call, put, take } from 'typed-redux-saga';

import { DeliveryAnalytics } from '@/analytics/events/DeliveryAnalytics';
import { ToastrService } from '@/core/app/ToastrService';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { StoreDeliveryModel } from '@/core/models/StoreDeliveryModel';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import {
  FETCH_SCHEDULE_FAILED,
  FETCH_SCHEDULE_OPTIONS_SUCCESS,
  updateScheduleOptions,
} from '@/features/checkout/schedule/actions';
import { updateDeliveryAddressStore } from '@/features/stores/storeFinder/actions';
import type { PickUpStore } from '@/features/stores/storeFinder/PickUpStore';
import { StoreService } from '@/features/stores/storeFinder/StoreService';

import {
  type BasketDelivery,
  type fetchLastSelectedModalityOnBasket,
  saveLastRequestFetchOptions,
  select as selectDelivery,
  selectOnHomeFidelity,
  setDeliveryOptions,
  type updateDeliveryOption,
  updateDeliveryOptionSuccess,
} from './actions';
import type { DeliveryOption } from './DeliveryOption';
import { DeliveryService } from './DeliveryService';
import { fetchOptions } from './loadOptions';
import { selectOfferedOptions } from './selectors';

const deliveryService = new DeliveryService();
const storeService = new StoreService();

function* findOption(zipCode: string, deliveryTypeId: number | undefined) {
  const running = yield* select(selectCurrentRunning);
  // With no open shop, the options of `STORE` are loaded.
  const options = yield* fetchOptions(zipCode, running ?? ZOVEcomTypeEnum.STORE);
  yield* put(setDeliveryOptions(options));
  const option = options.find(({ typeId }) => typeId === deliveryTypeId);
  yield* put(updateScheduleOptions());
  // Waits for either outcome, so that a failed schedule doesn't leave the saga stuck here. The
  // option is selected only afterwards.
  yield* take([FETCH_SCHEDULE_OPTIONS_SUCCESS, FETCH_SCHEDULE_FAILED]);
  yield* put(selectDelivery(option));
  yield* call(DeliveryAnalytics.shippingImpression, { availableOptions: options });
  return option;
}

/** Applies a change of the basket's delivery that was made elsewhere. */
export function* applyBasketDelivery({ payload }: ReturnType<typeof updateDeliveryOption>) {
  const { deliveryTypeId, address } = payload;
  // A change without an address is treated as a pick-up, for which no options are loaded.
  const option: DeliveryOption | undefined = address
    ? yield* findOption(address.zipCode, deliveryTypeId)
    : new StoreDeliveryModel();
  // Without a type no success is reported, though `findOption` may already have replaced the
  // options and the selection.
  if (deliveryTypeId) yield* put(updateDeliveryOptionSuccess(option));
}

/** Returns the pick-up of a basket; null if its store no longer offers any. */
function* findPickUp({ id: basketId, zipCode, deliveryTypeId, storeId }: BasketDelivery) {
  const department = ZOVEcomTypeEnum.STORE;
  const query = { zipCode, deliveryTypeId, storeId, department, basketId };
  const schedule = yield* call([deliveryService, deliveryService.getSchedule], query);
  // Returns before the store is requested, so the store in the state stays as it was.
  if (!schedule?.content) return null;
  const store = yield* call([storeService, storeService.getStoreById], { department, storeId });
  yield* put(updateDeliveryAddressStore(store as PickUpStore));
  return new StoreDeliveryModel();
}

/** Shows the delivery of an open basket on the loyalty home. */
export function* showBasketOnHome({ payload: { basket } }: ReturnType<typeof fetchLastSelectedModalityOnBasket>) {
  if (!basket) {
    yield* put(selectOnHomeFidelity(null));
    return;
  }
  const offered = yield* select(selectOfferedOptions);
  // A pick-up is checked with the back-end. For others, a basket with type 5 gets the offered
  // option whose `typeId` is 5, or undefined if there is none.
  const option = basket.specialDelivery
    ? yield* findPickUp(basket)
    : offered.find(({ typeId }) => typeId === basket.deliveryTypeId);
  yield* put(selectOnHomeFidelity(option));
  // Reached even when no option was found, but not when a request above throws.
  yield* put(saveLastRequestFetchOptions({ zipCode: basket.zipCode, department: ZOVEcomTypeEnum.STORE }));
}

/**
 * Returns the action instead of putting it, so the caller has to dispatch it. Null is also what a
 * missing basket gives.
 */
export function showHomeFailed() {
  ToastrService.show('unexpected:error');
  return selectOnHomeFidelity(null);
}
