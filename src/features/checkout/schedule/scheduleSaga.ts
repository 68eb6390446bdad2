/*
 * Answers the schedule actions: it finds the delivery options with free slots, loads the days and
 * hours of one option, checks the selected slot before payment and starts the product quotes.
 * Requests for slots go through `fetchSchedule`, which adds the department and the basket. Newly
 * loaded delivery options lead to `fetchScheduleStart`, which in turn runs `findFreeOptions`. Each
 * watcher uses `takeLatest`, so a new action cancels the unfinished run of the same watcher.
 * Workers let unexpected errors escape to `guarded`.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { hasNoResponse } from '@/core/http/refusal';
import { requireList } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import type { OrderModel } from '@/core/models/OrderModel';
import { isPickUp } from '@/core/models/StoreDeliveryModel';
import { guarded } from '@/core/saga';
import { type RootState, select } from '@/core/state';
import { selectAddress, selectDeliveryAddress } from '@/features/checkout/address/selectors';
import { validateBasketForPayment } from '@/features/checkout/cart/actions';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { LOAD_DELIVERY_OPTIONS_SUCCESS, setDeliveryOptions } from '@/features/checkout/deliveryOptions/actions';
import type { DeliveryOption } from '@/features/checkout/deliveryOptions/DeliveryOption';
import { DeliveryService } from '@/features/checkout/deliveryOptions/DeliveryService';
import { selectDeliveryOption } from '@/features/checkout/deliveryOptions/selectors';
import { whileShopIsOpen } from '@/features/checkout/deliveryOptions/whileShopIsOpen';
import { loadStoreAsDelivery } from '@/features/stores/storeFinder/actions';

import {
  clearProductDeliveryOptions,
  FECTH_PRODUCT_SCHEDULED_OPTIONS_1P,
  FECTH_PRODUCT_SCHEDULED_OPTIONS_3P,
  FETCH_DELIVERY_OPTION_SCHEDULE,
  FETCH_PRODUCT_SCHEDULED_OPTIONS_CD_NAL,
  FETCH_SCHEDULE_START,
  type fetchDeliveryOptionSchedule,
  fetchScheduleFailed,
  fetchScheduleOptionsSuccess,
  fetchScheduleStart,
  fetchScheduleSuccess,
  RESTORE_SCHEDULE,
  type restoreSchedule,
  UPDATE_SCHEDULE_OPTIONS,
  VALIDATE_SELECTED_SCHEDULE,
  type validateSelectedSchedule,
  validateSelectedScheduleFailed,
} from './actions';
import type { ScheduleEntry } from './DeliveryScheduleReducer';
import { quoteFromCentre, quoteFromSeller, quoteFromStore } from './quoteProduct';
import { selectDepartment, selectSchedule } from './selectors';

const service = new DeliveryService();

/** Returns the parameters of a request for slots. For a pick-up they are those of the store. */
function selectSource(state: RootState, option: DeliveryOption | null) {
  // For a delivery the ids come from the option but the postal code from the customer's address.
  // Each value is undefined if its source is missing.
  const source = isPickUp(option) ? selectDeliveryAddress(state) : option;
  const zipCode = isPickUp(option) ? selectDeliveryAddress(state)?.zipCode : selectAddress(state)?.zipCode;
  return { zipCode, storeId: source?.storeId, deliveryTypeId: source?.typeId };
}

/** Returns the same for a placed order: its basket tells the back-end how it is delivered. */
const sourceOf = ({ id, shippingAddress }: OrderModel) => ({
  basketId: id ?? undefined,
  zipCode: shippingAddress?.cep?.replace(/\D/g, ''),
});

/**
 * `query` is spread last and so wins over the defaults. When rescheduling, the basket of the order
 * replaces the current one. A key that is present but undefined wins too, so an order without an
 * id doesn't fall back to the current basket.
 */
function* fetchSchedule(query: Partial<Parameters<DeliveryService['getSchedule']>[0]>) {
  const department = yield* select(selectDepartment);
  const basketId = (yield* select(selectBasketGroup))?.id;
  const answer = yield* call([service, service.getSchedule], { department, basketId, ...query });
  return requireList(answer?.content, 'slots') as readonly ScheduleEntry[];
}

/**
 * A missing schedule and an empty one both count as having no days.
 */
const hasDays = ({ freightsScheduled }: ScheduleEntry) => Object.keys(freightsScheduled ?? {}).length > 0;

/** Marks the offered options that still have free slots. The selected one stays selected if it has any. */
function* findFreeOptions() {
  const address = yield* select(selectAddress);
  const entries = yield* fetchSchedule({ zipCode: address?.zipCode });
  // Read after the request, so the result is applied to the options and the selection as they are
  // now.
  const { options: offered, selected } = yield* select(({ deliveryOptionsSelect }) => deliveryOptionsSelect);
  // Needs both a free day and an offered option of the same name. Names link the two lists here,
  // not type ids.
  const free = entries.filter((entry) => hasDays(entry) && offered.some(({ name }) => name === entry.name));
  // With nothing free the schedule is marked as failed, the store is loaded as the delivery
  // instead, and the options stay unchanged.
  if (free.length === 0) {
    yield* put(fetchScheduleFailed());
    yield* put(loadStoreAsDelivery());
    return;
  }
  // Options without free slots stay in the list and are marked as unavailable.
  const options = offered.map((option) => ({ ...option, isAvailable: free.some(({ name }) => name === option.name) }));
  const isSelected = ({ typeId, isAvailable }: DeliveryOption) => isAvailable && typeId === selected?.typeId;
  // A pick-up stays selected whatever the slots say. Another option stays only while available:
  // with A selected and just B free, `find` gives undefined and the selection is dropped.
  yield* put(setDeliveryOptions(options, isPickUp(selected) ? selected : options.find(isSelected)));
  yield* put(fetchScheduleOptionsSuccess(free));
}

