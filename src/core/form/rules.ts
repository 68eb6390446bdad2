import type { FieldErrors, FieldValue, FormValues } from './actions';

/** Returns the error's text, or undefined for a valid value. */
// oxlint-disable-next-line typescript/no-explicit-any -- each validator knows the type of its field
export type Validator = (value: any, values: FormValues) => string | null | undefined | false;
export type Validators = Validator | readonly (Validator | undefined)[] | undefined;

/** For document order. React Native's views compare as DOM nodes do. */
interface Place {
  compareDocumentPosition?(other: unknown): number;
}

export interface FieldRules {
  readonly validate: Validators;
  readonly focus?: (() => void) | undefined;
  readonly element?: (() => Place | null | undefined) | undefined;
}

// Validators are functions and can't live in the store: mounted fields register them here.
const forms = new Map<string, Map<string, FieldRules>>();
const listeners = new Set<() => void>();
const notifyListeners = () => listeners.forEach((listener) => listener());

/** Returns the unregister function. */
export function registerField(form: string, field: string, rules: FieldRules) {
  const fields = forms.get(form) ?? new Map<string, FieldRules>();
  forms.set(form, fields.set(field, rules));
  notifyListeners();
  return () => {
    if (fields.get(field) === rules) fields.delete(field);
    notifyListeners();
  };
}

/** Calls back when a field is mounted or unmounted; returns the unsubscribe function. */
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

/** The errors of the mounted fields, in their order on screen. */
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

/** The focusable fields in document order, not in the order in which they were mounted. */
const focusable = (form: string) =>
  [...(forms.get(form) ?? [])]
    .filter(([, { focus }]) => focus)
    .toSorted(([, one], [, other]) => {
      const [place, next] = [one.element?.(), other.element?.()];
      if (!place?.compareDocumentPosition || !next) return 0;
      return place.compareDocumentPosition(next) & FOLLOWING ? -1 : 1;
    });

/** Focuses the first of these fields. */
export const focusFirst = (form: string, fields: readonly string[]) =>
  focusable(form)
    .find(([field]) => fields.includes(field))?.[1]
    .focus?.();

/** The focus function of the next field, if there is one. */
export function focusAfter(form: string, field: string) {
  const fields = focusable(form);
  const at = fields.findIndex(([name]) => name === field);
  return at < 0 ? undefined : fields[at + 1]?.[1].focus;
}
