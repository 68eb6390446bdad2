/*
 * Covers inputs with special behaviour: a one-time code, a search, terms to accept and an address.
 * The form tests share a store and a submit button that exposes validity, and most steps check
 * both what the customer sees and what the form holds. The address tests build on the rule that
 * either a number or a complement is required, depending on a switch.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import { changeField } from '@/core/form/actions';
import { Form, useForm } from '@/core/form/Form';
import { FormReducer } from '@/core/form/FormReducer';
import { selectFormValues, selectIsFormValid } from '@/core/form/selectors';
import { requireTerms } from '@/core/form/validators';
import { useAppSelector } from '@/core/state';
import { configureTheme } from '@/theme/configureTheme';

import { ZOVText } from '../text/ZOVText';
import { ZOVAddressForm } from './ZOVAddressForm';
import { ZOVCheckBox } from './ZOVCheckBox';
import { ZOVCheckBoxRadioForm } from './ZOVCheckBoxRadioForm';
import { ZOVConfirmationCodeInput } from './ZOVConfirmationCodeInput';
import { ZOVContainedInput } from './ZOVContainedInput';

configureTheme();

/**
 * Marked as disabled for assistive technology only, so a press still reaches `submit` and can
 * reveal the errors of an incomplete form.
 */
function Send() {
  const { submit, name } = useForm();
  const isValid = useAppSelector((state) => selectIsFormValid(state, name));
  return (
    <button aria-disabled={!isValid} onClick={() => void submit()}>
      Enviar
    </button>
  );
}

/**
 * Also hands out the store, so that a test can fill fields by dispatching actions.
 */
function showForm(children: ReactNode) {
  const store = createStore(combineReducers({ form: FormReducer }));
  render(
    <Provider store={store}>
      <Form name="f">
        {children}
        <Send />
      </Form>
    </Provider>,
  );
  return { store, values: () => selectFormValues(store.getState() as never, 'f') };
}
const field = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name });
const type = (name: string, value: string) => fireEvent.change(field(name), { target: { value } });
const press = (name: string, role = 'button') =>
  act(async () => void fireEvent.click(screen.getByRole(role, { name })));

test('a code can be pasted with its message, and a seventh digit is ignored', () => {
  const onChange = vi.fn();
  function Code() {
    const [token, setToken] = useState('');
    // Called while rendering, so the mock records the token of each render and not just the
    // changes.
    onChange(token);
    return (
      <ZOVConfirmationCodeInput
        accessibilityLabel="Código"
        token={token}
        onChange={setToken}
        isInvalid={token === '204816'}
      />
    );
  }
  render(<Code />);
  expect(field('Código')).toMatchObject({ autocomplete: 'one-time-code', inputMode: 'numeric' });
  // Only the digits are taken from the pasted text, across the space in between: "204 816" becomes
  // "204816". That value is also the one the component above declares invalid.
  type('Código', 'Seu código: 204 816');
  expect(field('Código').value).toBe('204816');
  // Each digit renders separately, above its line.
  expect(screen.getAllByText(/^\d$/).map((digit) => digit.textContent)).toEqual(['2', '0', '4', '8', '1', '6']);
  const error = document.getElementById(field('Código').getAttribute('aria-describedby')!);
  expect(error?.textContent).toBe('Token Inválido. Tente novamente.');

  // Forgets the renders so far. With seven digits the token must stay as it is, so no further
  // render may be recorded.
  onChange.mockClear();
  type('Código', '2048167');
  expect(field('Código').value).toBe('204816');
  expect(onChange).not.toHaveBeenCalled();
});

test('Enter leaves the focus in a search', async () => {
  const search = vi.fn();
  render(<ZOVContainedInput placeholder="Buscar" onSubmitEditing={search} />);
  field('Buscar').focus();
  fireEvent.keyDown(field('Buscar'), { key: 'Enter' });
  expect(search).toHaveBeenCalledTimes(1);
  // The focus would leave the field asynchronously.
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(document.activeElement).toBe(field('Buscar'));
});

