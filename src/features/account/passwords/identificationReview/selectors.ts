import type { RootState } from '@/core/state';

export const selectIsReviewComplete = (state: RootState) => state.forgotPasswordIdentificationReview.isFlowComplete;
export const selectIsSendingPhotos = (state: RootState) => state.forgotPasswordIdentificationReview.isSendingData;
/** Selects the name to address the customer by. */
export const selectReviewedName = ({ forgotPassword, forgotPasswordIdentificationReview }: RootState) =>
  forgotPassword.nickname || forgotPasswordIdentificationReview.firstName;
