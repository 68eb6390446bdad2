import type { RootState } from '@/core/state';

export const selectIsLoadingPage = (state: RootState) => state.cms.isLoading;