// Pressing the button without accepting reveals the error, even though the button is marked as
// disabled.
test("terms that aren't accepted turn red on submit, until they are accepted", async () => {
  const { values } = showForm(
    <ZOVCheckBoxRadioForm
      name="terms"
      required={requireTerms}
      InputComponent={(props) => (
        <ZOVCheckBox {...props} accessibilityLabel="Li os termos">
          <ZOVText textKey="Li e aceito" />
        </ZOVCheckBox>
      )}
    />,
  );
  // The colour is compared with the one seen at the start, so the test doesn't depend on the
  // theme's values.
  const border = () => getComputedStyle(screen.getByRole('checkbox', { name: 'Li os termos' })).borderTopColor;
  const calm = border();
  await press('Enviar');
  expect(border()).not.toBe(calm);
  await press('Li os termos', 'checkbox');
  screen.getByRole('checkbox', { checked: true });
  expect([border(), values().terms]).toEqual([calm, true]);
  // The text inside the box toggles it as well, which here takes the acceptance back.
  act(() => screen.getByText('Li e aceito').click());
  expect(values().terms).toBe(false);
});

describe('an address', () => {
  const showAddress = () => {
    const handleZipCode = vi.fn();
    return { handleZipCode, ...showForm(<ZOVAddressForm formName="f" handleZipCode={handleZipCode} />) };
  };
  /** Returns the error shown below a field after blur. */
  const errorOf = (name: string) => {
    // Without an error the input has no `aria-describedby`. The lookup of an empty id then finds
    // nothing, and the result is undefined.
    fireEvent.blur(field(name));
    return document.getElementById(field(name).getAttribute('aria-describedby') ?? '')?.textContent;
  };

  test('starts with a postal code, which is looked up when complete, also after autofill', () => {
    const { handleZipCode, values } = showAddress();
    expect(errorOf('CEP')).toBe('Campo obrigatório');
    type('CEP', '0131');
    expect(errorOf('CEP')).toBe('Cep inválido');
    type('CEP', '01310100');
    expect([field('CEP').value, errorOf('CEP'), values().zipCode]).toEqual(['01310-100', undefined, '01310-100']);
    // The handler gets partial codes too, and the complete one with its mask. The blurs in between
    // cause no calls.
    expect(handleZipCode.mock.calls).toEqual([['0131'], ['01310-100']]);
  });

  // A leading zero counts as no number, so "012" gives the same error as an empty field.
  test.each([
    ['', 'Campo obrigatório'],
    ['0', 'Campo obrigatório'],
    ['012', 'Campo obrigatório'],
    ['99999', undefined],
  ])('has a number from 1 on: "%s"', (number, error) => {
    showAddress();
    // The field starts empty, and setting it to empty again would fire no change. Typing "1" first
    // turns the clearing into a real one.
    type('Número', number || '1');
    type('Número', number);
    expect(errorOf('Número')).toBe(error);
  });

  // Starts from a complete address, so each later change of validity has one cause: the switch or
  // the complement.
  test('without a number asks for a complement instead', async () => {
    const { store, values } = showAddress();
    for (const [name, value] of Object.entries({
      zipCode: '01310-100',
      street: 'Avenida Paulista',
      number: '1578',
      neighborhood: 'Bela Vista',
      city: 'São Paulo',
    })) {
      // Each dispatch needs `act`, so that the fields have rendered the new value before the next
      // step.
      act(() => void store.dispatch(changeField('f', name, value)));
    }
    // The state is chosen through its search because the form stores the whole item with its key,
    // not a text.
    fireEvent.click(screen.getByTestId('state'));
    type('Pesquise o seu estado', 'são');
    await press('São Paulo');
    expect(values().state).toMatchObject({ key: 'SP', value: 'São Paulo' });
    const isReady = () => screen.getByText('Enviar').getAttribute('aria-disabled') === 'false';
    expect(isReady()).toBe(true);

    // The switch empties and locks the number. The form becomes invalid because the complement,
    // still empty, is now required.
    await press('Sem Número', 'switch');
    expect([field('Número Desabilitado').value, field('Número Desabilitado').readOnly, isReady()]).toEqual([
      '',
      true,
      false,
    ]);
    expect(errorOf('Complemento')).toBe('Campo obrigatório');
    type('Complemento', 'Casa 2');
    expect(isReady()).toBe(true);

    // The old number doesn't come back, so the form is invalid until one is entered, while the
    // complement keeps its text.
    await press('Sem Número', 'switch');
    expect([field('Número').readOnly, field('Complemento').value, isReady()]).toEqual([false, 'Casa 2', false]);
  });
});
