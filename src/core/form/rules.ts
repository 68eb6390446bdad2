import type { FieldErrors, FieldValue, FormValues } from './actions';

/** Gives the text of what is wrong, or nothing. */
// oxlint-disable-next-line typescript/no-explicit-any -- each validator knows the type of its field
export type Validator = (value: any, values: FormValues) => string | null | undefined | false;
export type Validators = Validator | readonly (Validator | undefined)[] | undefined;

export interface FieldRules {
  readonly validate: Validators;
  readonly focus?: (() => void) | undefined;
}

// Functions have no place in the store; the fields on screen bring theirs.
const forms = new Map<string, Map<string, FieldRules>>();

/** The result ends it. */
export function registerField(form: string, field: string, rules: FieldRules) {
  const fields = forms.get(form) ?? new Map<string, FieldRules>();
  forms.set(form, fields.set(field, rules));
  return () => {
    if (fields.get(field) === rules) fields.delete(field);
  };
}

export function firstError(validate: Validators, value: FieldValue, values: FormValues) {
  for (const validator of typeof validate === 'function' ? [validate] : (validate ?? [])) {
    const error = validator?.(value, values);
    if (error) return error;
  }
  return undefined;
}

/** What the fields on screen find wrong, in their order. */
export function findErrors(form: string, values: FormValues): FieldErrors {
  const errors: Record<string, string> = {};
  for (const [field, { validate }] of forms.get(form) ?? []) {
    const error = firstError(validate, values[field], values);
    if (error) errors[field] = error;
  }
  return errors;
}

export const fieldNames = (form: string) => [...(forms.get(form)?.keys() ?? [])];

export const focusField = (form: string, field?: string) =>
  forms
    .get(form)
    ?.get(field ?? '')
    ?.focus?.();
