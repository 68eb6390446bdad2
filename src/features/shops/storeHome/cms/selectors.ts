/*
 * Reads the loading flag and finished loads from `state.cms`.
 */
import type { RootState } from '@/core/state';

export const selectIsLoadingPage = (state: RootState) => state.cms.isLoading;
export const selectFinishedPageLoads = (state: RootState) => state.cms.finishedLoads;
