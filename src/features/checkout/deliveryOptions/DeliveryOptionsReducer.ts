/*
 * Keeps the basket's delivery, the progress of its confirmation, the details of the last request
 * for options and the loyalty route. Actions with a list take its first entry as the delivery,
 * those with a single option take that one, and both store null when there is none. Confirming
 * only switches isLoading on and, after success or failure, off again; the delivery itself has to
 * arrive by one of the other actions.
 */
import {
  CONFIRM_DELIVERY_OPTION,
  CONFIRM_DELIVERY_OPTION_FAILED,
  CONFIRM_DELIVERY_OPTION_SUCCESS,
  type DeliveryOptionsAction,
  EXIT_FIDELITY_DELIVERY_OPTIONS,
  LOAD_DELIVERY_OPTIONS_SUCCESS,
  NAVIGATE_TO_FIDELITY_DELIVERY_OPTIONS,
  SAVE_LAST_REQUEST_FETCH_OPTIONS,
  SET_DELIVERY_OPTION,
  SET_DELIVERY_OPTIONS,
  UPDATE_DELIVERY_OPTION_SUCCESS,
} from './actions';
import type { DeliveryOption } from './DeliveryOption';

export interface DeliveryOptionsState {
  /** Delivery of the basket. */
  readonly deliveryOption: DeliveryOption | null;
  /** The customer's choice is being confirmed. */
  readonly isLoading: boolean;
  /** Postal code and store of the last request for options. */
  readonly lastFetchZipCode: string | null;
  readonly lastFetchDepartment: string | null;
  /** In milliseconds since 1970. */
  readonly lastFetchAt: number;
  /** The customer came from the loyalty home and returns to it after the choice. */
  readonly isFidelityFlux: boolean;
}

declare module '@/core/state' {
  interface RootState {
    deliveryOptions: DeliveryOptionsState;
  }
}

const initial: DeliveryOptionsState = {
  deliveryOption: null,
  isLoading: false,
  lastFetchZipCode: null,
  lastFetchDepartment: null,
  lastFetchAt: 0,
  isFidelityFlux: false,
};

export function DeliveryOptionsReducer(state = initial, action: DeliveryOptionsAction): DeliveryOptionsState {
  switch (action.type) {
    case LOAD_DELIVERY_OPTIONS_SUCCESS:
    case SET_DELIVERY_OPTIONS:
      // The order of the list decides, as isAvailable isn't looked at here. An empty list clears
      // the delivery.
      return { ...state, deliveryOption: action.payload[0] ?? null };
    case UPDATE_DELIVERY_OPTION_SUCCESS:
    case SET_DELIVERY_OPTION:
      return { ...state, deliveryOption: action.payload ?? null };
    case CONFIRM_DELIVERY_OPTION:
      return { ...state, isLoading: true };
    case CONFIRM_DELIVERY_OPTION_SUCCESS:
    case CONFIRM_DELIVERY_OPTION_FAILED:
      return { ...state, isLoading: false };
    case SAVE_LAST_REQUEST_FETCH_OPTIONS: {
      const { zipCode, department, loadedAt } = action.payload;
      // Written together, so that the time belongs to this postal code and department. Until the
      // first request it is 0, which is older than any real load.
      return { ...state, lastFetchZipCode: zipCode, lastFetchDepartment: department, lastFetchAt: loadedAt };
    }
    case NAVIGATE_TO_FIDELITY_DELIVERY_OPTIONS:
      return { ...state, isFidelityFlux: true };
    case EXIT_FIDELITY_DELIVERY_OPTIONS:
      return { ...state, isFidelityFlux: false };
    default:
      return state;
  }
}
