import type { RootState } from '@/core/state';

export const selectAddress = (state: RootState) => state.address.address;
export const selectDeliveryAddress = (state: RootState) => state.address.deliveryAddress;
export const selectAddresses = (state: RootState) => state.addresses.addresses;

/** The addresses couldn't be loaded. If only a refresh failed, the known list stays valid. */
export const selectHaveAddressesFailed = ({ address, addresses }: RootState) =>
  addresses.hasFailed && (!address.address || addresses.addresses.length === 0);
export const selectIsAddressLoading = (state: RootState) => state.address.isLoading;
export const selectIsChosenOnHome = (state: RootState) => state.address.fromHomeFidelity;
/** Returns the destination of goods from marketplace sellers. */
export const selectAddressOfSellers = (state: RootState) => state.address.deliveryAddress3P;
