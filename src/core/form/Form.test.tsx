/*
 * Tests the form, its fields and its reducer together, with a real store and rendered inputs. The
 * helper mounts two fields and a send button, and returns functions that type and submit as a user
 * would. The tests follow a value from the input through normalising, validation and submit, and
 * then check what remains after unmounting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import { type FormValues, initializeForm } from './actions';
import { Form, useForm } from './Form';
import { FormReducer } from './FormReducer';
import { type FieldOptions, useField } from './useField';

/**
 * Names of the fields in the order in which they rendered. The tests share this array, so one that
 * looks at renders must empty it first.
 */
const draws: string[] = [];

function Field({ name, ...options }: FieldOptions & { readonly name: string }) {
  const { value, shownError, onChange, onBlur } = useField(name, options);
  draws.push(name);
  return (
    <>
      <TextInput accessibilityLabel={name} value={value ?? ''} onChangeText={onChange} onBlur={onBlur} />
      {shownError}
    </>
  );
}
function Send() {
  const { submit } = useForm();
  return <button onClick={() => void submit()}>Enviar</button>;
}

const digits = (text: string) => text.replace(/\D/g, '');
const required = (value?: string) => (value ? undefined : 'Falta');
/**
 * Text needs at least three characters: `12` gives the error and `123` passes.
 */
const long = (value?: string) => (value && value.length > 2 ? undefined : 'Curto');

function showForm(onSubmit: (values: FormValues) => Promise<Record<string, string> | void>, isKept = false) {
  const store = createStore(combineReducers({ form: FormReducer }));
  const view = render(
    <Provider store={store}>
      <Form name="f" initialValues={{ a: '' }} isKept={isKept} onSubmit={onSubmit}>
        <Field name="a" normalize={digits} validate={[required, long]} />
        <Field name="b" />
        <Send />
      </Form>
    </Provider>,
  );
  // The async `act` lets the state updates and promises that follow the event settle before the
  // test goes on.
  const type = (name: string, value: string) =>
    act(async () => void fireEvent.change(screen.getByLabelText(name), { target: { value } }));
  const send = () => act(async () => void fireEvent.click(screen.getByText('Enviar')));
  return { store, type, send, ...view };
}

test("shows a field's error on blur and prevents the submit", async () => {
  const onSubmit = vi.fn(() => Promise.resolve());
  const { type, send, store } = showForm(onSubmit);
  // Drops the renders from mounting, so that those caused by typing are left.
  draws.length = 0;
  await type('a', '1x2');
  // Typing in `a` must not render `b`. The sets ignore how often `a` itself rendered.
  expect(new Set(draws)).toEqual(new Set(['a']));
  // `1x2` is stored as `12`, which is already too short, but the error stays hidden until the
  // field is touched.
  expect(screen.queryByText('Curto')).toBeNull();
  fireEvent.blur(screen.getByLabelText('a'));
  screen.getByText('Curto');
  await send();
  expect(onSubmit).not.toHaveBeenCalled();
  await type('a', '1x23');
  await send();
  // `b` was never typed in, so the submitted values have no entry for it.
  expect(onSubmit).toHaveBeenCalledWith({ a: '123' });
  await act(async () => void store.dispatch(initializeForm('f', { a: '9' })));
  expect(screen.getByLabelText('a')).toHaveProperty('value', '9');
});

test("runs one submit at a time, and shows the server's errors until their field changes", async () => {
  // Keeps the promise's `resolve`, so that the submit stays pending until the test answers it.
  let answer: (errors: Record<string, string>) => void = () => {};
  const onSubmit = vi.fn(() => new Promise<Record<string, string>>((resolve) => (answer = resolve)));
  const { type, send } = showForm(onSubmit);
  await type('a', '1234');
  await send();
  // The first submit is still pending, so this click must be ignored.
  await send();
  expect(onSubmit).toHaveBeenCalledOnce();
  await act(async () => answer({ a: 'Já existe' }));
  screen.getByText('Já existe');
  await type('a', '12345');
  expect(screen.queryByText('Já existe')).toBeNull();
  await send();
  expect(onSubmit).toHaveBeenCalledTimes(2);
});

test.each([false, true])('keeps the values after unmounting if isKept is %s', async (isKept) => {
  const { store, type, unmount } = showForm(() => Promise.resolve(), isKept);
  await type('b', 'Senha@123');
  unmount();
  // Searches the whole serialised state, so a copy of the value left anywhere in the store would
  // be noticed.
  expect(JSON.stringify(store.getState()).includes('Senha@123')).toBe(isKept);
});
