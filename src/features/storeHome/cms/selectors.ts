/*
 * Reads the loading flag and the shop's page from `cms`.
 */
import type { RootState } from '@/core/state';

export const selectIsLoadingPage = (state: RootState) => state.cms.isLoading;
export const selectEcomPage = (state: RootState) => state.cms.ecom.page;