/** Loads the days and hours of a delivery option, and selects the first of each. */
function* loadSlots({ payload }: ReturnType<typeof fetchDeliveryOptionSchedule>) {
  const { deliveryOption, isNal, order, onEmpty } = payload;
  const source = order ? sourceOf(order) : yield* select(selectSource, deliveryOption);
  // The query names a single delivery, so the first entry is the one to use.
  const [option] = yield* fetchSchedule({ ...source, isNal });
  // An answer without an entry is an error for `guarded`. An entry without days is a normal
  // outcome and is handled below through `onEmpty`.
  if (!option) throw new Error('no slots of this delivery option');
  const schedule = option.freightsScheduled ?? {};
  const days = Object.keys(schedule);
  const [day] = days;
  if (day === undefined) {
    onEmpty?.();
    yield* put(fetchScheduleFailed());
    return;
  }
  const [freight] = schedule[day] ?? [];
  const hours = freight?.freightValues ?? [];
  // The empty object keeps `hour` an object on a day without hours, so that reading `hour.id`
  // later doesn't throw.
  const [hour = {}] = hours;
  const { regionName } = option;
  // One action carries the day together with its hours, so the state can't show the hours of
  // another day in between.
  yield* put(fetchScheduleSuccess({ option, schedule, regionName, day, days, hours, hour, name: freight?.name }));
}

/** Restoring a slot cancels a running request. */
function* loadOrRestore(action: ReturnType<typeof fetchDeliveryOptionSchedule | typeof restoreSchedule>) {
  if (action.type === FETCH_DELIVERY_OPTION_SCHEDULE) yield* loadSlots(action);
}

/** Whether the selected slot is still free. */
function* isSlotFree() {
  // Taken before the request, so the check concerns the slot that was selected when it began.
  const { day, hour } = yield* select(selectSchedule);
  const source = yield* select(selectSource, yield* select(selectDeliveryOption));
  try {
    const [option] = yield* fetchSchedule(source);
    // Each missing step, such as a day that is gone from the answer, gives undefined and so false.
    // Only the first freight is searched, the same one from which `loadSlots` took its hours.
    return !!option?.freightsScheduled[day]?.[0]?.freightValues.some(({ id }) => id === hour.id);
  } catch (error) {
    // Without a response the slot may be free: the customer need not select another one.
    if (error instanceof SessionEnded || hasNoResponse(error)) throw error;
    // The back-end did answer, and its refusal is treated like a slot that is taken.
    return false;
  }
}

/**
 * Lets the payment go on if the slot is free. Otherwise the check is marked as failed, the
 * customer is told, and `onFail` runs last. An error thrown by `isSlotFree` skips all of this and
 * ends in `showCheckFailed`.
 */
function* checkSlot({ payload: { onFail } }: ReturnType<typeof validateSelectedSchedule>) {
  if (yield* isSlotFree()) {
    yield* put(validateBasketForPayment());
    return;
  }
  yield* put(validateSelectedScheduleFailed());
  yield* call(ToastrService.show, 'cart:alert:invalid-schedule');
  onFail?.();
}

/**
 * Shows the message and returns the action for `guarded`, whose other handlers are action
 * creators. `onFail` isn't called here, since the slot may still be free.
 */
function showCheckFailed() {
  ToastrService.show('error:connection');
  return validateSelectedScheduleFailed();
}

function* findSlotsOfNewOptions() {
  yield* put(fetchScheduleStart());
}

export function* scheduleSaga() {
  // Both actions share a watcher, so an update restarts a search that is still running.
  yield* takeLatest(
    [FETCH_SCHEDULE_START, UPDATE_SCHEDULE_OPTIONS],
    guarded(whileShopIsOpen(findFreeOptions), fetchScheduleFailed),
  );
  yield* takeLatest(LOAD_DELIVERY_OPTIONS_SUCCESS, guarded(findSlotsOfNewOptions));
  // Sharing this watcher is what lets a restored slot stop a running load, which would otherwise
  // overwrite it.
  yield* takeLatest([FETCH_DELIVERY_OPTION_SCHEDULE, RESTORE_SCHEDULE], guarded(loadOrRestore, fetchScheduleFailed));
  yield* takeLatest(VALIDATE_SELECTED_SCHEDULE, guarded(checkSlot, showCheckFailed));
  // The three kinds of quote have separate watchers, so a quote from a seller doesn't cancel one
  // from the store.
  yield* takeLatest(FECTH_PRODUCT_SCHEDULED_OPTIONS_1P, guarded(quoteFromStore, clearProductDeliveryOptions));
  yield* takeLatest(FECTH_PRODUCT_SCHEDULED_OPTIONS_3P, guarded(quoteFromSeller, clearProductDeliveryOptions));
  yield* takeLatest(FETCH_PRODUCT_SCHEDULED_OPTIONS_CD_NAL, guarded(quoteFromCentre, clearProductDeliveryOptions));
}
