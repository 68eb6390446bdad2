import type { RootState } from '@/core/state';

export const selectStores = (state: RootState) => state.store;
