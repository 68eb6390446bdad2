import {
  FETCH_USER_ADDRESSES,
  FETCH_USER_ADDRESSES_FAILED,
  FETCH_USER_ADDRESSES_SUCCESS,
  SELECT_ADDRESS,
  type UserAddress,
  type UserAddressesAction,
} from './actions';

export interface UserAddressesState {
  /** Those that the store delivers to come first. */
  readonly userAddresses: readonly UserAddress[];
  readonly isLoading: boolean;
  readonly selected: UserAddress | null;
}

declare module '@/core/state' {
  interface RootState {
    userAddresses: UserAddressesState;
  }
}

const initial: UserAddressesState = { userAddresses: [], isLoading: false, selected: null };

export function UserAddressesReducer(state = initial, action: UserAddressesAction): UserAddressesState {
  switch (action.type) {
    case FETCH_USER_ADDRESSES:
      return { ...state, isLoading: true };
    case FETCH_USER_ADDRESSES_SUCCESS: {
      const [first] = action.payload;
      return { userAddresses: action.payload, selected: first?.deliveryAvailable ? first : null, isLoading: false };
    }
    case FETCH_USER_ADDRESSES_FAILED:
      return { ...state, isLoading: false };
    case SELECT_ADDRESS:
      return { ...state, selected: action.payload };
    default:
      return state;
  }
}
