import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { useStore } from 'react-redux';

import { type RootState, useAppDispatch } from '@/core/state';

import {
  destroyForm,
  type FieldErrors,
  type FormValues,
  initializeForm,
  submitEnded,
  submitStarted,
  touchFields,
} from './actions';
import { fieldNames, findErrors, focusFirst } from './rules';

interface FormContext {
  readonly name: string;
  /** Used until the form is in the store. */
  readonly initialValues: FormValues;
  /** Validates all fields, then calls `onSubmit` and waits for its result. Ignored while a submit is running. */
  readonly submit: () => Promise<void>;
}

// Number of mounted forms by name: during a transition between screens two may share one.
const shown = new Map<string, number>();

const Context = createContext<FormContext | undefined>(undefined);

export function useForm() {
  const form = useContext(Context);
  if (!form) throw new Error('a field stands outside any form');
  return form;
}

interface Props {
  readonly name: string;
  readonly initialValues?: FormValues;
  /** Whether the values stay in the store after the form unmounts. */
  readonly isKept?: boolean;
  /** May return errors, or resolve to them, which are then shown under their fields. */
  readonly onSubmit?: (values: FormValues) => Promise<FieldErrors | void> | FieldErrors | void;
  readonly children: ReactNode;
}

/** Provides a form to the fields inside it. */
export function Form({ name, initialValues: given = {}, isKept = false, onSubmit, children }: Props) {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const [initialValues] = useState(given);
  const latest = useRef({ onSubmit });
  useEffect(() => {
    latest.current = { onSubmit };
  });

  // A layout effect, since the children's effects may already change the form.
  useLayoutEffect(() => {
    if (!store.getState().form[name]) dispatch(initializeForm(name, initialValues));
    shown.set(name, (shown.get(name) ?? 0) + 1);
    return () => {
      const left = (shown.get(name) ?? 1) - 1;
      shown.set(name, left);
      if (!isKept && left === 0) dispatch(destroyForm(name));
    };
  }, [dispatch, store, name, isKept, initialValues]);

  // Focuses the empty field if there is only one.
  useEffect(() => {
    const { values = initialValues } = store.getState().form[name] ?? {};
    const empty = fieldNames(name).filter((field) => !values[field]);
    if (empty.length === 1) focusFirst(name, empty);
  }, [store, name, initialValues]);

  const form = useMemo<FormContext>(
    () => ({
      name,
      initialValues,
      async submit() {
        const { values = {}, isSubmitting = false } = store.getState().form[name] ?? {};
        if (isSubmitting) return;
        dispatch(touchFields(name, ...fieldNames(name)));
        const wrong = Object.keys(findErrors(name, values));
        if (wrong.length > 0) {
          focusFirst(name, wrong);
          return;
        }
        dispatch(submitStarted(name));
        let refused: FieldErrors | void = undefined;
        try {
          refused = await latest.current.onSubmit?.(values);
        } finally {
          dispatch(submitEnded(name, refused ?? {}));
        }
        if (refused) focusFirst(name, Object.keys(refused));
      },
    }),
    [dispatch, store, name, initialValues],
  );
  return <Context value={form}>{children}</Context>;
}
