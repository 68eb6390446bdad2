/*
 * Keeps the customer's current address and two destinations: one for the main order, which may
 * also be a pick-up store, and one for marketplace goods. A newly chosen or loaded current address
 * becomes the marketplace destination and clears the main one, until a delivery address is set or
 * the delivery options load. The loading flag rises with a request for the current address and
 * falls with its success or failure.
 */
import type { AddressRecord } from '@/core/models/Address';
import { RESTORED } from '@/core/persistence';
import { type DeliveryAddress, toDeliveryAddress } from '@/features/account/customer/addressRecords';
import {
  LOAD_DELIVERY_OPTIONS_SUCCESS,
  type loadDeliveryOptionsSuccess,
} from '@/features/checkout/deliveryOptions/actions';
import { UPDATE_DELIVERY_ADDRESS_STORE } from '@/features/stores/storeFinder/actions';

import {
  type AddressAction,
  LATEST_ADDRESS_SUCCESS,
  LOAD_LATEST_ADDRESS,
  LOAD_LATEST_ADDRESS_FAILED,
  SET_DELIVERY_ADDRESS,
  SET_DYNAMIC_DELIVERY_ADDRESS,
  SET_STORE_ADDRESS,
  SET_USER_ADDRESS,
  UPDATE_DELIVERY_ADDRESS,
} from './actions';
import { SAVE_ADDRESS_SUCCESS, type saveAddressSuccess } from './saved/actions';

export interface AddressState {
  /** The customer's current address. */
  readonly address: AddressRecord | null;
  /** Destination of the main order: the customer's address, or the pick-up store. */
  readonly deliveryAddress: DeliveryAddress | null;
  /** Destination of goods from marketplace sellers. */
  readonly deliveryAddress3P: Partial<AddressRecord> | null;
  /** The current address is being loaded. */
  readonly isLoading: boolean;
  /** Whether the loyalty home requested the current address. */
  readonly fromHomeFidelity: boolean;
}

declare module '@/core/state' {
  interface RootState {
    address: AddressState;
  }
}

const initial: AddressState = {
  address: null,
  deliveryAddress: null,
  isLoading: false,
  deliveryAddress3P: {},
  fromHomeFidelity: false,
};

type HandledAction =
  | AddressAction
  | ReturnType<typeof loadDeliveryOptionsSuccess | typeof saveAddressSuccess>
  | { readonly type: typeof RESTORED };

export function AddressReducer(state = initial, action: HandledAction): AddressState {
  switch (action.type) {
    case LOAD_LATEST_ADDRESS:
      return { ...state, isLoading: true, fromHomeFidelity: action.payload.fromHomeFidelity };
    case LOAD_LATEST_ADDRESS_FAILED:
      return { ...state, isLoading: false };
    case SET_DELIVERY_ADDRESS:
    case LOAD_DELIVERY_OPTIONS_SUCCESS:
      // The destination is taken from the stored address and not from the payload; without a
      // current address it becomes null.
      return { ...state, deliveryAddress: state.address && toDeliveryAddress(state.address), isLoading: false };
    case SET_STORE_ADDRESS:
    case UPDATE_DELIVERY_ADDRESS_STORE:
      // A null payload clears the destination; the customer's own address stays as it is.
      return { ...state, deliveryAddress: action.payload && toDeliveryAddress(action.payload), isLoading: false };
    case UPDATE_DELIVERY_ADDRESS: {
      const address = action.payload;
      // All three fields point to the same address, so the order and marketplace goods move
      // together.
      return { ...state, address, deliveryAddress: address, deliveryAddress3P: address };
    }
    case SET_USER_ADDRESS:
    case LATEST_ADDRESS_SUCCESS: {
      const address = action.payload;
      return { ...state, address, deliveryAddress3P: address, deliveryAddress: null, isLoading: false };
    }
    case SAVE_ADDRESS_SUCCESS:
      // With address 7 current, saving 7 replaces it and saving 9 changes nothing; with none
      // current, the saved one becomes current. The destinations stay as they are.
      return state.address && state.address.id !== action.payload.id ? state : { ...state, address: action.payload };
    case SET_DYNAMIC_DELIVERY_ADDRESS:
      return { ...state, deliveryAddress3P: action.payload.address ?? null };
    case RESTORED:
      // A restored state may hold the flags of a load that no longer runs, and nothing else would
      // lower them.
      return { ...state, isLoading: false, fromHomeFidelity: false };
    default:
      return state;
  }
}
