import type { RootState } from '@/core/state';

export const selectScanStore = ({ scanStore }: RootState) => scanStore;
export const selectScanStoreId = ({ scanStore }: RootState) => scanStore.storeInfo.storeId;
