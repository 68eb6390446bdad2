import type { RootState } from '@/core/state';

export const selectStores = (state: RootState) => state.store;
/** The store that serves the customer. */
export const selectCurrentStore = (state: RootState) => state.store.currentStore;
