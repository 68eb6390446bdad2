/*
 * Defines the messages of the express cashier: the type names, the creators that build the
 * actions, and the shapes they carry. Most operations have a request, a success and a failure.
 * Requests carry the customer's choice, or nothing when the slice already holds what is needed,
 * and successes carry what the reducer stores. Creators return their objects `as const`, so that
 * each `case` in the reducer knows the exact payload.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { TextKey } from '@/core/getText';
import type { Schedule } from '@/core/models/Schedule';
import type { Store } from '@/core/models/Store';

/**
 * The `as const` keeps the literal type: `typeOf('RATE')` is of type "EXPRESS_CASHIER.RATE". As a
 * plain string it couldn't tell the actions apart in a `switch`.
 */
const typeOf = <Name extends string>(name: Name) => `EXPRESS_CASHIER.${name}` as const;

export const ACTION_FETCH_SCHEDULE_STATUS = typeOf('FETCH_SCHEDULE_STATUS');
export const ACTION_FETCH_SCHEDULE_STATUS_SUCCESS = typeOf('FETCH_SCHEDULE_STATUS_SUCCESS');
export const ACTION_FETCH_SCHEDULE_STATUS_FAILED = typeOf('FETCH_SCHEDULE_STATUS_FAILED');
export const ACTION_FETCH_STORES = typeOf('FETCH_STORES');
export const ACTION_FETCH_STORES_SUCCESS = typeOf('FETCH_STORES_SUCCESS');
export const ACTION_FETCH_STORES_FAILED = typeOf('FETCH_STORES_FAILED');
/**
 * Concerns the bare store numbers from the back-end, whereas FETCH_STORES concerns full stores
 * near the customer.
 */
export const ACTION_FETCH_EXPRESS_CASHIER_STORES = typeOf('FETCH_EXPRESS_CASHIER_STORES');
export const ACTION_FETCH_EXPRESS_CASHIER_STORES_SUCCESS = typeOf('FETCH_EXPRESS_CASHIER_STORES_SUCCESS');
export const ACTION_FETCH_EXPRESS_CASHIER_STORES_FAILED = typeOf('FETCH_EXPRESS_CASHIER_STORES_FAILED');
export const ACTION_CHOOSE_STORE = typeOf('CHOOSE_STORE');
export const ACTION_CHOOSE_STORE_SUCCESS = typeOf('CHOOSE_STORE_SUCCESS');
export const ACTION_CHOOSE_STORE_FAILED = typeOf('CHOOSE_STORE_FAILED');
export const ACTION_FETCH_AVAIABLE_HOURS = typeOf('FETCH_AVAIABLE_HOURS');
export const ACTION_FETCH_AVAIABLE_HOURS_SUCCESS = typeOf('FETCH_AVAIABLE_HOURS_SUCCESS');
export const ACTION_SET_HOUR = typeOf('SET_HOUR');
export const ACTION_SET_HOUR_SUCCESS = typeOf('SET_HOUR_SUCCESS');
export const ACTION_SCHEDULE = typeOf('SCHEDULE');
export const ACTION_SCHEDULE_SUCCESS = typeOf('SCHEDULE_SUCCESS');
export const ACTION_SCHEDULE_FAILED = typeOf('SCHEDULE_FAILED');
export const ACTION_CANCEL_SCHEDULE = typeOf('CANCEL_SCHEDULE');
export const ACTION_CANCEL_SCHEDULE_SUCCESS = typeOf('CANCEL_SCHEDULE_SUCCESS');
export const ACTION_CHECK_IN = typeOf('CHECK_IN');
export const ACTION_CHECK_IN_SUCCESS = typeOf('CHECK_IN_SUCCESS');
export const ACTION_CHECK_IN_FAILED = typeOf('CHECK_IN_FAILED');
export const ACTION_SET_SELECTED_STORE = typeOf('SET_SELECTED_STORE');
export const ACTION_CHECKED_STORE_SUCCESS = typeOf('CHECKED_STORE_SUCCESS');
export const ACTION_RESET_ERRORS = typeOf('RESET_ERRORS');
export const ACTION_YOUR_TURN_ARRIVED = typeOf('YOUR_TURN_ARRIVED');
export const ACTION_YOUR_TURN_ARRIVED_SUCCESS = typeOf('YOUR_TURN_ARRIVED_SUCCESS');
export const ACTION_WAS_ATTENDED = typeOf('WAS_ATTENDED');
export const ACTION_WAS_ATTENDED_SUCCESS = typeOf('WAS_ATTENDED_SUCCESS');
export const ACTION_FINISH_SERVICE = typeOf('FINISH_SERVICE');
export const ACTION_RATE = typeOf('RATE');
export const ACTION_RATE_SUCCESS = typeOf('RATE_SUCCESS');
export const ACTION_REJECT_SERVICE_RATE = typeOf('REJECT_SERVICE_RATE');
/**
 * One failure for three requests, because cancelling, finishing and rating share one loading flag.
 */
