/*
 * Defines the actions by which pages, saga and reducer talk about cancelling a prize. Fetching the
 * reasons and confirming a cancellation start work in the saga, which answers with the success,
 * failed and ended actions. The const assertions keep each type as a literal, so that the
 * reducer's switch can tell the payloads apart.
 */
import type { ActionsOf } from '@/core/ActionsOf';

export const ACTION_FETCH_CANCELATION_REASONS = 'DETAIL.FETCH_CANCELATION_REASONS';
export const ACTION_FETCH_CANCELATION_REASONS_SUCCESS = 'DETAIL.FETCH_CANCELATION_REASONS_SUCCESS';
export const ACTION_FETCH_CANCELATION_REASONS_FAILED = 'DETAIL.FETCH_CANCELATION_REASONS_FAILED';
export const ACTION_CLEAN_CANCELATION_REASONS = 'DETAIL.CLEAN_CANCELATIONS_REASONS';
export const ACTION_CONFIRM_PRIZE_CANCELATION = 'DETAIL.CONFIRM_PRIZE_CANCELATION';
export const ACTION_PRIZE_CANCELATION_ENDED = 'DETAIL.PRIZE_CANCELATION_ENDED';
export const ACTION_CLEAN_WARNING_CANCELATION_ALERT = 'DETAIL.CLEAN_WARNING_CANCELATION_ALERT';
export const ACTION_CLEAN_ERROR = 'DETAIL.CLEAN_ERROR';

export interface CancelationReason {
  /**
   * Sent to the server as it was received, so the type of the value must be kept.
   */
  readonly id: string | number;
  readonly description: string;
}

export const fetchPrizeCancelationReasons = () => ({ type: ACTION_FETCH_CANCELATION_REASONS }) as const;
export const fetchPrizeCancelationReasonsSuccess = (reasons: readonly CancelationReason[]) =>
  ({ type: ACTION_FETCH_CANCELATION_REASONS_SUCCESS, payload: { reasons } }) as const;
export const fetchPrizeCancelationReasonsFailed = () => ({ type: ACTION_FETCH_CANCELATION_REASONS_FAILED }) as const;
/**
 * Also stops a fetch that is still running, so that a late answer can't fill the list again.
 */
export const cleanCancelationReasons = () => ({ type: ACTION_CLEAN_CANCELATION_REASONS }) as const;

/**
 * The code and the option's id go to the service; the name and the description are used for
 * analytics.
 */
export const fetchConfirmPrizeCancelation = (
  prizeCode: string,
  selectedOptionId: CancelationReason['id'],
  name: string,
  selectedOptionDescription: string,
  prizeType: string,
) =>
  ({
    type: ACTION_CONFIRM_PRIZE_CANCELATION,
    payload: { prizeCode, selectedOptionId, name, selectedOptionDescription, prizeType },
  }) as const;
/** Dispatched whatever the outcome. */
export const prizeCancelationEnded = () => ({ type: ACTION_PRIZE_CANCELATION_ENDED }) as const;
export const cleanWarningCancelationAlert = () => ({ type: ACTION_CLEAN_WARNING_CANCELATION_ALERT }) as const;
/**
 * Empties the reasons as well.
 */
export const cleanError = () => ({ type: ACTION_CLEAN_ERROR }) as const;

/**
 * The module refers to itself to build the union from its own creators. The import exists only in
 * the types, so nothing is loaded in a circle at run time.
 */
export type PrizeCancelationAction = ActionsOf<typeof import('./actions')>;
