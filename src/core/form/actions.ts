export type FieldValue = unknown;
export type FormValues = Readonly<Record<string, FieldValue>>;
/** The text to show under each field that was refused. */
export type FieldErrors = Readonly<Record<string, string | undefined>>;

export const FORM_INITIALIZE = 'FORM.INITIALIZE';
export const FORM_CHANGE = 'FORM.CHANGE';
export const FORM_TOUCH = 'FORM.TOUCH';
export const FORM_RESET = 'FORM.RESET';
export const FORM_DESTROY = 'FORM.DESTROY';
export const FORM_SUBMIT_STARTED = 'FORM.SUBMIT_STARTED';
export const FORM_SUBMIT_ENDED = 'FORM.SUBMIT_ENDED';
export const FORM_FIELDS_CHANGED = 'FORM.FIELDS_CHANGED';

/** Gives the form these values to start from; nothing is touched or dirty. */
export const initializeForm = (form: string, values: FormValues = {}) =>
  ({ type: FORM_INITIALIZE, payload: { form, values } }) as const;
export const changeField = (form: string, field: string, value: FieldValue) =>
  ({ type: FORM_CHANGE, payload: { form, field, value } }) as const;
/** A touched field shows its error. */
export const touchFields = (form: string, ...fields: readonly string[]) =>
  ({ type: FORM_TOUCH, payload: { form, fields } }) as const;
/** Back to the initial values. */
export const resetForm = (form: string) => ({ type: FORM_RESET, payload: { form } }) as const;
export const destroyForm = (form: string) => ({ type: FORM_DESTROY, payload: { form } }) as const;
export const submitStarted = (form: string) => ({ type: FORM_SUBMIT_STARTED, payload: { form } }) as const;
/** Ends a submit; the errors stay until their field changes. */
export const submitEnded = (form: string, errors: FieldErrors = {}) =>
  ({ type: FORM_SUBMIT_ENDED, payload: { form, errors } }) as const;

/** A field was mounted or unmounted with its rules: the form's validity must be computed again. */
export const fieldsChanged = (form: string) => ({ type: FORM_FIELDS_CHANGED, payload: { form } }) as const;

export type FormAction = ReturnType<
  | typeof initializeForm
  | typeof changeField
  | typeof touchFields
  | typeof resetForm
  | typeof destroyForm
  | typeof submitStarted
  | typeof submitEnded
  | typeof fieldsChanged
>;
