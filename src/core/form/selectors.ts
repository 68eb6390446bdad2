/*
 * Reads one form's state by name, with fallbacks for a form that isn't in the store.
 */
import type { RootState } from '@/core/state';

import type { FormValues } from './actions';
import { findErrors } from './rules';

/**
 * One shared object, since a new one per call would look like a change to `useSelector` and cause
 * re-renders.
 */
const none: FormValues = {};

export const selectFormValues = (state: RootState, form: string) => state.form[form]?.values ?? none;
export const selectFieldValue = (state: RootState, form: string, field: string) => state.form[form]?.values[field];
export const selectIsSubmitting = (state: RootState, form: string) => state.form[form]?.isSubmitting ?? false;
/** Whether all mounted fields are valid. */
export const selectIsFormValid = (state: RootState, form: string) =>
  Object.keys(findErrors(form, selectFormValues(state, form))).length === 0;
