import type { RootState } from '@/core/state';

/** Selects the signed-in customer; null before they are loaded. */
export const selectUser = (state: RootState) => state.user.user;
export const selectFavoriteStore = (state: RootState) => state.user.favoriteStore;
export const selectIsFavoriteStoreLoading = (state: RootState) => state.user.isLoadingFavoriteStore;
export const selectHasNoFavoriteStore = (state: RootState) => state.user.hasNoFavoriteStore;
export const selectIsUserLoading = (state: RootState) => state.user.isLoading;
export const selectArePhonesUpdated = (state: RootState) => state.user.updatedAllPhones;
/** Selects the name to address the customer by. */
export const selectCalledName = ({ user }: RootState) => user.user?.nick || user.user?.firstName || '';
/** Whether the customer is in the loyalty programme, whose members pay less. */
export const selectIsMember = (state: RootState) => state.user.user?.ruvix;
