/*
 * Defines the messages that carry a question request through the store. The fidelity action makes
 * the saga dispatch the general one, whose payload is the request function itself; that ends in
 * success with a list, or in failure with the error.
 */
import type { ActionsOf } from '@/core/ActionsOf';

export const ACTION_FETCH_FIDELITY_FAQ = 'DIGITAL_STAMPS_FAQ.FETCH_FIDELITY_FAQ';
export const ACTION_FETCH_FAQ = 'DIGITAL_STAMPS_FAQ.FETCH_FAQ';
export const ACTION_FETCH_FAQ_SUCCESS = 'DIGITAL_STAMPS_FAQ.FETCH_FAQ_SUCCESS';
export const ACTION_FETCH_FAQ_FAILED = 'DIGITAL_STAMPS_FAQ.FETCH_FAQ_FAILED';

export interface Question {
  readonly id: string | number;
  readonly question: string;
  readonly answer: string;
}

/** Loads the brand's questions. */
export const fetchFidelityFAQ = () => ({ type: ACTION_FETCH_FIDELITY_FAQ }) as const;
/** Loads questions with the given request. */
export const fetchFAQ = (request: () => Promise<readonly Question[]>) =>
  ({ type: ACTION_FETCH_FAQ, payload: request }) as const;
export const fetchFAQSuccess = (list: readonly Question[]) =>
  ({ type: ACTION_FETCH_FAQ_SUCCESS, payload: list }) as const;
export const fetchFAQFailed = (error: unknown) => ({ type: ACTION_FETCH_FAQ_FAILED, payload: error }) as const;

/**
 * Derived from this module's own exports. The import exists in types alone, so the module doesn't
 * load itself.
 */
export type FAQAction = ActionsOf<typeof import('./actions')>;
