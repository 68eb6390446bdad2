import { put } from 'typed-redux-saga';

import { changeField, type FormValues } from '@/core/form/actions';

/** Writes the values into a form, even if it isn't mounted. */
export function* fillForm(form: string, values: FormValues) {
  for (const [field, value] of Object.entries(values)) yield* put(changeField(form, field, value));
}
