/*
 * Holds the flag that shows the review question. Only UPDATE_MODAL changes it; the other two
 * actions are handled by the saga.
 */
import { type InappReviewAction, UPDATE_MODAL } from './actions';

export interface InappReviewState {
  /** Whether to ask for a review. */
  readonly isModalEnabled: boolean;
}

declare module '@/core/state' {
  interface RootState {
    inappReview: InappReviewState;
  }
}

const initial: InappReviewState = { isModalEnabled: false };

export function InappReviewReducer(state = initial, action: InappReviewAction): InappReviewState {
  return action.type === UPDATE_MODAL ? { ...state, ...action.payload } : state;
}
