/*
 * Names the events of reporting a purchase in two steps: the first records data from the cart, the
 * second sends that data under the order's number. Each step has a start action, which the saga
 * takes, and a success and a failure action, which end the busy state in the reducer. Recording
 * has to come first, because the second step carries nothing but the order number.
 */
import type { ActionsOf } from '@/core/ActionsOf';

import type { EbitInfo } from './EbitReducer';

export const FETCH_SESSION_INFO = 'EBIT.FETCH_SESSION_INFO';
export const FETCH_SESSION_INFO_SUCCESS = 'EBIT.FETCH_SESSION_INFO_SUCCESS';
export const FETCH_SESSION_INFO_FAILED = 'EBIT.FETCH_SESSION_INFO_FAILED';
export const SEND_CONCLUDED_INFO = 'EBIT.SEND_CONCLUDED_INFO';
export const SEND_CONCLUDED_INFO_SUCCESS = 'EBIT.SEND_CONCLUDED_INFO_SUCCESS';
export const SEND_CONCLUDED_INFO_FAILED = 'EBIT.SEND_CONCLUDED_INFO_FAILED';
/**
 * Dispatched after a successful report, so that the reducer forgets the recorded purchase.
 */
export const RESET_INFO_SESSION = 'EBIT.RESET_INFO_SESSION';

/** Records the purchase from the current cart. */
export const fetchEbitSessionInfo = () => ({ type: FETCH_SESSION_INFO }) as const;
export const fetchEbitSessionInfoSuccess = ({ ebitSession }: { readonly ebitSession: EbitInfo }) =>
  ({ type: FETCH_SESSION_INFO_SUCCESS, payload: { ebitSession } }) as const;
export const fetchEbitSessionInfoFailed = () => ({ type: FETCH_SESSION_INFO_FAILED }) as const;
/** Reports the recorded purchase under its number. */
export const sendEbitConcludedInfo = ({ orderId }: { readonly orderId: string | number }) =>
  ({ type: SEND_CONCLUDED_INFO, payload: { orderId } }) as const;
export const sendEbitConcludedInfoSuccess = () => ({ type: SEND_CONCLUDED_INFO_SUCCESS }) as const;
export const sendEbitConcludedInfoFailed = () => ({ type: SEND_CONCLUDED_INFO_FAILED }) as const;
export const resetEbitInfoSession = () => ({ type: RESET_INFO_SESSION }) as const;

/**
 * Built from the exports of this same module. `as const` in the creators keeps each `type`
 * literal, which lets a `switch` narrow the payload.
 */
export type EbitAction = ActionsOf<typeof import('./actions')>;
