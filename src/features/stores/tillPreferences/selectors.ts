/*
 * Gives the preferences slice, and tells whether any answer differs from the saved data.
 */
import type { RootState } from '@/core/state';

import { isChanged } from './questions';

export const selectPreferences = (state: RootState) => state.preferences;

export const selectHasChanges = ({ preferences: { questions, data } }: RootState) =>
  questions.some((question) => isChanged(question, data));
