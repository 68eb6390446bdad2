/*
 * Keeps the state of one survey: the request flags, the two kinds of failure and the questions
 * with their selected answers. A fetch starts from a blank state, answer changes then edit the
 * loaded data locally, and a save replaces that data with what its success action carries.
 * Failures leave the data untouched, so answers survive a save that didn't go through.
 */
import {
  ACTION_CHANGE_ANSWER,
  ACTION_FETCH_RESEARCH,
  ACTION_FETCH_RESEARCH_FAILURE,
  ACTION_FETCH_RESEARCH_SUCCESS,
  ACTION_RESET_ERRORS,
  ACTION_SAVE,
  ACTION_SAVE_FAILURE,
  ACTION_SAVE_SUCCESS,
  type ResearchAction,
} from './actions';
import type { AnswerOption, SentQuestion } from './ResearchService';

export interface Question extends SentQuestion {
  /**
   * null while no option is selected.
   */
  readonly answer: AnswerOption | null;
}

export interface ResearchData {
  /** Id of the customer's invitation. */
  readonly id: string;
  readonly researchId: string;
  /** "" while the survey is open, then "concluded" or "unavailable". */
  readonly status: string;
  readonly quiz: { readonly introduction: string; readonly questions: readonly Question[] };
}

export interface ResearchState {
  /**
   * Set by fetching and by saving alike, so it doesn't tell which of the two is running.
   */
  readonly loading: boolean;
  /** Whether the last request for the survey failed. */
  readonly error: boolean;
  readonly errorSave: boolean;
  readonly data: ResearchData;
}

/**
 * Adds the slice to the shared RootState type by declaration merging. This affects types only and
 * registers no reducer.
 */
declare module '@/core/state' {
  interface RootState {
    research: ResearchState;
  }
}

const initial: ResearchState = {
  loading: false,
  error: false,
  errorSave: false,
  data: { id: '', researchId: '', status: '', quiz: { introduction: '', questions: [] } },
};

/**
 * Copies the path down to the changed question and reuses the other question objects. With index 1
 * of three questions, only the second becomes a new object; an index outside the list changes no
 * answer.
 */
function withAnswer(data: ResearchData, { index, answer }: { index: number; answer: AnswerOption | null }) {
  const questions = data.quiz.questions.map((question, at) => (at === index ? { ...question, answer } : question));
  return { ...data, quiz: { ...data.quiz, questions } };
}

export function ResearchReducer(state = initial, action: ResearchAction): ResearchState {
  switch (action.type) {
    case ACTION_FETCH_RESEARCH:
      // Spreads `initial` rather than `state`, so the previous survey and both error flags
      // disappear as soon as a new fetch begins.
      return { ...initial, loading: true };
    case ACTION_FETCH_RESEARCH_SUCCESS:
      return { ...state, error: false, loading: false, data: action.payload.data };
    case ACTION_FETCH_RESEARCH_FAILURE:
      return { ...state, loading: false, error: true };
    case ACTION_CHANGE_ANSWER:
      return { ...state, data: withAnswer(state.data, action.payload) };
    case ACTION_SAVE:
      return { ...state, errorSave: false, loading: true };
    case ACTION_SAVE_FAILURE:
      return { ...state, loading: false, errorSave: true };
    case ACTION_SAVE_SUCCESS:
      return { ...state, loading: false, errorSave: false, data: action.payload.data };
    case ACTION_RESET_ERRORS:
      return { ...state, error: false, errorSave: false };
    default:
      return state;
  }
}
