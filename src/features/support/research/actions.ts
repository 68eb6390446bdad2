/*
 * Defines the actions through which the survey is fetched, answered and saved. Each request has a
 * start, a success and a failure action, and the success actions carry the complete survey data
 * for the reducer to store. The creators use `as const` so that `type` stays a literal, which lets
 * the reducer's switch narrow the payload.
 */
import type { ActionsOf } from '@/core/ActionsOf';

import type { ResearchData } from './ResearchReducer';
import type { AnswerOption } from './ResearchService';

export const ACTION_FETCH_RESEARCH = 'RESEARCH.FETCH_RESEARCH';
export const ACTION_FETCH_RESEARCH_SUCCESS = 'RESEARCH.FETCH_RESEARCH_SUCCESS';
export const ACTION_FETCH_RESEARCH_FAILURE = 'RESEARCH.FETCH_RESEARCH_FAILURE';
export const ACTION_CHANGE_ANSWER = 'RESEARCH.CHANGE_ANSWER';
export const ACTION_SAVE = 'RESEARCH.CHANGE_SAVE';
export const ACTION_SAVE_FAILURE = 'RESEARCH.CHANGE_SAVE_FAILURE';
export const ACTION_SAVE_SUCCESS = 'RESEARCH.CHANGE_SAVE_SUCCESS';
export const ACTION_RESET_ERRORS = 'RESEARCH.RESET_ERRORS';

export const fetchResearch = (id: string) => ({ type: ACTION_FETCH_RESEARCH, payload: { id } }) as const;
export const fetchResearchSuccess = (data: ResearchData) =>
  ({ type: ACTION_FETCH_RESEARCH_SUCCESS, payload: { data } }) as const;
export const fetchResearchFailure = () => ({ type: ACTION_FETCH_RESEARCH_FAILURE }) as const;
/** null removes the answer. */
export const changeAnswer = (index: number, answer: AnswerOption | null) =>
  ({ type: ACTION_CHANGE_ANSWER, payload: { index, answer } }) as const;
/**
 * Carries no answers, because they are already in the research state.
 */
export const save = () => ({ type: ACTION_SAVE }) as const;
export const saveFailure = () => ({ type: ACTION_SAVE_FAILURE }) as const;
export const saveSuccess = (data: ResearchData) => ({ type: ACTION_SAVE_SUCCESS, payload: { data } }) as const;
export const resetErrors = () => ({ type: ACTION_RESET_ERRORS }) as const;

/**
 * Derived from this module's own exports. The import is type-only, so the module doesn't load
 * itself at runtime.
 */
export type ResearchAction = ActionsOf<typeof import('./actions')>;
