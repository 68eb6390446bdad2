import type { Action } from 'redux';
import { call, put, race, take, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { StoreDeliveryModel } from '@/core/models/StoreDeliveryModel';
import { guarded } from '@/core/saga';
import { selectRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { fetchFailed } from '@/features/checkout/cart/actions';
import {
  changeStore,
  CHECK_STORE_SCHEDULE,
  type checkStoreSchedule,
  checkStoreScheduleFailed,
  fetchAvailableStoreFailed,
  fetchAvailableStoreSuccess,
  LOAD_STORE_AS_LAST_DELIVERY,
  loadStoreAsDeliverySuccess,
  storeWithoutSchedule,
} from '@/features/stores/storeFinder/actions';
import { loadAll, loadPickUpStores } from '@/features/stores/storeFinder/loadPickUpStores';
import type { PickUpStore } from '@/features/stores/storeFinder/PickUpStore';

import {
  CONFIRM_DELIVERY_OPTION,
  failed,
  LOAD_DELIVERY_OPTIONS_SUCCESS,
  select as selectDelivery,
  SELECT_DELIVERY,
  setDeliveryOption,
} from './actions';
import { DeliveryService } from './DeliveryService';
import { whileShopIsOpen } from './whileShopIsOpen';

const deliveryService = new DeliveryService();

function* handleNoDelivery() {
  yield* put(fetchAvailableStoreFailed());
  yield* put(failed());
  yield* put(fetchFailed());
}

/** Switches to pick-up when nothing is delivered to the address, if there is a store for it. */
function* switchToPickUp() {
  let stores: PickUpStore[];
  try {
    stores = yield* loadAll();
  } catch (error) {
    yield* handleNoDelivery();
    throw error;
  }
  if (stores.length === 0) {
    yield* handleNoDelivery();
    return;
  }
  const option = new StoreDeliveryModel();
  yield* put(fetchAvailableStoreSuccess(stores));
  yield* put(loadStoreAsDeliverySuccess(option));
  yield* put(setDeliveryOption(option));
}

/** Whether the customer has chosen a delivery. The delivery screen selects none as it opens without one. */
const isDeliveryChosen = (action: Action) =>
  action.type === CONFIRM_DELIVERY_OPTION ||
  (action.type === SELECT_DELIVERY && !!(action as ReturnType<typeof selectDelivery>).payload);

/** Selects the store for pick-up if it has a free slot. */
function* checkSchedule({ payload: { store } }: ReturnType<typeof checkStoreSchedule>) {
  const department = yield* select(selectRunning);
  const option = new StoreDeliveryModel();
  const { zipCode, storeId, typeId: deliveryTypeId } = store;
  const { answer, hasChosenOther } = yield* race({
    answer: call(() => deliveryService.getSchedule({ zipCode, storeId, deliveryTypeId, department })),
    hasChosenOther: take(isDeliveryChosen),
  });
  if (hasChosenOther) {
    yield* put(checkStoreScheduleFailed());
    return;
  }
  const pickUp = answer?.content?.find(({ type }) => type === option.type);
  if (Object.keys(pickUp?.freightsScheduled ?? {}).length === 0) {
    yield* put(storeWithoutSchedule(store));
    return;
  }
  yield* put(changeStore(store));
  yield* put(selectDelivery(option));
}

/** The check failed: the store stays unchanged, and can be tried again. */
function handleScheduleCheckFailed() {
  ToastrService.show('error:connection');
  return checkStoreScheduleFailed();
}

export function* pickUpSaga() {
  yield* takeLatest(LOAD_STORE_AS_LAST_DELIVERY, guarded(whileShopIsOpen(switchToPickUp)));
  // Loaded in the background: a failure leaves the list unchanged.
  yield* takeLatest(LOAD_DELIVERY_OPTIONS_SUCCESS, guarded(loadPickUpStores));
  yield* takeLatest(CHECK_STORE_SCHEDULE, guarded(checkSchedule, handleScheduleCheckFailed));
}
