/*
 * Keeps the customer's addresses for the store they are in and decides which one is selected. A
 * fetch sets the loading flag, and its result replaces the list and settles the selection in one
 * step. Saving an address only notes its id, so the new address can become selected with the next
 * successful fetch.
 */
import type { AddressRecord } from '@/core/models/Address';

import { SAVE_ADDRESS_SUCCESS, type saveAddressSuccess } from '../saved/actions';
import {
  FETCH_USER_ADDRESSES,
  FETCH_USER_ADDRESSES_FAILED,
  FETCH_USER_ADDRESSES_SUCCESS,
  SELECT_ADDRESS,
  type UserAddress,
  type UserAddressesAction,
} from './actions';

export interface UserAddressesState {
  /** Addresses that the store delivers to come first. */
  readonly userAddresses: readonly UserAddress[];
  readonly isLoading: boolean;
  readonly hasFailed: boolean;
  readonly selected: UserAddress | null;
  /** Id of the address saved last, which is selected next. */
  readonly savedId: AddressRecord['id'] | null;
}

declare module '@/core/state' {
  interface RootState {
    userAddresses: UserAddressesState;
  }
}

const initial: UserAddressesState = {
  userAddresses: [],
  isLoading: false,
  hasFailed: false,
  selected: null,
  savedId: null,
};

type HandledAction = UserAddressesAction | ReturnType<typeof saveAddressSuccess>;

export function UserAddressesReducer(state = initial, action: HandledAction): UserAddressesState {
  switch (action.type) {
    case FETCH_USER_ADDRESSES:
      return { ...state, isLoading: true, hasFailed: false };
    case FETCH_USER_ADDRESSES_SUCCESS: {
      const served = action.payload.filter(({ deliveryAvailable }) => deliveryAvailable);
      const find = (wanted: AddressRecord['id'] | null | undefined) => served.find(({ id }) => id === wanted);
      // Prefers the address just saved, then the current one, then the first that the store
      // delivers to. With 3 and 5 served, 5 selected and an unserved 9 saved, 5 stays; with none
      // served the result is null.
      const selected = find(state.savedId) ?? find(state.selected?.id) ?? served[0] ?? null;
      return { ...state, userAddresses: action.payload, selected, savedId: null, isLoading: false };
    }
    case FETCH_USER_ADDRESSES_FAILED:
      // The list, the selection and `savedId` survive, so a later fetch can still select the saved
      // address.
      return { ...state, isLoading: false, hasFailed: true };
    case SAVE_ADDRESS_SUCCESS:
      return { ...state, savedId: action.payload.id };
    case SELECT_ADDRESS:
      return { ...state, selected: action.payload };
    default:
      return state;
  }
}