export const ACTION_CHANGE_FAILED = typeOf('CHANGE_FAILED');
export const ACTION_CLEAN_SCHEDULE = typeOf('CLEAN_SCHEDULE');
export const ACTION_FETCH_EXPRESS_CACHIER_MESSAGE_RATE = typeOf('FETCH_EXPRESS_CACHIER_MESSAGE_RATE');
export const ACTION_FETCH_EXPRESS_CACHIER_MESSAGE_RATE_SUCCESS = typeOf('FETCH_EXPRESS_CACHIER_MESSAGE_RATE_SUCCESS');
export const ACTION_FETCH_EXPRESS_CACHIER_STATUS = typeOf('FETCH_EXPRESS_CACHIER_STATUS');
export const ACTION_FETCH_EXPRESS_CACHIER_STATUS_SUCCESS = typeOf('FETCH_EXPRESS_CACHIER_STATUS_SUCCESS');

/** A store with express tills. */
export interface ExpressStore extends Omit<Store, 'bind' | 'bindToMapper'> {
  /** Today's free hours, "HH:mm". */
  readonly avaiableHours?: readonly string[];
  /** Last selected time, "YYYY-MM-DDTHH:mm". */
  readonly selectedDate?: string;
}

/** The customer's appointment with its till, store and survey. */
export interface Appointment {
  /**
   * An empty Schedule when there is no appointment, so it is never null.
   */
  readonly schedule: Schedule;
  /** Number of the till to which the customer is called. */
  readonly cashier: number | null;
  /** Survey question, asked after the service. */
  readonly expressCashierMessageRate: string | null;
  /**
   * Also the store for the next booking, so it can be set while there is no appointment.
   */
  readonly selectedStore: ExpressStore | null;
}

export const expressCashierFetchScheduleStatus = () => ({ type: ACTION_FETCH_SCHEDULE_STATUS }) as const;
/**
 * The reducer spreads this payload over the slice, so it has to be a complete Appointment; a till
 * of null clears an old number.
 */
export const expressCashierFetchScheduleStatusSuccess = (status: Appointment) =>
  ({ type: ACTION_FETCH_SCHEDULE_STATUS_SUCCESS, payload: status }) as const;
/**
 * The appointment already in the slice stays, but is marked as unknown, which blocks new bookings.
 */
export const expressCashierFetchScheduleStatusFailed = () => ({ type: ACTION_FETCH_SCHEDULE_STATUS_FAILED }) as const;

/** Loads the stores near the customer that have express tills. */
export const fetchStores = () => ({ type: ACTION_FETCH_STORES }) as const;
/**
 * Expects the nearest store first, since the reducer selects the first one when none is chosen
 * yet.
 */
export const fetchStoresSuccess = (stores: readonly ExpressStore[]) =>
  ({ type: ACTION_FETCH_STORES_SUCCESS, payload: stores }) as const;
/**
 * Takes the error so that callers can pass it on, but leaves it out of the action.
 */
export const fetchStoresFailed = (_error?: unknown) => ({ type: ACTION_FETCH_STORES_FAILED }) as const;

/**
 * Spelled as the back-end sends it; AgendaService returns these entries unmapped.
 */
export interface ExpressStoreNumber {
  readonly store_num: number;
}
export const fetchExpressCashierStores = () => ({ type: ACTION_FETCH_EXPRESS_CASHIER_STORES }) as const;
export const fetchExpressCashierStoresSuccess = (list: readonly ExpressStoreNumber[]) =>
  ({ type: ACTION_FETCH_EXPRESS_CASHIER_STORES_SUCCESS, payload: list }) as const;
/**
 * Unlike `fetchStoresFailed`, this one keeps the error in the action. The reducer treats both
 * alike and ignores the payload.
 */
export const fetchExpressCashierStoresFailed = (error: unknown) =>
  ({ type: ACTION_FETCH_EXPRESS_CASHIER_STORES_FAILED, payload: error }) as const;

/** Loads the store's free hours of today. */
export const chooseStore = (store: ExpressStore) => ({ type: ACTION_CHOOSE_STORE, payload: { ...store } }) as const;
/**
 * Wrapped in `selectedStore`, so that the reducer can spread it into the slice. It replaces the
 * whole store, so pass one that contains the loaded hours.
 */
export const chooseStoreSuccess = (store: ExpressStore) =>
  ({ type: ACTION_CHOOSE_STORE_SUCCESS, payload: { selectedStore: store } }) as const;
/**
 * The selected store isn't changed by this; only the flags of the hours are.
 */
export const chooseStoreFailed = (error: unknown) => ({ type: ACTION_CHOOSE_STORE_FAILED, payload: error }) as const;
export const setSelectedStore = (store: ExpressStore) => ({ type: ACTION_SET_SELECTED_STORE, payload: store }) as const;
/**
 * Without a store it clears the selection, which `setSelectedStore` doesn't allow.
 */
export const checkedStoreSuccess = (store?: ExpressStore) =>
  ({ type: ACTION_CHECKED_STORE_SUCCESS, payload: store }) as const;

