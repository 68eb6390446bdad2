import type { FieldErrors, FieldValue, FormValues } from './actions';

/** Gives the text of what is wrong, or nothing. */
// oxlint-disable-next-line typescript/no-explicit-any -- each validator knows the type of its field
export type Validator = (value: any, values: FormValues) => string | null | undefined | false;
export type Validators = Validator | readonly (Validator | undefined)[] | undefined;

/** A text field on screen that takes the focus. Views of phones compare their places as those of a browser do. */
export interface FieldInput {
  focus(): void;
  compareDocumentPosition?(other: unknown): number;
}

export interface FieldRules {
  readonly validate: Validators;
  readonly input?: (() => FieldInput | null | undefined) | undefined;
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

/** The form's text fields as they stand on the screen; some appear between others later. */
function inputsOf(form: string) {
  const inputs: (readonly [string, FieldInput])[] = [];
  for (const [field, { input }] of forms.get(form) ?? []) {
    const element = input?.();
    if (element) inputs.push([field, element]);
  }
  return inputs.toSorted(([, one], [, other]) => ((one.compareDocumentPosition?.(other) ?? 0) & FOLLOWING ? -1 : 1));
}

/** Brings the customer to the first of these fields that can be typed into. */
export const focusFirst = (form: string, fields: readonly string[]) =>
  inputsOf(form)
    .find(([field]) => fields.includes(field))?.[1]
    .focus();

/** The text field that follows this one. */
export function inputAfter(form: string, field: string) {
  const inputs = inputsOf(form);
  const at = inputs.findIndex(([name]) => name === field);
  return at < 0 ? undefined : inputs[at + 1]?.[1];
}
