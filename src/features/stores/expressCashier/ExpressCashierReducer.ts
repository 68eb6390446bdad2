/*
 * Keeps the state of the express cashier: the stores nearby, the chosen store with its free hours,
 * the appointment and the progress of each request. A request action raises a loading flag, and
 * the success or failure that follows lowers it again. Some payloads are spread straight into the
 * state, so their field names must match those of the slice. Cases that receive or remove an
 * appointment also spread `upToDate`, which ends any doubt about whether one exists.
 */
import type { TextKey } from '@/core/getText';
import { Schedule } from '@/core/models/Schedule';

import {
  ACTION_CANCEL_SCHEDULE,
  ACTION_CANCEL_SCHEDULE_SUCCESS,
  ACTION_CHANGE_FAILED,
  ACTION_CHECK_IN,
  ACTION_CHECK_IN_FAILED,
  ACTION_CHECK_IN_SUCCESS,
  ACTION_CHECKED_STORE_SUCCESS,
  ACTION_CHOOSE_STORE,
  ACTION_CHOOSE_STORE_FAILED,
  ACTION_CHOOSE_STORE_SUCCESS,
  ACTION_CLEAN_SCHEDULE,
  ACTION_FETCH_EXPRESS_CACHIER_MESSAGE_RATE,
  ACTION_FETCH_EXPRESS_CACHIER_MESSAGE_RATE_SUCCESS,
  ACTION_FETCH_EXPRESS_CACHIER_STATUS_SUCCESS,
  ACTION_FETCH_EXPRESS_CASHIER_STORES_FAILED,
  ACTION_FETCH_SCHEDULE_STATUS,
  ACTION_FETCH_SCHEDULE_STATUS_FAILED,
  ACTION_FETCH_SCHEDULE_STATUS_SUCCESS,
  ACTION_FETCH_STORES,
  ACTION_FETCH_STORES_FAILED,
  ACTION_FETCH_STORES_SUCCESS,
  ACTION_RATE,
  ACTION_RATE_SUCCESS,
  ACTION_REJECT_SERVICE_RATE,
  ACTION_RESET_ERRORS,
  ACTION_SCHEDULE_FAILED,
  ACTION_SCHEDULE_SUCCESS,
  ACTION_SET_HOUR,
  ACTION_SET_HOUR_SUCCESS,
  ACTION_SET_SELECTED_STORE,
  ACTION_WAS_ATTENDED,
  ACTION_WAS_ATTENDED_SUCCESS,
  ACTION_YOUR_TURN_ARRIVED_SUCCESS,
  type Appointment,
  type ExpressCashierAction,
  type ExpressStore,
} from './actions';

export interface ExpressCashierState extends Appointment {
  /** Stores near the customer, nearest first; null until they are loaded, and after a failure. */
  readonly stores: readonly ExpressStore[] | null;
  /**
   * Typed as null alone, so the slice can't hold a list here.
   */
  readonly allStores: null;
  /** The customer has been served. */
  readonly isAttended: boolean;
  /** Why the last booking failed. */
  readonly error: TextKey | null;
  /**
   * Arrives together with `active` in the answer about the feature's status.
   */
  readonly disabledMessage: string | null;
  readonly isLoadingAvaiableHours: boolean;
  /**
   * Set when the free hours couldn't be loaded; a new attempt or the choice of a store clears it.
   */
  readonly hasLoadingHoursFailed: boolean;
  /** An appointment is being booked. */
  readonly isLoadingSetHour: boolean;
  readonly isLoadingStores: boolean;
  /**
   * True from the start, so the feature counts as active until the back-end says otherwise.
   */
  readonly active: boolean;
  /** The appointment is being moved forward, cancelled, finished or rated. */
  readonly isLoadingWasAttended: boolean;
  /** Hides the button for an earlier appointment: the customer has already used it, or the last booking failed. */
  readonly isAntecipated: boolean;
  readonly isLoadingScheduleStatus: boolean;
  /** The appointment couldn't be loaded, so no new one may be booked. */
  readonly isScheduleUnknown: boolean;
}

/**
 * Merges the slice into the global state type, so that the core needn't import this feature.
 */
declare module '@/core/state' {
  interface RootState {
    expressCashier: ExpressCashierState;
  }
}

const initial: ExpressCashierState = {
  schedule: new Schedule(),
  selectedStore: null,
  stores: null,
  allStores: null,
  cashier: null,
  isAttended: false,
  error: null,
  disabledMessage: null,
  isLoadingAvaiableHours: false,
  hasLoadingHoursFailed: false,
  isLoadingSetHour: false,
  isLoadingStores: false,
  expressCashierMessageRate: null,
  active: true,
  isLoadingWasAttended: false,
  isAntecipated: false,
  isLoadingScheduleStatus: false,
  isScheduleUnknown: false,
};

/** The appointment in the slice is up to date. */
const upToDate = { isLoadingScheduleStatus: false, isScheduleUnknown: false };

