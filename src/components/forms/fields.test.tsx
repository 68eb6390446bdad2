/*
 * Exercises the form fields through the rendered page, finding them by role and spoken name as
 * assistive technology would. Fields of a form are mounted with a real store and reducer, so
 * normalising, validation and focus order run together and the stored values can be compared with
 * what is shown. Controls outside a form get mock callbacks instead. Queries starting with `getBy`
 * throw when nothing matches, so a bare call to one is an assertion too.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import { Form, useForm } from '@/core/form/Form';
import { FormReducer } from '@/core/form/FormReducer';
import { selectFormValues, selectIsFormValid } from '@/core/form/selectors';
import { requireField, validCpf, validEmail } from '@/core/form/validators';
import { useAppSelector } from '@/core/state';
import { configureTheme } from '@/theme/configureTheme';
import { cpfMask } from '@/utils/masks';

import { ZOVFloatedFormInput } from './ZOVFloatedFormInput';
import { ZOVFormInput } from './ZOVFormInput';
import { ZOVPicker } from './ZOVPicker';
import { ZOVRadioButtonFormGroup } from './ZOVRadioButtonFormGroup';
import { ZOVRadioButtonGroup } from './ZOVRadioButtonGroup';
import { ZOVSearchInput } from './ZOVSearchInput';
import { ZOVSelect } from './ZOVSelect';
import { ZOVSwitch } from './ZOVSwitch';
import { ZOVTextFormInput } from './ZOVTextFormInput';
import { ZOVTextInput } from './ZOVTextInput';

configureTheme();

/**
 * Returns a function rather than the values, because the store must be read again after each
 * event. The cast is needed since this store holds only the form's part of the app's state.
 */
function showForm(children: ReactNode, initialValues = {}) {
  const store = createStore(combineReducers({ form: FormReducer }));
  render(
    <Provider store={store}>
      <Form name="f" initialValues={initialValues}>
        {children}
      </Form>
    </Provider>,
  );
  return () => selectFormValues(store.getState() as never, 'f');
}
const field = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name });
/**
 * Replaces the whole content in one change event, as a paste would, so one call means one change.
 */
const type = (name: string, value: string) => fireEvent.change(field(name), { target: { value } });
/**
 * The asynchronous `act` also waits for updates that follow in promises, such as those of a
 * submit.
 */
const press = (name: string, role = 'button') =>
  act(async () => void fireEvent.click(screen.getByRole(role, { name })));

// No kind is given, so the autofill and keyboard settings expected here follow from the field's
// name, "cpf".
test('a field normalises its value, shows errors after blur, and marks valid values', async () => {
  const onChange = vi.fn();
  const values = showForm(
    <ZOVFloatedFormInput name="cpf" label="CPF" normalize={cpfMask} validate={validCpf} onChange={onChange} />,
  );
  expect(field('CPF')).toMatchObject({ autocomplete: 'username', inputMode: 'numeric' });
  // Ten digits are one short of a CPF. The mask formats them already, but the error must wait for
  // the blur.
  type('CPF', '5299822472');
  expect(field('CPF').value).toBe('529.982.247-2');
  expect(screen.queryByText('CPF inválido')).toBeNull();

  fireEvent.blur(field('CPF'));
  expect(field('CPF').getAttribute('aria-invalid')).toBe('true');
  // Looking the error up by the input's own reference proves that the two are linked, not merely
  // that the text is somewhere on the page.
  const error = document.getElementById(field('CPF').getAttribute('aria-describedby')!)!;
  expect([error.textContent, error.getAttribute('aria-live')]).toEqual(['CPF inválido', 'polite']);
  expect(screen.queryByLabelText('Campo válido')).toBeNull();

  // With the eleventh digit the error goes away without another blur, and the form stores the
  // masked text rather than the digits.
  type('CPF', '52998224725');
  expect(field('CPF').getAttribute('aria-invalid')).toBeNull();
  screen.getByLabelText('Campo válido');
  expect(values()).toEqual({ cpf: '529.982.247-25' });
  // One call for each of the two changes; the blur adds none.
  expect(onChange).toHaveBeenCalledTimes(2);
});

