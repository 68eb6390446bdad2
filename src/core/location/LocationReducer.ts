/*
 * Holds the last known position, its state and the permission flag. Coordinates and state can
 * arrive by separate actions, so either may be known without the other. A failed position request
 * sets `error` but keeps the earlier coordinates, so readers who need a current position must
 * check both.
 */
import {
  ACTION_CLEAR_CURRENT_UF,
  ACTION_CLEAR_LOCATION_INFO,
  ACTION_GET_CURRENT_LOCATION,
  ACTION_GET_CURRENT_LOCATION_FAILED,
  ACTION_GET_CURRENT_LOCATION_SUCCESS,
  ACTION_GET_CURRENT_LOCATION_UF,
  ACTION_GET_UF_SUCCESS,
  ACTION_LOCATION_AUTHORIZED,
  ACTION_LOCATION_UNAUTHORIZED,
  ACTION_SET_AUTHORIZED_LOCATION,
  type LocationAction,
} from './actions';

export interface LocationState {
  /** In degrees; 0 if unknown. */
  readonly latitude: number;
  readonly longitude: number;
  /** Two-letter code of the Brazilian state. */
  readonly state: string | null;
  readonly error: boolean;
  readonly hasLocationPermission: boolean;
  /**
   * Stays true after a later failure; only ACTION_CLEAR_LOCATION_INFO resets it.
   */
  readonly locationLoaded: boolean;
}

declare module '@/core/state' {
  interface RootState {
    location: LocationState;
  }
}

const initial: LocationState = {
  latitude: 0,
  longitude: 0,
  state: null,
  error: false,
  hasLocationPermission: false,
  locationLoaded: false,
};

export function LocationReducer(state = initial, action: LocationAction): LocationState {
  switch (action.type) {
    // A missing coordinate becomes 0, but a missing region keeps the stored one: with "SP" in the
    // store and no region in the payload, "SP" stays. A success also counts as having the
    // permission.
    case ACTION_GET_CURRENT_LOCATION_SUCCESS: {
      // Renamed, because `state` is already the reducer's own state.
      const { coords, state: region } = action.payload;
      return {
        ...state,
        latitude: coords?.latitude ?? 0,
        longitude: coords?.longitude ?? 0,
        state: region?.state_short ?? state.state,
        locationLoaded: true,
        hasLocationPermission: true,
      };
    }
    case ACTION_GET_CURRENT_LOCATION_FAILED:
      return { ...state, error: true };
    case ACTION_GET_CURRENT_LOCATION:
    case ACTION_GET_CURRENT_LOCATION_UF:
      return { ...state, error: false };
    case ACTION_LOCATION_AUTHORIZED:
      return { ...state, hasLocationPermission: true };
    case ACTION_LOCATION_UNAUTHORIZED:
      return { ...state, hasLocationPermission: false };
    case ACTION_SET_AUTHORIZED_LOCATION:
      return { ...state, hasLocationPermission: action.payload.authorized };
    case ACTION_GET_UF_SUCCESS:
      return { ...state, state: action.payload };
    case ACTION_CLEAR_CURRENT_UF:
      return { ...state, state: null };
    case ACTION_CLEAR_LOCATION_INFO:
      // Resets the permission flag and `error` too, so a failure that should remain visible has to
      // be dispatched afterwards.
      return initial;
    default:
      return state;
  }
}
