import type { FieldErrors, FieldValue, FormValues } from './actions';

/** Returns the error text, or a falsy value if the field is valid. */
// oxlint-disable-next-line typescript/no-explicit-any -- each validator knows the type of its field
export type Validator = (value: any, values: FormValues) => string | null | undefined | false;
export type Validators = Validator | readonly (Validator | undefined)[] | undefined;

/** Position in the document. React Native's views have the same method as DOM nodes. */
interface Place {
  compareDocumentPosition?(other: unknown): number;
}

export interface FieldRules {
  readonly validate: Validators;
  readonly focus?: (() => void) | undefined;
  readonly element?: (() => Place | null | undefined) | undefined;
}

// Validation rules by form and field. Kept outside the store, since functions can't be serialised.
const forms = new Map<string, Map<string, FieldRules>>();
const listeners = new Set<() => void>();
const notifyListeners = () => listeners.forEach((listener) => listener());

/** Registers a mounted field. Returns the unregister function. */
export function registerField(form: string, field: string, rules: FieldRules) {
  const fields = forms.get(form) ?? new Map<string, FieldRules>();
  forms.set(form, fields.set(field, rules));
  notifyListeners();
  return () => {
    if (fields.get(field) === rules) fields.delete(field);
    notifyListeners();
  };
}

/** Calls the listener when a field mounts or unmounts. Returns the unsubscribe function. */
export function onFieldsChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function firstError(validate: Validators, value: FieldValue, values: FormValues) {
  for (const validator of typeof validate === 'function' ? [validate] : (validate ?? [])) {
    const error = validator?.(value, values);
    if (error) return error;
  }
  return undefined;
}

/** Validates the mounted fields. Returns the errors by field, in the order of mounting. */
export function findErrors(form: string, values: FormValues): FieldErrors {
  const errors: Record<string, string> = {};
  for (const [field, { validate }] of forms.get(form) ?? []) {
    const error = firstError(validate, values[field], values);
    if (error) errors[field] = error;
  }
  return errors;
}

export const fieldNames = (form: string) => [...(forms.get(form)?.keys() ?? [])];

const FOLLOWING = 4;

/** Returns the focusable fields in document order. */
const focusable = (form: string) =>
  [...(forms.get(form) ?? [])]
    .filter(([, { focus }]) => focus)
    .toSorted(([, one], [, other]) => {
      const [place, next] = [one.element?.(), other.element?.()];
      if (!place?.compareDocumentPosition || !next) return 0;
      return place.compareDocumentPosition(next) & FOLLOWING ? -1 : 1;
    });

/** Focuses the first of these fields in document order. */
export const focusFirst = (form: string, fields: readonly string[]) =>
  focusable(form)
    .find(([field]) => fields.includes(field))?.[1]
    .focus?.();

/** Returns the focus function of the next field; undefined after the last one. */
export function focusAfter(form: string, field: string) {
  const fields = focusable(form);
  const at = fields.findIndex(([name]) => name === field);
  return at < 0 ? undefined : fields[at + 1]?.[1].focus;
}
