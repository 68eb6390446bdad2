import { useCallback, useEffect, useRef } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';

import { changeField, type FieldValue, touchFields } from './actions';
import { useForm } from './Form';
import { type FieldInput, firstError, registerField, type Validators } from './rules';

export interface FieldOptions {
  readonly validate?: Validators;
  /** Maps what was typed before it is stored. */
  readonly normalize?: ((value: string) => FieldValue) | undefined;
  /** What the customer types into: it gets the focus when it stops a submit, and after the field before it. */
  readonly input?: (() => FieldInput | null | undefined) | undefined;
}

/** One field of the form around it. Only this field's own changes redraw its component. */
export function useField<T = string>(name: string, { validate, normalize, input }: FieldOptions = {}) {
  const dispatch = useAppDispatch();
  const { name: form } = useForm();
  const value = useAppSelector((state) => state.form[form]?.values[name]) as T | undefined;
  const isDirty = useAppSelector(({ form: { [form]: own } }) => own?.values[name] !== own?.initial[name]);
  const isTouched = useAppSelector((state) => state.form[form]?.touched[name] ?? false);
  const error = useAppSelector(({ form: { [form]: own } }) =>
    own ? (own.errors[name] ?? firstError(validate, own.values[name], own.values)) : undefined,
  );

  const latest = useRef({ validate, normalize, input });
  useEffect(() => {
    latest.current = { validate, normalize, input };
  });
  useEffect(
    () =>
      registerField(form, name, {
        validate: [(own, values) => firstError(latest.current.validate, own, values)],
        input: () => latest.current.input?.(),
      }),
    [form, name],
  );

  const onChange = useCallback(
    (next: FieldValue) => {
      const { normalize: normalized } = latest.current;
      dispatch(changeField(form, name, normalized && typeof next === 'string' ? normalized(next) : next));
    },
    [dispatch, form, name],
  );
  const onBlur = useCallback(() => void dispatch(touchFields(form, name)), [dispatch, form, name]);

  return { value, error, isDirty, isTouched, shownError: isTouched ? error : undefined, onChange, onBlur };
}
