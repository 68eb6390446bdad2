/*
 * Reads parts of the store's state, so that callers needn't know its shape.
 */
import type { RootState } from '@/core/state';

export const selectScanStore = ({ scanStore }: RootState) => scanStore;
export const selectScanStoreId = ({ scanStore }: RootState) => scanStore.storeInfo.storeId;
export const selectScanMode = ({ scanStore }: RootState) => scanStore.currentMode;
export const selectExtensionInfo = ({ scanStore }: RootState) => scanStore.extensionInfo;