// The second field mounts later than the ones after it, so this fails if the order of mounting
// decides where the focus goes.
test('the return key moves through the fields in order, and the first invalid one stops the submit', async () => {
  // Present only while the address is valid. At first the value is undefined, whose text
  // "undefined" is no address, so the field is missing.
  function EmailAgain() {
    const email = useAppSelector((state) => state.form.f?.values.email);
    return !validEmail(String(email)) && <ZOVTextFormInput name="again" label="Confirme" validate={requireField} />;
  }
  // Shows the form's validity as the button's text, which lets the test read it without looking
  // into the store.
  function Send() {
    const { name, submit } = useForm();
    const isValid = useAppSelector((state) => selectIsFormValid(state, name));
    return <button onClick={() => void submit()}>{isValid ? 'Enviar' : 'Falta algo'}</button>;
  }
  showForm(
    <>
      <ZOVTextFormInput name="email" label="E-mail" />
      <EmailAgain />
      <ZOVTextFormInput name="locked" label="Cliente desde" editable={false} />
      <ZOVTextFormInput name="street" label="Rua" />
      <Send />
    </>,
  );
  screen.getByText('Enviar');
  const enter = (name: string) => act(async () => void fireEvent.keyDown(field(name), { key: 'Enter' }));
  act(() => field('E-mail').focus());
  // The locked field is passed over because a field that can't be edited offers the form no way to
  // focus it. The street is then the last one, hence "done".
  await enter('E-mail');
  expect(document.activeElement).toBe(field('Rua'));
  expect(field('Rua').getAttribute('enterkeyhint')).toBe('done');

  // The valid address brings in the confirmation between fields that already exist, and it must be
  // next in line at once.
  type('E-mail', 'ana@example.com');
  act(() => field('E-mail').focus());
  await enter('E-mail');
  expect(document.activeElement).toBe(field('Confirme'));
  expect(field('Confirme').getAttribute('enterkeyhint')).toBe('next');

  // The focus starts on a valid field, so its arrival at the confirmation can only come from the
  // failed submit.
  act(() => field('Rua').focus());
  await press('Falta algo');
  expect(document.activeElement).toBe(field('Confirme'));
  screen.getByText('Campo obrigatório');
  // An invalid address removes the confirmation, and the form becomes valid again: the error of an
  // unmounted field no longer counts.
  type('E-mail', 'ana');
  screen.getByText('Enviar');
});

test('on Android, where the label replaces the content, a CPF is spelt out and a password stays unsaid', () => {
  // The platform is shared by all tests of the file, so it is put back even if an expectation
  // fails.
  const system = Platform.OS;
  Platform.OS = 'android' as typeof system;
  onTestFinished(() => {
    Platform.OS = system;
  });
  // The first two secrets are recognised by their field names. "pin" matches no such name and is
  // kept unsaid only because `secureTextEntry` is set, although to false.
  const secret = 'Senha@123';
  showForm(
    <>
      <ZOVTextFormInput name="cpf" label="CPF" />
      <ZOVTextFormInput name="password" label="Senha" />
      <ZOVTextFormInput name="newPassword" label="Nova" />
      <ZOVTextFormInput name="pin" label="Código" secureTextEntry={false} />
    </>,
    { cpf: '529.982.247-25', password: secret, newPassword: secret, pin: secret },
  );
  const spoken = screen.getAllByRole('textbox').map((input) => input.getAttribute('aria-label'));
  expect(spoken).toEqual(['CPF . 529ponto982ponto247traço25', 'Senha', 'Nova', 'Código']);
});

// The disabled text box is reached through a button that carries the label as its name.
test('a read-only field explains why', async () => {
  render(<ZOVTextInput label="Nascimento" value="14/03/1988" pointerEvents="none" alertMessage="Fale com a gente." />);
  await press('Nascimento');
  screen.getByText('Fale com a gente.');
  await press('OK');
  expect(screen.queryByText('Fale com a gente.')).toBeNull();
});

// The first Enter comes before any typing and must still report an empty string rather than be
// dropped.
test('a search submits the entered text, even if it is empty', () => {
  const onSubmit = vi.fn();
  render(<ZOVSearchInput accessibilityLabel="Buscar" onSubmit={onSubmit} />);
  fireEvent.keyDown(field('Buscar'), { key: 'Enter' });
  type('Buscar', 'café');
  fireEvent.keyDown(field('Buscar'), { key: 'Enter' });
  expect(onSubmit.mock.calls).toEqual([[''], ['café']]);
});

// Pressing the chosen option again clears it. The form then holds an empty string, not undefined.
test('one choice of a form can be taken back', async () => {
  const options = [
    { label: 'Feminino', value: 'F' },
    { label: 'Masculino', value: 'M' },
  ];
  const values = showForm(<ZOVFormInput name="gender" component={ZOVRadioButtonFormGroup} options={options} />);
  const checked = () => screen.queryAllByRole('radio', { checked: true }).map((one) => one.getAttribute('aria-label'));
  await press('Feminino', 'radio');
  await press('Masculino', 'radio');
  expect([values().gender, checked()]).toEqual(['M', ['Masculino']]);
  await press('Masculino', 'radio');
  expect([values().gender, checked()]).toEqual(['', []]);
});

