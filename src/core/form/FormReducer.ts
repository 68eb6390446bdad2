/*
 * Keeps the state of each form under the form's name and applies the `FORM.` actions to it. Other
 * actions return the same state object. Destroying removes the form's entry, and the remaining
 * actions replace that one entry while the other forms keep their references.
 */
import {
  type FieldErrors,
  FORM_CHANGE,
  FORM_DESTROY,
  FORM_FIELDS_CHANGED,
  FORM_INITIALIZE,
  FORM_RESET,
  FORM_SUBMIT_ENDED,
  FORM_SUBMIT_STARTED,
  FORM_TOUCH,
  type FormAction,
  type FormValues,
} from './actions';

interface FormState {
  readonly initial: FormValues;
  readonly values: FormValues;
  readonly touched: Readonly<Record<string, true>>;
  /** Errors returned by the last submit, by field. */
  readonly errors: FieldErrors;
  readonly isSubmitting: boolean;
}
export type FormsState = Readonly<Record<string, FormState | undefined>>;

/**
 * Adds the `form` key to the root state's type, so the reducer must be mounted under that name.
 */
declare module '@/core/state' {
  interface RootState {
    form: FormsState;
  }
}

const started = (values: FormValues): FormState => ({
  initial: values,
  values,
  touched: {},
  errors: {},
  isSubmitting: false,
});
const touch = (touched: FormState['touched'], fields: readonly string[]) => ({
  ...touched,
  ...Object.fromEntries(fields.map((field) => [field, true as const])),
});

function next(form: FormState, action: FormAction): FormState {
  switch (action.type) {
    case FORM_INITIALIZE:
      return started(action.payload.values);
    case FORM_RESET:
      // Besides the values, this clears the touched marks, the errors and `isSubmitting`.
      return started(form.initial);
    case FORM_CHANGE: {
      const { field, value } = action.payload;
      // Only the changed field loses its error. Without one, the same `errors` object is kept.
      const errors = form.errors[field] === undefined ? form.errors : { ...form.errors, [field]: undefined };
      return { ...form, values: { ...form.values, [field]: value }, errors };
    }
    case FORM_TOUCH:
      return { ...form, touched: touch(form.touched, action.payload.fields) };
    case FORM_SUBMIT_STARTED:
      return { ...form, isSubmitting: true, errors: {} };
    case FORM_SUBMIT_ENDED: {
      const { errors } = action.payload;
      // Fields show their error only once touched, so the refused ones are marked here.
      return { ...form, isSubmitting: false, errors, touched: touch(form.touched, Object.keys(errors)) };
    }
    case FORM_FIELDS_CHANGED:
      // The copy has equal content but a new reference. With an unchanged root state,
      // `useSelector` could reuse its last result and validity would stay outdated.
      return { ...form };
    default:
      return form;
  }
}

/** All forms by name. A form is created by its first action. */
export function FormReducer(state: FormsState = {}, action: FormAction): FormsState {
  if (!action.type.startsWith('FORM.')) return state;
  const { form } = action.payload;
  if (action.type === FORM_DESTROY) {
    const { [form]: _, ...others } = state;
    return others;
  }
  // A submit may end after its screen has unmounted.
  if (action.type === FORM_SUBMIT_ENDED && !state[form]) return state;
  return { ...state, [form]: next(state[form] ?? started({}), action) };
}
