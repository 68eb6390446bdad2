/*
 * Keeps the delivery slots of the checkout: the options with free slots, the days and hours of one
 * option, and the customer's choice. Loading flags are set when slots are requested and cleared
 * when the result or a failure arrives. Selecting a day looks up its hours in the loaded schedule,
 * so the schedule must be there first. Actions of the payment, the delivery options and the store
 * finder also reset parts of this state.
 */
import type { FreightValue, ScheduleModel } from '@/core/models/ScheduleModel';
import {
  LOAD_DELIVERY_OPTIONS_SUCCESS,
  type loadDeliveryOptionsSuccess,
  SET_DELIVERY_OPTION,
  type setDeliveryOption,
  UPDATE_DELIVERY_OPTION,
  type updateDeliveryOption,
} from '@/features/checkout/deliveryOptions/actions';
import {
  COMPLETE_PAYMENT_SUCCESS,
  type completePaymentSuccess,
  ORDER_FAILURE,
  type orderFailure,
  ORDER_REPLACE,
  type orderReplace,
} from '@/features/checkout/payment/actions';
import { LOAD_STORE_AS_LAST_DELIVERY, type loadStoreAsDelivery } from '@/features/stores/storeFinder/actions';

import {
  CLEAR_DAY_HOUR_SELECTION,
  CLEAR_PRODUCT_SCHEDULED_OPTIONS,
  FECTH_PRODUCT_SCHEDULED_OPTIONS_1P,
  FECTH_PRODUCT_SCHEDULED_OPTIONS_3P,
  FETCH_DELIVERY_OPTION_SCHEDULE,
  FETCH_PRODUCT_SCHEDULED_OPTIONS_CD_NAL,
  FETCH_SCHEDULE_FAILED,
  FETCH_SCHEDULE_OPTIONS_SUCCESS,
  FETCH_SCHEDULE_START,
  FETCH_SCHEDULE_SUCCESS,
  RESTORE_SCHEDULE,
  type ScheduleAction,
  SELECT_DAY,
  SELECT_HOUR,
} from './actions';
import type { ProductDeliveryGroup } from './quoteProduct';

/** Slots of a delivery option as the back-end sends them. */
export type ScheduleEntry = Pick<ScheduleModel, 'name' | 'freightsScheduled'> &
  Partial<Pick<ScheduleModel, 'type' | 'regionName' | 'intelipostMethodId'>> & { readonly typeId?: number };

export interface ScheduleState {
  /** Delivery options with free slots. */
  readonly options: readonly ScheduleEntry[];
  /** The option whose days and hours are shown. */
  readonly option: Partial<ScheduleEntry>;
  /**
   * Looked up by day; an unknown day has no entry.
   */
  readonly schedule: ScheduleModel['freightsScheduled'];
  /** "DD/MM/YYYY", in the back-end's order. */
  readonly days: readonly string[];
  /** Empty if none is selected. */
  readonly day: string;
  /**
   * The hours of the selected day.
   */
  readonly hours: readonly FreightValue[];
  /**
   * An empty object if none is selected.
   */
  readonly hour: Partial<FreightValue>;
  /**
   * For the checkout's slots; the product page has its own flag below.
   */
  readonly isLoading: boolean;
  /** The last request for slots failed. */
  readonly hasFailed: boolean;
  /** Delivery options for the product on the product page. */
  readonly productOptions: readonly ProductDeliveryGroup[];
  readonly isPDPDeliveryOptionsLoading: boolean;
  /** Further fields of a saved slot. */
  readonly name?: string | undefined;
  readonly regionName?: string | undefined;
}

/**
 * Adds the `schedule` key to the type of the root state, so the reducer has to be registered under
 * this name.
 */
declare module '@/core/state' {
  interface RootState {
    schedule: ScheduleState;
  }
}

const initial: ScheduleState = {
  options: [],
  option: {},
  productOptions: [],
  isLoading: false,
  hasFailed: false,
  schedule: {},
  days: [],
  day: '',
  hours: [],
  hour: {},
  isPDPDeliveryOptionsLoading: false,
};

type HandledAction =
  | ScheduleAction
  | ReturnType<
      | typeof loadDeliveryOptionsSuccess
      | typeof setDeliveryOption
      | typeof updateDeliveryOption
      | typeof loadStoreAsDelivery
      | typeof completePaymentSuccess
      | typeof orderFailure
      | typeof orderReplace
    >;

export function DeliveryScheduleReducer(state = initial, action: HandledAction): ScheduleState {
  switch (action.type) {
    case SET_DELIVERY_OPTION:
    case LOAD_DELIVERY_OPTIONS_SUCCESS:
    case FETCH_SCHEDULE_START:
      // The slot stays until the cart has another delivery: customers also look at those of other shops.
      return { ...state, productOptions: [], isPDPDeliveryOptionsLoading: false, isLoading: true, hasFailed: false };
    case FETCH_DELIVERY_OPTION_SCHEDULE:
      // Starts from `initial`, so the days, hours and choice of the former option can't be
      // mistaken for those of the new one.
      return { ...initial, options: state.options, isLoading: true };
    case FETCH_SCHEDULE_SUCCESS:
      // Fields that the payload leaves out keep their values. The flags come last, so the payload
      // can't leave them set.
      return { ...state, ...action.payload, isLoading: false, isPDPDeliveryOptionsLoading: false };
    case FETCH_SCHEDULE_OPTIONS_SUCCESS: {
      // An empty list keeps the former options: with two in the state and `[]` as payload, the two
      // stay. Only a failure empties them.
      const options = action.payload.length > 0 ? action.payload : state.options;
      return { ...state, options, isLoading: false, hasFailed: false };
    }
    case FETCH_SCHEDULE_FAILED:
      return {
        ...state,
        options: [],
        isLoading: false,
        hasFailed: action.hasRequestFailed,
        isPDPDeliveryOptionsLoading: false,
      };
    case SELECT_DAY: {
      const hours = state.schedule[action.payload]?.[0]?.freightValues ?? [];
      // Also selects the first hour, as an hour of the former day may not exist on this one. A day
      // without hours gives `[]` and `{}`.
      return { ...state, day: action.payload, hours, hour: hours[0] ?? {} };
    }
    case SELECT_HOUR:
      return { ...state, hour: action.payload };
    case CLEAR_DAY_HOUR_SELECTION:
    // A new cart follows each of these.
    case COMPLETE_PAYMENT_SUCCESS:
    case ORDER_FAILURE:
    case ORDER_REPLACE:
      // Only the choice goes; the loaded days and hours stay.
      return { ...state, day: '', hour: {} };
    case FECTH_PRODUCT_SCHEDULED_OPTIONS_1P:
    case FECTH_PRODUCT_SCHEDULED_OPTIONS_3P:
    case FETCH_PRODUCT_SCHEDULED_OPTIONS_CD_NAL:
      return { ...state, isPDPDeliveryOptionsLoading: true };
    case CLEAR_PRODUCT_SCHEDULED_OPTIONS:
      return { ...state, productOptions: [], isPDPDeliveryOptionsLoading: false };
    case LOAD_STORE_AS_LAST_DELIVERY:
      return { ...state, options: [] };
    case UPDATE_DELIVERY_OPTION:
      // Another delivery option makes all of it outdated, the list of options included.
      return initial;
    case RESTORE_SCHEDULE:
      // Replaces the whole state. The kept copy may stem from a moment of loading, whose end would
      // never be reported, so the flag is cleared.
      return { ...action.payload, isLoading: false };
    default:
      return state;
  }
}