/** Books an hour of today, "HH:mm", or moves the appointment to it. */
export const setHour = (hour: string) => ({ type: ACTION_SET_HOUR, payload: hour }) as const;
/**
 * Takes the full date and time, not just the hour given to `setHour`: "14:30" becomes a text that
 * ends in "T14:30". The reducer stores it in the selected store.
 */
export const setHourSuccess = (date: string) =>
  ({ type: ACTION_SET_HOUR_SUCCESS, payload: { selectedDate: date } }) as const;
/**
 * Carries no time of its own; the chosen one is in the slice, as `selectedDate` of the selected
 * store, once `setHourSuccess` has been reduced.
 */
export const schedule = () => ({ type: ACTION_SCHEDULE }) as const;
/**
 * Ends the booking that `setHour` began, and removes the till and the error of the previous one.
 */
export const scheduleSuccess = (made: Schedule) => ({ type: ACTION_SCHEDULE_SUCCESS, payload: made }) as const;
/**
 * Takes a text key instead of the error itself, because the slice keeps it as the message for the
 * customer.
 */
export const scheduleFailed = (key: TextKey) => ({ type: ACTION_SCHEDULE_FAILED, payload: key }) as const;
export const resetErrors = () => ({ type: ACTION_RESET_ERRORS }) as const;

export const cancelSchedule = () => ({ type: ACTION_CANCEL_SCHEDULE }) as const;
/**
 * Has the same effect on the slice as `cleanSchedule`: an empty appointment without a till.
 */
export const cancelScheduleSuccess = () => ({ type: ACTION_CANCEL_SCHEDULE_SUCCESS }) as const;
/** Removes an appointment that no longer exists. */
export const cleanSchedule = () => ({ type: ACTION_CLEAN_SCHEDULE }) as const;

/** Requests an earlier time. */
export const checkIn = () => ({ type: ACTION_CHECK_IN }) as const;
/**
 * The moved appointment replaces the old one entirely, while a till already assigned is kept.
 */
export const checkInSuccess = (moved: Schedule) => ({ type: ACTION_CHECK_IN_SUCCESS, payload: moved }) as const;
/**
 * Makes the button for an earlier time available again, which `checkIn` had hidden.
 */
export const checkInFailed = () => ({ type: ACTION_CHECK_IN_FAILED }) as const;

/** Dispatched when the time of the appointment has come; requests a till. */
export const yourTurnArrived = () => ({ type: ACTION_YOUR_TURN_ARRIVED }) as const;
/**
 * Null means that there is no till number to show, and removes an earlier one.
 */
export const yourTurnArrivedSuccess = (cashier: number | null) =>
  ({ type: ACTION_YOUR_TURN_ARRIVED_SUCCESS, payload: cashier }) as const;

/** Finishes the appointment after the customer has confirmed that they were served. */
export const expressCashierWasAttended = () => ({ type: ACTION_WAS_ATTENDED }) as const;
/**
 * The appointment isn't removed yet: it gets the status that awaits the customer's answer, and
 * stays until the rating is sent or rejected.
 */
export const expressCashierWasAttendedSuccess = () => ({ type: ACTION_WAS_ATTENDED_SUCCESS }) as const;
/** Opens the survey after the end of an appointment, if there is one. */
export const expressCashierFinishService = () => ({ type: ACTION_FINISH_SERVICE }) as const;

/** Sends the customer's rating. Without `stars` the customer declines to rate. */
export const rate = (stars?: number) => ({ type: ACTION_RATE, payload: stars }) as const;
export const rateSuccess = () => ({ type: ACTION_RATE_SUCCESS }) as const;
/**
 * Resets the slice just as `rateSuccess` does, but without a request being marked as running
 * first.
 */
export const expressCashierRejectServiceRate = () => ({ type: ACTION_REJECT_SERVICE_RATE }) as const;
/** Dispatched when a cancellation, the end of the service or a rating failed. */
export const changeFailed = () => ({ type: ACTION_CHANGE_FAILED }) as const;

export const fetchExpressCashierMessageRate = () => ({ type: ACTION_FETCH_EXPRESS_CACHIER_MESSAGE_RATE }) as const;
/**
 * Null when there is no question to ask.
 */
export const fetchExpressCashierMessageRateSuccess = (text: string | null) =>
  ({ type: ACTION_FETCH_EXPRESS_CACHIER_MESSAGE_RATE_SUCCESS, payload: text }) as const;

/**
 * Both fields are optional, and one that is missing leaves the slice's value as it was.
 */
export interface FeatureStatus {
  readonly active?: boolean;
  readonly disabledMessage?: string | null;
}
export const fetchExpressCashierStatus = () => ({ type: ACTION_FETCH_EXPRESS_CACHIER_STATUS }) as const;
export const fetchExpressCashierStatusSuccess = (answer: FeatureStatus) =>
  ({ type: ACTION_FETCH_EXPRESS_CACHIER_STATUS_SUCCESS, payload: answer }) as const;

/**
 * Derived from this module's own exports, so a new creator needs no entry in a separate list. The
 * import exists only in the types and loads nothing at run time.
 */
export type ExpressCashierAction = ActionsOf<typeof import('./actions')>;
