/*
 * Defines the actions that load the customer's addresses for the current store and select one of
 * them. A fetch ends in either the success action, which carries the list, or the failure action,
 * which carries nothing.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { AddressRecord } from '@/core/models/Address';

export const FETCH_USER_ADDRESSES = 'SHOP_GO_ADDRESSES.FETCH_ADDRESSES';
export const FETCH_USER_ADDRESSES_SUCCESS = 'SHOP_GO_ADDRESSES.FETCH_USER_ADDRESSES_SUCCESS';
export const FETCH_USER_ADDRESSES_FAILED = 'SHOP_GO_ADDRESSES.FETCH_USER_ADDRESSES_FAILED';
export const SELECT_ADDRESS = 'SHOP_GO_ADDRESSES.SELECT_ADDRESS';

/** An address of the customer, and whether the store they are in delivers there. */
export type UserAddress = AddressRecord & { readonly deliveryAvailable: boolean };

/**
 * `as const` keeps `type` a literal, which lets a switch on it narrow the payload.
 */
export const fetchUserAddresses = () => ({ type: FETCH_USER_ADDRESSES }) as const;
export const fetchUserAddressesSuccess = (addresses: readonly UserAddress[]) =>
  ({ type: FETCH_USER_ADDRESSES_SUCCESS, payload: addresses }) as const;
export const fetchUserAddressesFailed = () => ({ type: FETCH_USER_ADDRESSES_FAILED }) as const;
export const selectAddress = (address: UserAddress) => ({ type: SELECT_ADDRESS, payload: address }) as const;

export type UserAddressesAction = ActionsOf<typeof import('./actions')>;