// The index is fixed and the callback changes nothing, so the first option must stay checked
// whatever is pressed.
test('the selected seller is controlled, and the content below an option stays reachable', async () => {
  const [onOptionPressed, onBuy] = [vi.fn(), vi.fn()];
  const options = ['Ruvena', 'Casa'].map((title) => ({
    title,
    secondTitle: 'R$ 10',
    children: <button onClick={onBuy}>{`Comprar de ${title}`}</button>,
  }));
  render(
    <ZOVRadioButtonGroup
      options={options}
      checkedIndex={0}
      onOptionPressed={onOptionPressed}
      showOnlyChildrenActive
      hideSecondTitleOnActive
    />,
  );
  // Both options cost the same, but the active one hides its price, which leaves a single match.
  expect(screen.getAllByText('R$ 10')).toHaveLength(1);
  expect(screen.queryByText('Comprar de Casa')).toBeNull();
  await press('Comprar de Ruvena');
  expect(onBuy).toHaveBeenCalledOnce();
  // Pressing the option that is already checked reports nothing.
  await press('Ruvena', 'radio');
  expect(onOptionPressed).not.toHaveBeenCalled();
  // The name includes the price because this option isn't active and still shows it.
  await press('Casa R$ 10', 'radio');
  expect(onOptionPressed).toHaveBeenCalledWith(1);
  screen.getByRole('radio', { name: 'Ruvena', checked: true });
});

// Cancelling reports to `onCancel` alone, and a choice hands back the same item object that was
// passed in.
test('a picker is a plain list, and closes before it tells what was chosen', async () => {
  const [onItemChange, onCancel] = [vi.fn(), vi.fn()];
  const items = ['Casa', 'Trabalho'].map((value) => ({ key: value, value }));
  const props = { label: 'Tipo', accessibilityLabel: 'Tipo', items, selectedItem: items[0], onItemChange, onCancel };
  render(<ZOVPicker {...props} testID="picker" />);
  const open = () => act(async () => void fireEvent.click(screen.getByTestId('picker')));
  await open();
  expect(screen.queryByRole('textbox')).toBeNull();
  await press('CANCELAR');
  expect([onCancel.mock.calls.length, onItemChange.mock.calls.length]).toEqual([1, 0]);
  await open();
  await press('Trabalho');
  expect(onItemChange).toHaveBeenCalledWith(items[1]);
  expect(screen.queryByRole('dialog')).toBeNull();
});

// The switch replaces the items after the first render, so a select that kept its initial list
// would offer only "Bahia".
test('a select shows its current items, and keeps the search for the next opening', async () => {
  const onItemChange = vi.fn();
  const items = (...names: string[]) => names.map((value) => ({ key: value, value }));
  function States() {
    const [states, setStates] = useState(items('Bahia'));
    return (
      <>
        <ZOVSelect label="Estado" accessibilityLabel="UF" items={states} onItemChange={onItemChange} testID="select" />
        <ZOVSwitch checked={states.length > 1} onPress={() => setStates(items('Bahia', 'São Paulo', 'Pará'))} />
      </>
    );
  }
  render(<States />);
  await press('Não', 'switch');
  screen.getByRole('switch', { name: 'Sim', checked: true });
  const open = () => act(async () => void fireEvent.click(screen.getByTestId('select')));
  // Reads the names within the dialog in their order on screen, including the button that cancels.
  const offered = () =>
    within(screen.getByRole('dialog', { name: 'Estado' }))
      .getAllByRole('button')
      .map((item) => item.getAttribute('aria-label'));

  await open();
  expect(offered()).toEqual(['Bahia', 'São Paulo', 'Pará', 'CANCELAR']);
  // "PA" is found in "São Paulo" and "Pará" regardless of case. The cancel button isn't subject to
  // the filter.
  type('Digite o Estado aqui', 'PA');
  expect(offered()).toEqual(['São Paulo', 'Pará', 'CANCELAR']);
  await press('Pará');
  expect(onItemChange).toHaveBeenCalledWith({ key: 'Pará', value: 'Pará' });
  expect(screen.queryByRole('dialog')).toBeNull();

  // The earlier search still applies, so "Bahia" stays hidden although the dialog was closed in
  // between.
  await open();
  expect(offered()).toEqual(['São Paulo', 'Pará', 'CANCELAR']);
  type('Digite o Estado aqui', 'x');
  screen.getByText('Nenhum resultado encontrado');
});
