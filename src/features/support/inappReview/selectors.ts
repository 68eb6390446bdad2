import type { RootState } from '@/core/state';

export const selectIsReviewWanted = (state: RootState) => state.inappReview.isModalEnabled;
