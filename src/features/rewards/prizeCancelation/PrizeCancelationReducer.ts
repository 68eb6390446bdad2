/*
 * Holds the cancellation reasons and two busy flags, one for loading the reasons and one for a
 * running cancellation. The action that starts a piece of work raises its flag at once, before the
 * saga gets an answer, and the action that reports the end lowers it. The saga does the work in
 * between.
 */
import {
  ACTION_CLEAN_CANCELATION_REASONS,
  ACTION_CLEAN_ERROR,
  ACTION_CLEAN_WARNING_CANCELATION_ALERT,
  ACTION_CONFIRM_PRIZE_CANCELATION,
  ACTION_FETCH_CANCELATION_REASONS,
  ACTION_FETCH_CANCELATION_REASONS_FAILED,
  ACTION_FETCH_CANCELATION_REASONS_SUCCESS,
  ACTION_PRIZE_CANCELATION_ENDED,
  type CancelationReason,
  type PrizeCancelationAction,
} from './actions';

interface PrizeCancelationState {
  readonly cancelationReasons: readonly CancelationReason[];
  readonly cancelationAlertContent: { readonly title: string; readonly text: string };
  readonly isFetchingReasons: boolean;
  /**
   * Stays true from the confirmation until the end is reported, so also while the customer reads a
   * warning or the outcome is looked up.
   */
  readonly isCancelingPrize: boolean;
}

/**
 * Adds the slice to the app-wide state type; the key must equal the one under which the reducer is
 * registered.
 */
declare module '@/core/state' {
  interface RootState {
    prizeCancelation: PrizeCancelationState;
  }
}

const initial: PrizeCancelationState = {
  cancelationReasons: [],
  cancelationAlertContent: { title: '', text: '' },
  isFetchingReasons: false,
  isCancelingPrize: false,
};

export function PrizeCancelationReducer(state = initial, action: PrizeCancelationAction): PrizeCancelationState {
  switch (action.type) {
    case ACTION_FETCH_CANCELATION_REASONS:
      // Reasons from an earlier fetch stay until new ones arrive, and also when the fetch fails.
      return { ...state, isFetchingReasons: true };
    case ACTION_FETCH_CANCELATION_REASONS_SUCCESS:
      return { ...state, cancelationReasons: action.payload.reasons, isFetchingReasons: false };
    case ACTION_FETCH_CANCELATION_REASONS_FAILED:
      return { ...state, isFetchingReasons: false };
    case ACTION_CLEAN_CANCELATION_REASONS:
      // Lowers the flag too: this action stops the running fetch in the saga, which then reports
      // neither success nor failure.
      return { ...state, cancelationReasons: [], isFetchingReasons: false };
    case ACTION_CONFIRM_PRIZE_CANCELATION:
      return { ...state, isCancelingPrize: true };
    case ACTION_PRIZE_CANCELATION_ENDED:
      return { ...state, isCancelingPrize: false };
    case ACTION_CLEAN_WARNING_CANCELATION_ALERT:
      return { ...state, cancelationAlertContent: initial.cancelationAlertContent };
    // A running cancellation stays marked, so that it can't be sent again.
    case ACTION_CLEAN_ERROR:
      return { ...initial, isCancelingPrize: state.isCancelingPrize };
    default:
      return state;
  }
}
