import type { ActionsOf } from '@/core/ActionsOf';

export type FieldValue = unknown;
export type FormValues = Readonly<Record<string, FieldValue>>;
/** Error texts by field name. */
export type FieldErrors = Readonly<Record<string, string | undefined>>;

export const FORM_INITIALIZE = 'FORM.INITIALIZE';
export const FORM_CHANGE = 'FORM.CHANGE';
export const FORM_TOUCH = 'FORM.TOUCH';
export const FORM_RESET = 'FORM.RESET';
export const FORM_DESTROY = 'FORM.DESTROY';
export const FORM_SUBMIT_STARTED = 'FORM.SUBMIT_STARTED';
export const FORM_SUBMIT_ENDED = 'FORM.SUBMIT_ENDED';
export const FORM_FIELDS_CHANGED = 'FORM.FIELDS_CHANGED';

/** Sets the initial values and resets the form. */
export const initializeForm = (form: string, values: FormValues = {}) =>
  ({ type: FORM_INITIALIZE, payload: { form, values } }) as const;
export const changeField = (form: string, field: string, value: FieldValue) =>
  ({ type: FORM_CHANGE, payload: { form, field, value } }) as const;
/** Marks fields as touched, so that they show their error. */
export const touchFields = (form: string, ...fields: readonly string[]) =>
  ({ type: FORM_TOUCH, payload: { form, fields } }) as const;
/** Resets the form to its initial values. */
export const resetForm = (form: string) => ({ type: FORM_RESET, payload: { form } }) as const;
export const destroyForm = (form: string) => ({ type: FORM_DESTROY, payload: { form } }) as const;
export const submitStarted = (form: string) => ({ type: FORM_SUBMIT_STARTED, payload: { form } }) as const;
/** Ends a submit. The errors are shown until their field changes. */
export const submitEnded = (form: string, errors: FieldErrors = {}) =>
  ({ type: FORM_SUBMIT_ENDED, payload: { form, errors } }) as const;

/** Dispatched when a field mounts or unmounts, so that the form's validity is computed again. */
export const fieldsChanged = (form: string) => ({ type: FORM_FIELDS_CHANGED, payload: { form } }) as const;

export type FormAction = ActionsOf<typeof import('./actions')>;
