import type { RootState } from '@/core/state';

/** The signed-in customer; nothing before they are loaded. */
export const selectUser = (state: RootState) => state.user.user;
export const selectFavoriteStore = (state: RootState) => state.user.favoriteStore;
export const selectIsFavoriteStoreLoading = (state: RootState) => state.user.isLoadingFavoriteStore;
export const selectHasNoFavoriteStore = (state: RootState) => state.user.hasNoFavoriteStore;
export const selectIsUserLoading = (state: RootState) => state.user.isLoading;
export const selectArePhonesUpdated = (state: RootState) => state.user.updatedAllPhones;
/** What the customer wants to be called. */
export const selectCalledName = ({ user }: RootState) => user.user?.nick || user.user?.firstName || '';
/** Members of the programme pay less. */
export const selectIsMember = (state: RootState) => state.user.user?.ruvix;
