import type { RootState } from '@/core/state';

export const selectIsReviewComplete = (state: RootState) => state.forgotPasswordIdentificationReview.isFlowComplete;
export const selectIsSendingPhotos = (state: RootState) => state.forgotPasswordIdentificationReview.isSendingData;
export const selectReviewedName = (state: RootState) => state.forgotPasswordIdentificationReview.firstName;
