/*
 * Reads from the store whether the review modal is enabled.
 */
import type { RootState } from '@/core/state';

export const selectIsReviewDue = (state: RootState) => state.inappReview.isModalEnabled;