export function ExpressCashierReducer(state = initial, action: ExpressCashierAction): ExpressCashierState {
  switch (action.type) {
    // Keeps the appointment until the response arrives.
    case ACTION_FETCH_SCHEDULE_STATUS:
      return { ...state, isLoadingScheduleStatus: true, error: null };
    case ACTION_FETCH_SCHEDULE_STATUS_SUCCESS:
      // The payload replaces appointment, till, survey question and store together, so that they
      // can't come from different answers.
      return { ...state, ...action.payload, ...upToDate };
    // Also ends a booking whose response was lost.
    case ACTION_FETCH_SCHEDULE_STATUS_FAILED:
      return { ...state, isLoadingScheduleStatus: false, isLoadingSetHour: false, isScheduleUnknown: true };

    case ACTION_FETCH_STORES:
      return { ...state, isLoadingStores: true };
    case ACTION_FETCH_STORES_SUCCESS: {
      // A store that is already chosen wins over the new list. With nothing chosen, a list [A, B]
      // selects A, the nearest, and an empty list leaves null.
      const selectedStore = state.selectedStore ?? action.payload[0] ?? null;
      return { ...state, stores: action.payload, selectedStore, isLoadingStores: false };
    }
    case ACTION_FETCH_STORES_FAILED:
    case ACTION_FETCH_EXPRESS_CASHIER_STORES_FAILED:
      // Null tells a failure apart from an empty list, which means that the stores were loaded and
      // none was found.
      return { ...state, stores: null, isLoadingStores: false };
    case ACTION_SET_SELECTED_STORE:
    case ACTION_CHECKED_STORE_SUCCESS:
      // Both flags belong to the hours of the previous store and would otherwise show its spinner
      // or error for the new one. `checkedStoreSuccess` without a store clears the selection.
      return {
        ...state,
        selectedStore: action.payload ?? null,
        isLoadingAvaiableHours: false,
        hasLoadingHoursFailed: false,
      };

    case ACTION_CHOOSE_STORE:
      return { ...state, isLoadingAvaiableHours: true, hasLoadingHoursFailed: false };
    case ACTION_CHOOSE_STORE_SUCCESS:
      return { ...state, ...action.payload, isLoadingAvaiableHours: false };
    case ACTION_CHOOSE_STORE_FAILED:
      return { ...state, isLoadingAvaiableHours: false, hasLoadingHoursFailed: true };

    case ACTION_SET_HOUR:
      return { ...state, isLoadingSetHour: true, error: null };
    // The booking is still running here: `isLoadingSetHour` stays true until the booking succeeds
    // or fails, or the appointment couldn't be loaded. The time is added to the selected store
    // without losing its hours, and without a store the `&&` keeps null.
    case ACTION_SET_HOUR_SUCCESS: {
      const { selectedStore } = state;
      return {
        ...state,
        isAntecipated: false,
        selectedStore: selectedStore && { ...selectedStore, ...action.payload },
      };
    }
    // The till and the "served" mark belong to the previous appointment, so a new booking must not
    // inherit them.
    case ACTION_SCHEDULE_SUCCESS:
      return {
        ...state,
        ...upToDate,
        schedule: action.payload,
        cashier: null,
        isAttended: false,
        error: null,
        isLoadingSetHour: false,
      };
    case ACTION_SCHEDULE_FAILED:
      // The existing appointment stays as it is, since only the new booking failed.
      return { ...state, error: action.payload, isLoadingSetHour: false, isAntecipated: true };
    case ACTION_RESET_ERRORS:
      return { ...state, error: null };

    case ACTION_CHECK_IN:
      // Set before the answer arrives, so the button disappears at once. Only a failure of this
      // request brings it back here; after a success it stays hidden until another hour is chosen.
      return { ...state, isLoadingWasAttended: true, isAntecipated: true };
    case ACTION_CHECK_IN_SUCCESS:
      return { ...state, ...upToDate, isLoadingWasAttended: false, schedule: action.payload };
    case ACTION_CHECK_IN_FAILED:
      return { ...state, isLoadingWasAttended: false, isAntecipated: false };
    case ACTION_YOUR_TURN_ARRIVED_SUCCESS:
      return { ...state, cashier: action.payload };

    case ACTION_CANCEL_SCHEDULE:
    case ACTION_WAS_ATTENDED:
    case ACTION_RATE:
      return { ...state, isLoadingWasAttended: true };
    case ACTION_CHANGE_FAILED:
      // The appointment is left untouched, so the customer can try the same step again.
      return { ...state, isLoadingWasAttended: false };
    case ACTION_CANCEL_SCHEDULE_SUCCESS:
    case ACTION_CLEAN_SCHEDULE:
      // "No appointment" is an empty Schedule, never null, so readers needn't check for null. The
      // selected store is kept for the next booking.
      return { ...state, ...upToDate, isLoadingWasAttended: false, schedule: new Schedule(), cashier: null };
    case ACTION_WAS_ATTENDED_SUCCESS: {
      // Builds a new Schedule first, so that `bind` isn't called on the object that the previous
      // state still holds.
      const schedule = new Schedule(state.schedule).bind({ status: 'AGUARDANDO_RESPOSTA' });
      return { ...state, isLoadingWasAttended: false, isAttended: true, schedule };
    }
    case ACTION_RATE_SUCCESS:
    case ACTION_REJECT_SERVICE_RATE:
      // Clears the loaded stores and the selection too, not just the appointment, so they have to
      // be fetched again afterwards.
      return initial;

    case ACTION_FETCH_EXPRESS_CACHIER_MESSAGE_RATE:
      // Removes the old question at once, so it can't be shown while the new one is loading.
      return { ...state, expressCashierMessageRate: null };
    case ACTION_FETCH_EXPRESS_CACHIER_MESSAGE_RATE_SUCCESS:
      return { ...state, expressCashierMessageRate: action.payload };
    case ACTION_FETCH_EXPRESS_CACHIER_STATUS_SUCCESS:
      // Fields that the answer leaves out keep their value: `{ active: false }` alone doesn't
      // touch `disabledMessage`.
      return { ...state, ...action.payload };
    default:
      // Returning the same object tells Redux that nothing changed in this slice.
      return state;
  }
}
