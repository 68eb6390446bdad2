/*
 * Reads two separate state slices: `address` for single addresses, `addresses` for the list.
 */
import type { RootState } from '@/core/state';

export const selectAddress = (state: RootState) => state.address.address;
export const selectDeliveryAddress = (state: RootState) => state.address.deliveryAddress;
export const selectAddresses = (state: RootState) => state.addresses.addresses;
