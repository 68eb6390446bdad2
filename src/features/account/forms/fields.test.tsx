/*
 * Tests the password and opt-in components together with two sign-in components, rendered in a
 * browser-like document. Most tests use a real store with the real reducers, so a click runs
 * through the form's actions and back into the rendered output. Elements are found by their
 * Portuguese labels and roles, which means that a changed translation or accessibility label can
 * fail a test as well as changed behaviour.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import { changeField, type FormValues } from '@/core/form/actions';
import { Form } from '@/core/form/Form';
import { FormReducer } from '@/core/form/FormReducer';
import { selectFormValues } from '@/core/form/selectors';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { ProductDetailReducer } from '@/features/catalogue/productDetail/ProductDetailReducer';
import { configureTheme } from '@/theme/configureTheme';

import { ForgotPasswordIdentificationReviewReducer } from '../passwords/identificationReview/ForgotPasswordIdentificationReviewReducer';
import { type ActiveLinks, fetchActiveLinksSuccess } from '../signIn/actions';
import { LoginReducer } from '../signIn/LoginReducer';
import { UnauthenticatedSection } from '../signIn/UnauthenticatedSection';
import { WelcomeAlerts } from '../signIn/WelcomeAlerts';
import { ZOVNotificationOptin } from './ZOVNotificationOptin';
import { ZOVPassword } from './ZOVPassword';
import { ZOVPasswordRules } from './ZOVPasswordRules';

// Runs when the module loads, before any test renders a component with theme colours.
configureTheme();

/**
 * Returns the store along with the render result, so that a test can dispatch actions and inspect
 * the state.
 */
function showWithStore(content: ReactNode, state: Partial<RootState> = {}) {
  const forgotPasswordIdentificationReview = ForgotPasswordIdentificationReviewReducer;
  // Only these four slices exist in the tests. A component that selects from another one needs its
  // reducer added here.
  const reducer = combineReducers({
    form: FormReducer,
    login: LoginReducer,
    productDetail: ProductDetailReducer,
    forgotPasswordIdentificationReview,
  });
  // Slices missing from `state` start with their reducer's initial value. The cast allows such a
  // partial state.
  const store = createStore(reducer, state as never);
  const view = render(<Provider store={store}>{content}</Provider>);
  return { store, ...view };
}
const press = (role: string, name: string) => fireEvent.click(screen.getByRole(role, { name }));

// Each row lists the expected result in the order size, upper and lower case, letters and numbers,
// special character.
test.each([
  ['abcdefg1', [true, false, true, false]],
  ['Abcdef1!', [true, true, true, true]],
  ['A!', [false, false, false, true]],
])('the rules say what "%s" lacks', (password, met) => {
  render(<ZOVPasswordRules password={password} />);
  const colors = ['Mínimo 8 caracteres', 'Letras maiúsculas e minúsculas', 'Letras e números', /caracter especial/].map(
    (rule) => getComputedStyle(screen.getByText(rule)).color,
  );
  // Takes one sample colour for met and one for missed rules, so the test doesn't depend on the
  // theme's values. For "Abcdef1!" nothing is missed: `indexOf` gives -1 and `bad` is undefined,
  // which leaves the last check to prove that all four colours are equal.
  const [good, bad] = [colors[met.indexOf(true)], colors[met.indexOf(false)]];
  expect(good).not.toBe(bad);
  expect(colors).toEqual(met.map((isMet) => (isMet ? good : bad)));
});

test('a password can be shown and hidden', () => {
  showWithStore(
    <Form name="f">
      <ZOVPassword name="password" label="signin:form-password" />
    </Form>,
  );
  // Queries again on each call, so that every check sees the element currently in the document.
  const field = () => screen.getByLabelText<HTMLInputElement>('Senha');
  fireEvent.change(field(), { target: { value: 'Senha@123' } });
  expect(field().type).toBe('password');
  press('button', 'Habilitar visualização de senha');
  // The value is checked with the type, because switching the visibility must not lose what was
  // typed.
  expect([field().type, field().value]).toEqual(['text', 'Senha@123']);
  press('button', 'Desabilitar visualização de senha');
  expect([field().type, field().value]).toEqual(['password', 'Senha@123']);
});

/**
 * Stands in for a screen: reads the values from the form and writes changes back to it, which
 * closes the loop that the component leaves to its caller.
 */
function Optin() {
  const dispatch = useAppDispatch();
  const values = useAppSelector((state) => selectFormValues(state, 'f')) as Record<string, boolean>;
  const { fidelityNewsLetter, fidelityNewsLetterSMS, indPush } = values;
  return (
    <ZOVNotificationOptin
      {...{ fidelityNewsLetter, fidelityNewsLetterSMS, indPush }}
      change={(field, value) => dispatch(changeField('f', field, value))}
    />
  );
}

test('one box selects all channels, or none', () => {
  const initialValues: FormValues = { fidelityNewsLetter: true, indPush: true };
  showWithStore(
    <Form name="f" initialValues={initialValues}>
      <Optin />
    </Form>,
  );
  // Boxes come in document order: all, e-mail, SMS, push.
  const checked = () => screen.getAllByRole('checkbox').map((box) => box.getAttribute('aria-checked') === 'true');
  // SMS has no initial value, so its box and the one for all are off.
  expect(checked()).toEqual([false, true, false, true]);
  // Turning on the last missing channel also turns on the box for all, which is derived from the
  // three values.
  press('checkbox', 'SMS');
  expect(checked()).toEqual([true, true, true, true]);
  press('checkbox', 'Marcar todos');
  expect(checked()).toEqual([false, false, false, false]);
  press('checkbox', 'Marcar todos');
  expect(checked()).toEqual([true, true, true, true]);
});

test('the links without an account follow the remote configuration', () => {
  const propsByBrand = {
    secondFastIconName: 'blog',
    secondFastIconOnPress() {},
    secondFastIconSize: 28,
    storeFastIconSize: 28,
  } as const;
  const { store } = showWithStore(<UnauthenticatedSection propsByBrand={propsByBrand} routeName="home" />);
  // Keeps only the first line of each label.
  const links = () => screen.queryAllByRole('link').map((link) => link.getAttribute('aria-label')?.split('\n')[0]);
  expect(links()).toEqual([]);
  // Covers three cases: active links, one that is switched off, and an active name that the app
  // doesn't know. Only the known active ones may appear.
  const active = { chat: true, buyOnline: false, unheardOf: true, findStore: true };
  act(() => void store.dispatch(fetchActiveLinksSuccess(active as ActiveLinks)));
  expect(links()).toEqual(['Chat do', 'Lojas do']);
});

test('a finished review is announced once, and only by a new welcome screen', () => {
  // An undefined state and an unknown action make the reducer return its initial state.
  const before = ForgotPasswordIdentificationReviewReducer(undefined, { type: '' } as never);
  // False means that the photos were sent but the customer hasn't confirmed the message yet.
  const sent = { forgotPasswordIdentificationReview: { ...before, isFlowComplete: false } };
  const { store, unmount } = showWithStore(<WelcomeAlerts />, sent);
  // Throws when the text is missing, so it is a check in itself.
  screen.getByText('Solicitação concluída');
  press('button', 'ENTENDI');
  expect(screen.queryByText('Solicitação concluída')).toBeNull();
  expect(store.getState().forgotPasswordIdentificationReview.isFlowComplete).toBe(true);
  // Removes the first screen, so that the next one mounts afresh with the state the first left
  // behind.
  unmount();
  showWithStore(<WelcomeAlerts />, store.getState() as never);
  expect(screen.queryByText('Solicitação concluída')).toBeNull();
});
