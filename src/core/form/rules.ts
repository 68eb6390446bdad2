import type { FieldErrors, FieldValue, FormValues } from './actions';

/** Gives the text of what is wrong, or nothing. */
// oxlint-disable-next-line typescript/no-explicit-any -- each validator knows the type of its field
export type Validator = (value: any, values: FormValues) => string | null | undefined | false;
export type Validators = Validator | readonly (Validator | undefined)[] | undefined;

/** A view's place among others; a phone's views compare as those of a browser do. */
interface Place {
  compareDocumentPosition?(other: unknown): number;
}

export interface FieldRules {
  readonly validate: Validators;
  readonly focus?: (() => void) | undefined;
  readonly element?: (() => Place | null | undefined) | undefined;
}

// Functions have no place in the store; the fields on screen bring theirs.
const forms = new Map<string, Map<string, FieldRules>>();
const listeners = new Set<() => void>();
const tellListeners = () => listeners.forEach((listener) => listener());

/** The result ends it. */
export function registerField(form: string, field: string, rules: FieldRules) {
  const fields = forms.get(form) ?? new Map<string, FieldRules>();
  forms.set(form, fields.set(field, rules));
  tellListeners();
  return () => {
    if (fields.get(field) === rules) fields.delete(field);
    tellListeners();
  };
}

/** Tells when a field comes to a form or leaves it; the result ends that. */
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

const FOLLOWING = 4;

/** The fields that take the focus, as they stand on the screen: some appear between others later. */
const focusable = (form: string) =>
  [...(forms.get(form) ?? [])]
    .filter(([, { focus }]) => focus)
    .toSorted(([, one], [, other]) => {
      const [place, next] = [one.element?.(), other.element?.()];
      if (!place?.compareDocumentPosition || !next) return 0;
      return place.compareDocumentPosition(next) & FOLLOWING ? -1 : 1;
    });

/** Brings the customer to the first of these fields. */
export const focusFirst = (form: string, fields: readonly string[]) =>
  focusable(form)
    .find(([field]) => fields.includes(field))?.[1]
    .focus?.();

/** What puts the focus into the field after this one, if there is one. */
export function focusAfter(form: string, field: string) {
  const fields = focusable(form);
  const at = fields.findIndex(([name]) => name === field);
  return at < 0 ? undefined : fields[at + 1]?.[1].focus;
}
