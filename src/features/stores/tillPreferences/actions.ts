/*
 * Defines the actions for loading, editing and saving the checkout preferences. Loading and saving
 * each begin with one action and end in a success or a failure. changeSelectedOption edits the
 * answers in between, and closeFeedbackModal dismisses the message about a save.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { CheckoutPreferences } from '@/core/models/CheckoutPreferences';

import type { Option, Question } from './questions';

export const GET_PREFERENCES = 'PREFERENCES.GET';
export const GET_PREFERENCES_SUCCESS = 'PREFERENCES.GET_SUCCESS';
export const GET_PREFERENCES_FAILED = 'PREFERENCES.GET_FAILED';
export const CHANGE_SELECTED_OPTION = 'PREFERENCES.CHANGE_SELECTED_OPTION';
export const SAVE_PREFERENCES = 'PREFERENCES.SAVE_PREFERENCES';
export const SAVE_PREFERENCES_SUCCESS = 'PREFERENCES.SAVE_PREFERENCES_SUCCESS';
export const SAVE_PREFERENCES_FAILED = 'PREFERENCES.SAVE_PREFERENCES_FAILED';
export const CLOSE_MODAL = 'PREFERENCES.CLOSE_MODAL';

/**
 * The cpf is for the code that makes the request; the reducer ignores it and resets the slice.
 */
export const getUserPreferences = (cpf: string) => ({ type: GET_PREFERENCES, payload: cpf }) as const;
export const getUserPreferencesSuccess = (record: CheckoutPreferences) =>
  ({ type: GET_PREFERENCES_SUCCESS, payload: record }) as const;
export const getUserPreferencesFailed = () => ({ type: GET_PREFERENCES_FAILED }) as const;
/**
 * Carries the whole question, since the reducer builds the answered one from it and finds the one
 * to replace by its title.
 */
export const changeSelectedOption = (question: Question, selectedOption: Option) =>
  ({ type: CHANGE_SELECTED_OPTION, payload: { question, selectedOption } }) as const;
/**
 * Has no payload, so the answers to save have to be taken from the slice.
 */
export const saveUserPreferences = () => ({ type: SAVE_PREFERENCES }) as const;
export const saveUserPreferencesSuccess = () => ({ type: SAVE_PREFERENCES_SUCCESS }) as const;
export const saveUserPreferencesFailed = () => ({ type: SAVE_PREFERENCES_FAILED }) as const;
export const closeFeedbackModal = () => ({ type: CLOSE_MODAL }) as const;

export type PreferencesAction = ActionsOf<typeof import('./actions')>;
