import { isPickUp } from '@/core/models/StoreDeliveryModel';
import {
  LATEST_ADDRESS_SUCCESS,
  type latestAddressSuccess,
  SET_USER_ADDRESS,
  type setUserAddress,
} from '@/features/checkout/address/actions';
import {
  FETCH_SCHEDULE_FAILED,
  FETCH_SCHEDULE_OPTIONS_SUCCESS,
  FETCH_SCHEDULE_START,
  FETCH_SCHEDULE_SUCCESS,
  type ScheduleAction,
} from '@/features/checkout/schedule/actions';
import {
  LOAD_STORE_AS_LAST_DELIVERY,
  LOAD_STORE_AS_LAST_DELIVERY_SUCCESS,
  type loadStoreAsDelivery,
  type loadStoreAsDeliverySuccess,
} from '@/features/stores/storeFinder/actions';

import {
  DELIVERY_OPTIONS_FAILED,
  type DeliveryOptionsAction,
  LOAD_DELIVERY_OPTIONS_SUCCESS,
  NOTHING_IS_DELIVERED,
  SELECT_DELIVERY,
  SELECT_DELIVERY_ON_HOME_FIDELITY,
  SET_DELIVERY_OPTION,
  SET_DELIVERY_OPTIONS,
} from './actions';
import type { DeliveryOption } from './DeliveryOption';

export interface DeliveryOptionsSelectState {
  /** Options on the delivery screen, in their order. */
  readonly options: readonly DeliveryOption[];
  /** Selected on the screen, but not confirmed yet. */
  readonly selected: DeliveryOption | null;
  /** Delivery on the loyalty home; `deliveryOptionIsReady` once it is known whether there is one. */
  readonly selectedOnHomeFidelity: DeliveryOption | null;
  readonly deliveryOptionIsReady: boolean;
  /** The options or their slots are being loaded. */
  readonly isLoading: boolean;
  /** The last request for the options failed. */
  readonly hasFailed: boolean;
  /** Nothing is delivered to the address. */
  readonly isOutOfArea: boolean;
}

declare module '@/core/state' {
  interface RootState {
    deliveryOptionsSelect: DeliveryOptionsSelectState;
  }
}

const initial: DeliveryOptionsSelectState = {
  options: [],
  selected: null,
  selectedOnHomeFidelity: null,
  deliveryOptionIsReady: false,
  isLoading: false,
  hasFailed: false,
  isOutOfArea: false,
};

type HandledAction =
  | DeliveryOptionsAction
  | ScheduleAction
  | ReturnType<
      | typeof setUserAddress
      | typeof latestAddressSuccess
      | typeof loadStoreAsDelivery
      | typeof loadStoreAsDeliverySuccess
    >;

export function DeliveryOptionsSelectReducer(state = initial, action: HandledAction): DeliveryOptionsSelectState {
  switch (action.type) {
    case SET_USER_ADDRESS: {
      // The choice stays, if the new address has it. Instead of a pick-up the customer now wants a delivery.
      const selected = isPickUp(state.selected) ? null : state.selected;
      return { ...state, options: [], selected, isLoading: true, hasFailed: false, isOutOfArea: false };
    }
    case LATEST_ADDRESS_SUCCESS:
      return { ...state, isLoading: true, hasFailed: false };
    case FETCH_SCHEDULE_START:
      return { ...state, isLoading: true };
    case FETCH_SCHEDULE_SUCCESS:
      // The freight of a product comes with the same action, while the options may still be loading.
      return action.payload.productOptions ? state : { ...state, isLoading: false };
    case FETCH_SCHEDULE_OPTIONS_SUCCESS:
    case FETCH_SCHEDULE_FAILED:
    case SET_DELIVERY_OPTION:
      return { ...state, isLoading: false };
    case DELIVERY_OPTIONS_FAILED:
      // This action also reports that there is neither a delivery nor a pick-up store.
      return { ...state, isLoading: false, hasFailed: !state.isOutOfArea };
    case SET_DELIVERY_OPTIONS:
    case LOAD_DELIVERY_OPTIONS_SUCCESS: {
      const options = action.payload;
      const selected = action.selected ?? options.find(({ isAvailable }) => isAvailable) ?? null;
      return { ...state, options, selected, isLoading: false, isOutOfArea: false };
    }
    case NOTHING_IS_DELIVERED:
      return { ...state, options: [], selected: null };
    case LOAD_STORE_AS_LAST_DELIVERY:
      return { ...state, isOutOfArea: state.options.length === 0 };
    case LOAD_STORE_AS_LAST_DELIVERY_SUCCESS:
      return { ...initial, options: state.options, isOutOfArea: state.isOutOfArea };
    case SELECT_DELIVERY:
      return { ...state, selected: action.payload ?? null };
    case SELECT_DELIVERY_ON_HOME_FIDELITY:
      return { ...state, selectedOnHomeFidelity: action.payload ?? null, deliveryOptionIsReady: true };
    default:
      return state;
  }
}
