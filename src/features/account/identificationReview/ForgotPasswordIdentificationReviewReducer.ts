import { ACTION_SET_COMPLETE_MODAL, type completeFlowModal } from './actions';

/** A password reset for which the customer photographs their identity document. */
export interface ForgotPasswordIdentificationReviewState {
  /** Not from the sending of the photos until the customer has read that they arrived. */
  readonly isFlowComplete: boolean;
}

declare module '@/core/state' {
  interface RootState {
    forgotPasswordIdentificationReview: ForgotPasswordIdentificationReviewState;
  }
}

const initial: ForgotPasswordIdentificationReviewState = { isFlowComplete: true };

export function ForgotPasswordIdentificationReviewReducer(
  state = initial,
  action: ReturnType<typeof completeFlowModal>,
): ForgotPasswordIdentificationReviewState {
  return action.type === ACTION_SET_COMPLETE_MODAL ? { ...state, isFlowComplete: true } : state;
}
