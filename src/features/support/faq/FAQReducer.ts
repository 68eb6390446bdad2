/*
 * Tracks the list of questions and the progress of its request.
 */
import {
  ACTION_FETCH_FAQ,
  ACTION_FETCH_FAQ_FAILED,
  ACTION_FETCH_FAQ_SUCCESS,
  type FAQAction,
  type Question,
} from './actions';

export interface FAQState {
  readonly faqQuestions: readonly Question[];
  readonly isLoadingFaq: boolean;
  readonly faqError: boolean;
}

/**
 * Adds the slice to the shared state type; it has no effect at run time.
 */
declare module '@/core/state' {
  interface RootState {
    faq: FAQState;
  }
}

const initial: FAQState = { faqQuestions: [], isLoadingFaq: false, faqError: false };

export function FAQReducer(state = initial, action: FAQAction): FAQState {
  switch (action.type) {
    case ACTION_FETCH_FAQ:
      // The old list stays in place during loading, and after a failure too. Only a success
      // replaces it.
      return { ...state, isLoadingFaq: true, faqError: false };
    case ACTION_FETCH_FAQ_SUCCESS:
      return { faqQuestions: action.payload, isLoadingFaq: false, faqError: false };
    case ACTION_FETCH_FAQ_FAILED:
      return { ...state, isLoadingFaq: false, faqError: true };
    default:
      return state;
  }
}
