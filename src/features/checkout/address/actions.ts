import type { ActionsOf } from '@/core/ActionsOf';
import type { AddressRecord } from '@/core/models/Address';
import type { updateDeliveryAddressStore } from '@/features/stores/storeFinder/actions';
import type { PickUpStore } from '@/features/stores/storeFinder/PickUpStore';

export const LOAD_LATEST_ADDRESS = 'ADDRESS.LOAD_LATEST_ADDRESS';
export const LOAD_LATEST_ADDRESS_FAILED = 'ADDRESS.LOAD_LATEST_ADDRESS_FAILED';
export const LATEST_ADDRESS_SUCCESS = 'ADDRESS.LATEST_ADDRESS_SUCCESS';
export const SET_DELIVERY_ADDRESS = 'ADDRESS.SET_DELIVERY_ADDRESS';
export const SET_STORE_ADDRESS = 'ADDRESS.SET_STORE_ADDRESS';
export const SET_USER_ADDRESS = 'ADDRESS.SET_USER_ADDRESS';
export const UPDATE_DELIVERY_ADDRESS = 'ADDRESS.UPDATE_DELIVERY_ADDRESS';
export const SET_DYNAMIC_DELIVERY_ADDRESS = 'ADDRESS.SET_DYNAMIC_DELIVERY_ADDRESS';

/** Finds the customer's current address. On the loyalty home a customer without one isn't led to the form. */
export const loadLatest = (fromHomeFidelity = false) =>
  ({ type: LOAD_LATEST_ADDRESS, payload: { fromHomeFidelity } }) as const;
export const loadLatestAddressFailed = () => ({ type: LOAD_LATEST_ADDRESS_FAILED }) as const;
export const latestAddressSuccess = (address: AddressRecord) =>
  ({ type: LATEST_ADDRESS_SUCCESS, payload: address }) as const;
/** Sets the customer's address to which the order is delivered. */
export const setDeliveryAddress = (address: AddressRecord | null) =>
  ({ type: SET_DELIVERY_ADDRESS, payload: address }) as const;
/** Sets the store where the customer picks up the order. */
export const setStoreAddress = (store: PickUpStore | null) => ({ type: SET_STORE_ADDRESS, payload: store }) as const;
/** Changes the customer's current address. */
export const setUserAddress = (address: AddressRecord) => ({ type: SET_USER_ADDRESS, payload: address }) as const;
/** Follows a change of the cart's address that was made elsewhere. */
export const updateDeliveryAddress = (address: AddressRecord) =>
  ({ type: UPDATE_DELIVERY_ADDRESS, payload: address }) as const;
/** Sets the destination of goods from marketplace sellers. */
export const setDynamicDeliveryAddress = (address: AddressRecord | null | undefined) =>
  ({ type: SET_DYNAMIC_DELIVERY_ADDRESS, payload: { address } }) as const;

export type AddressAction = ActionsOf<typeof import('./actions')> | ReturnType<typeof updateDeliveryAddressStore>;
