/*
 * Keeps the state of the saved address list, of saving an address and of the form's postal code
 * lookup. Screens and sagas dispatch actions, and each step of a request flips the flags that
 * belong to it. Two actions from the parent folder are handled as well, so that the selection
 * follows the address in use.
 */
import type { AddressRecord } from '@/core/models/Address';

import { LATEST_ADDRESS_SUCCESS, type latestAddressSuccess, SET_USER_ADDRESS, type setUserAddress } from '../actions';
import {
  type AddressesAction,
  CHOOSE,
  CLEAR_ERROR,
  CLEAR_HAS_CEP,
  CLOSE_ALERT_CEP_ERROR,
  CLOSE_ALERT_NAME_ADDRESS_ERROR,
  FETCH_ADDRESSES,
  FETCH_ADDRESSES_FAILED,
  FETCH_ADDRESSES_SUCCESS,
  LOCK_ADDRESS_FIELDS,
  ON_NAME_ADDRESS_FAILED,
  ON_ZIP_CODE_COMPLETE,
  ON_ZIP_CODE_FAILED,
  ON_ZIP_CODE_SUCCESS,
  SAVE_ADDRESS,
  SAVE_ADDRESS_FAILED,
  SAVE_ADDRESS_SUCCESS,
} from './actions';

export interface AddressesState {
  /** Newest first. */
  readonly addresses: readonly AddressRecord[];
  /** The list is being loaded. */
  readonly isLoading: boolean;
  /**
   * Set by `SAVE_ADDRESS` and cleared by either outcome, so both ways out of the saga must
   * dispatch one.
   */
  readonly isSaving: boolean;
  /** The last request for the list failed. */
  readonly hasFailed: boolean;
  /** Selected in the list, but not confirmed yet. */
  readonly selected: AddressRecord | null;
  /**
   * The back-end doesn't know the postal code. Never true together with `hasLookUpFailed`, since a
   * failed lookup sets one and clears the other.
   */
  readonly alertCepError: boolean;
  /** The last postal code lookup failed. */
  readonly hasLookUpFailed: boolean;
  readonly alertNameAddressError: boolean;
  /** The postal code being looked up; null if none. */
  readonly pendingZipCode: string | null;
  /** Whether the form's last lookup found the postal code, or it is unknown; both false before the first. */
  readonly hasCep: boolean;
  /**
   * Also true when the lookup request itself failed, because the customer has to enter the address
   * by hand then too.
   */
  readonly isCepUnknown: boolean;
  /** Whether the postal code determines the street and the district. */
  readonly hasStreet: boolean;
  readonly hasNeighborhood: boolean;
}

declare module '@/core/state' {
  interface RootState {
    addresses: AddressesState;
  }
}

const initial: AddressesState = {
  addresses: [],
  isLoading: false,
  isSaving: false,
  hasFailed: false,
  selected: null,
  alertCepError: false,
  hasLookUpFailed: false,
  alertNameAddressError: false,
  pendingZipCode: null,
  hasCep: false,
  isCepUnknown: false,
  hasStreet: false,
  hasNeighborhood: false,
};

type HandledAction = AddressesAction | ReturnType<typeof setUserAddress | typeof latestAddressSuccess>;

export function AddressesReducer(state = initial, action: HandledAction): AddressesState {
  switch (action.type) {
    case SET_USER_ADDRESS:
    case LATEST_ADDRESS_SUCCESS:
    case CHOOSE:
      return { ...state, selected: action.payload };
    case FETCH_ADDRESSES:
      // The addresses loaded before stay in the state while the list is reloaded.
      return { ...state, isLoading: true, hasFailed: false };
    case FETCH_ADDRESSES_SUCCESS:
      return { ...state, addresses: action.payload, isLoading: false };
    case FETCH_ADDRESSES_FAILED:
      return { ...state, isLoading: false, hasFailed: action.hasRequestFailed };
    case SAVE_ADDRESS:
      return { ...state, isSaving: true };
    case SAVE_ADDRESS_FAILED:
    case SAVE_ADDRESS_SUCCESS:
      return { ...state, isSaving: false };
    case ON_ZIP_CODE_COMPLETE:
      return { ...state, pendingZipCode: action.payload, hasLookUpFailed: false };
    case ON_ZIP_CODE_FAILED:
      // The payload decides which flag is raised: true gives `alertCepError` true and
      // `hasLookUpFailed` false, and false gives the reverse.
      return {
        ...state,
        pendingZipCode: null,
        alertCepError: action.payload,
        hasLookUpFailed: !action.payload,
        hasCep: false,
        isCepUnknown: true,
      };
    case ON_ZIP_CODE_SUCCESS:
      // The payload is spread last and brings `hasStreet` and `hasNeighborhood` from the lookup.
      return {
        ...state,
        pendingZipCode: null,
        alertCepError: false,
        hasCep: true,
        isCepUnknown: false,
        ...action.payload,
      };
    case CLEAR_HAS_CEP:
      // `hasStreet` and `hasNeighborhood` keep their values, so they mean something only along
      // with the lookup flags.
      return { ...state, pendingZipCode: null, hasCep: false, isCepUnknown: false };
    case ON_NAME_ADDRESS_FAILED:
      return { ...state, alertNameAddressError: true };
    case CLOSE_ALERT_CEP_ERROR:
      return { ...state, alertCepError: false, hasLookUpFailed: false };
    case CLEAR_ERROR:
    case CLOSE_ALERT_NAME_ADDRESS_ERROR:
      return { ...state, alertNameAddressError: false };
    case LOCK_ADDRESS_FIELDS:
      // Stands in for a lookup when a saved address is edited.
      return { ...state, hasStreet: true, hasNeighborhood: true };
    default:
      return state;
  }
}
