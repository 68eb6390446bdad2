import type { RootState } from '@/core/state';

export const selectIsReviewComplete = (state: RootState) => state.forgotPasswordIdentificationReview.isFlowComplete;
export const selectIsSendingPhotos = (state: RootState) => state.forgotPasswordIdentificationReview.isSendingData;
/** How the customer wants to be called. */
export const selectReviewedName = ({ forgotPassword, forgotPasswordIdentificationReview }: RootState) =>
  forgotPassword.nickname || forgotPasswordIdentificationReview.firstName;
