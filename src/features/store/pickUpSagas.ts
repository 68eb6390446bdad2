/*
 * Loads the pick-up stores of the open shop and turns one of them into the delivery. `loadAll`
 * gathers the pages for both the plain list and `makePickUpTheDelivery`, which falls back to
 * pick-up and reports failure when there is no store. `checkSchedule` tests a single store for
 * free slots before choosing it. Results leave as actions for the store, delivery and cart
 * features.
 */
import { call, put, race, take } from 'typed-redux-saga';

import { ToastrService } from '@/components/popups/ToastrService';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { type RootState, select } from '@/core/state';
import { fetchFailed } from '@/features/cart/actions';
import {
  CONFIRM_DELIVERY_OPTION,
  failed,
  select as selectDelivery,
  SELECT_DELIVERY,
  setDeliveryOption,
} from '@/features/deliveryOptions/actions';
import { DeliveryService } from '@/features/deliveryOptions/DeliveryService';
import { StoreDeliveryModel } from '@/models/StoreDeliveryModel';
import { checkIsDepartment } from '@/utils/checkIsDepartment';

import {
  changeStore,
  type checkStoreSchedule,
  checkStoreScheduleFailed,
  fetchAvailableStoreFailed,
  fetchAvailableStoreSuccess,
  loadStoreAsDeliverySuccess,
  storeWithoutSchedule,
} from './actions';
import { type PickUpStore, toPickUpStore } from './PickUpStore';
import { StoreService } from './StoreService';

/** A list that is wanted whole should need one request. */
const STORES_PER_REQUEST = 100;

const service = new StoreService();
const deliveryService = new DeliveryService();

/**
 * With no shop open yet, the grocery store counts as the running one.
 */
export const selectRunning = ({ ecomCore }: RootState) => ecomCore.currentRunning ?? ZOVEcomTypeEnum.STORE;

/** All pick-up stores of the shop that is open. */
function* loadAll() {
  const running = yield* select(selectRunning);
  // Anything that isn't a department is asked for as the grocery store, and the stores are
  // labelled the same way.
  const department = checkIsDepartment(running) ? running : ZOVEcomTypeEnum.STORE;
  const stores: PickUpStore[] = [];
  // Pages start at 0 and are read one after the other: 250 stores in full pages of 100 take three
  // requests. If one fails, the error leaves the loop and the pages read so far are dropped.
  for (let page = 0, isLast = false; !isLast; page++) {
    const { content } = yield* call(() =>
      service.getStores(department, undefined, undefined, undefined, page, STORES_PER_REQUEST),
    );
    stores.push(...content.content.map((store) => toPickUpStore(store, department)));
    // A missing `last` counts as the last page, and an empty page ends the loop even when `last`
    // is false, so it can't go round forever on empty answers.
    isLast = content.last !== false || content.content.length === 0;
  }
  return stores;
}

export function* loadPickUpStores() {
  yield* put(fetchAvailableStoreSuccess(yield* loadAll()));
}

function* leaveWithoutDelivery() {
  yield* put(fetchAvailableStoreFailed());
  yield* put(failed());
  yield* put(fetchFailed());
}

/** For who gets nothing delivered: pick-up becomes the delivery, when there is a store for it. */
export function* makePickUpTheDelivery() {
  let stores: PickUpStore[];
  try {
    stores = yield* loadAll();
  } catch (error) {
    // The failures are reported first and the error is then thrown on, so that the wrapper around
    // this saga still gets it.
    yield* leaveWithoutDelivery();
    throw error;
  }
  if (stores.length === 0) {
    yield* leaveWithoutDelivery();
    return;
  }
  const option = new StoreDeliveryModel();
  yield* put(fetchAvailableStoreSuccess(stores));
  // The same option object goes to the store and to the delivery feature, after the list it
  // belongs to.
  yield* put(loadStoreAsDeliverySuccess(option));
  yield* put(setDeliveryOption(option));
}

/** Takes the store for the pick-up, if it has a free slot. */
export function* checkSchedule({ payload: { store } }: ReturnType<typeof checkStoreSchedule>) {
  const department = yield* select(selectRunning);
  const option = new StoreDeliveryModel();
  const { zipCode, storeId, typeId: deliveryTypeId } = store;
  // Whichever comes first wins. If the customer picks another delivery while the schedule loads,
  // the late answer is ignored and can't overwrite that choice.
  const { answer, hasChosenOther } = yield* race({
    answer: call(() => deliveryService.getSchedule({ zipCode, storeId, deliveryTypeId, department })),
    hasChosenOther: take([SELECT_DELIVERY, CONFIRM_DELIVERY_OPTION]),
  });
  if (hasChosenOther) {
    yield* put(checkStoreScheduleFailed());
    return;
  }
  const pickUp = answer?.content?.find(({ type }) => type === option.type);
  // No answer, no pick-up entry and an entry without scheduled freights all end here as zero keys;
  // a single key is enough to take the store.
  if (Object.keys(pickUp?.freightsScheduled ?? {}).length === 0) {
    yield* put(storeWithoutSchedule(store));
    return;
  }
  yield* put(changeStore(store));
  yield* put(selectDelivery(option));
}

/** Nobody knows whether the store has slots: it stays as it is, to be tried again. */
export function leaveUnchecked() {
  // Returns the action instead of putting it, as it serves as a failure handler for `guarded`.
  ToastrService.show('error:connection');
  return checkStoreScheduleFailed();
}
