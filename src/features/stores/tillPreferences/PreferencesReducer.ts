/*
 * Holds the checkout preferences while the customer loads, edits and saves them. A loaded record
 * is kept in `data` and also turned into questions, and edits replace single questions without
 * touching `data`. Saving changes just the flags here, as the request is made elsewhere; its
 * outcome opens the feedback modal.
 */
import type { CheckoutPreferences } from '@/core/models/CheckoutPreferences';

import {
  CHANGE_SELECTED_OPTION,
  CLOSE_MODAL,
  GET_PREFERENCES,
  GET_PREFERENCES_FAILED,
  GET_PREFERENCES_SUCCESS,
  type PreferencesAction,
  SAVE_PREFERENCES,
  SAVE_PREFERENCES_FAILED,
  SAVE_PREFERENCES_SUCCESS,
} from './actions';
import { answered, type Question, questionsFor } from './questions';

export interface PreferencesState {
  /** Settings as loaded from the back-end; saving doesn't change them here. */
  readonly data: CheckoutPreferences | null;
  /**
   * True from the start until a load succeeds. A failed load leaves it true, so hasLoadFailed has
   * to be looked at as well to tell failure from waiting.
   */
  readonly preferencesLoading: boolean;
  readonly hasLoadFailed: boolean;
  /** Questions with the customer's current answers. */
  readonly questions: readonly Question[];
  readonly isSaving: boolean;
  /** Set when saving has ended, successfully or not. */
  readonly openFeedbackModal: boolean;
  /**
   * Tells the outcome of the last save. The initial true has no meaning until openFeedbackModal is
   * set.
   */
  readonly operationSucceed: boolean;
}

declare module '@/core/state' {
  interface RootState {
    preferences: PreferencesState;
  }
}

const initial: PreferencesState = {
  data: null,
  preferencesLoading: true,
  hasLoadFailed: false,
  questions: [],
  isSaving: false,
  openFeedbackModal: false,
  operationSucceed: true,
};

export function PreferencesReducer(state = initial, action: PreferencesAction): PreferencesState {
  switch (action.type) {
    // Resets the loaded settings, since they may have changed since the last visit.
    case GET_PREFERENCES:
      // isSaving survives the reset, because a save begun earlier may still be running and will
      // report its end later.
      return { ...initial, isSaving: state.isSaving };
    case GET_PREFERENCES_SUCCESS:
      return { ...state, data: action.payload, preferencesLoading: false, questions: questionsFor(action.payload) };
    case GET_PREFERENCES_FAILED:
      return { ...state, hasLoadFailed: true };
    case CHANGE_SELECTED_OPTION: {
      const { question, selectedOption } = action.payload;
      const changed = answered(question, selectedOption);
      // The title identifies a question. Those with another title are kept as the same objects,
      // and if none matches, the answers stay as they were.
      return { ...state, questions: state.questions.map((other) => (other.title === changed.title ? changed : other)) };
    }
    case SAVE_PREFERENCES:
      return { ...state, isSaving: true };
    case SAVE_PREFERENCES_SUCCESS:
      return { ...state, isSaving: false, operationSucceed: true, openFeedbackModal: true };
    case SAVE_PREFERENCES_FAILED:
      return { ...state, isSaving: false, operationSucceed: false, openFeedbackModal: true };
    case CLOSE_MODAL:
      // Leaves operationSucceed alone, so the outcome is still known after closing.
      return { ...state, openFeedbackModal: false };
    default:
      return state;
  }
}
