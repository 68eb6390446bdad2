/*
 * Reads the review's completion flag directly from its store slice.
 */
import type { RootState } from '@/core/state';

export const selectIsReviewComplete = (state: RootState) => state.forgotPasswordIdentificationReview.isFlowComplete;
