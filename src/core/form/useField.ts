import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { useStore } from 'react-redux';

import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';

import { changeField, fieldsChanged, type FieldValue, touchFields } from './actions';
import { useForm } from './Form';
import { type FieldRules, firstError, registerField, type Validators } from './rules';

export interface FieldOptions {
  readonly validate?: Validators;
  /** Converts the entered text before it is stored. */
  readonly normalize?: ((value: string) => FieldValue) | undefined;
  /** Focuses the field. Called after the previous field, and when its error prevents a submit. */
  readonly focus?: (() => void) | undefined;
  /** Returns the field's view, to determine the order of the fields. */
  readonly element?: FieldRules['element'];
}

/** Binds a field to the surrounding form. Re-renders only when this field changes. */
export function useField<T = string>(name: string, { validate, normalize, focus, element }: FieldOptions = {}) {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const { name: form, initialValues } = useForm();
  const value = useAppSelector((state) => (state.form[form]?.values ?? initialValues)[name]) as T | undefined;
  const isDirty = useAppSelector(({ form: { [form]: own } }) => own?.values[name] !== own?.initial[name]);
  const isTouched = useAppSelector((state) => state.form[form]?.touched[name] ?? false);
  const error = useAppSelector(({ form: { [form]: own } }) =>
    own ? (own.errors[name] ?? firstError(validate, own.values[name], own.values)) : undefined,
  );

  const latest = useRef({ validate, normalize, focus, element });
  useEffect(() => {
    latest.current = { validate, normalize, focus, element };
  });
  // A layout effect: the field must be registered before the form validates its initial values.
  useLayoutEffect(() => {
    const notify = () => {
      if (store.getState().form[form]) dispatch(fieldsChanged(form));
    };
    const end = registerField(form, name, {
      validate: [(own, values) => firstError(latest.current.validate, own, values)],
      get focus() {
        return latest.current.focus;
      },
      element: () => latest.current.element?.(),
    });
    notify();
    return () => {
      end();
      notify();
    };
  }, [store, dispatch, form, name]);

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
