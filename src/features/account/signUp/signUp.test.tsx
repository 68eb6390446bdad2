/*
 * Tests the account feature's sign-up from dispatched actions to the state, toasts, screens and
 * customers that result. The app runs against a sandboxed back-end, whose answers can be replaced,
 * delayed or dropped for each path. Forms aren't rendered: the helpers submit through submitTo, as
 * the screens do, and get back the field errors or undefined. Most cases start either from an
 * unknown CPF that registers or from an existing customer who is signed in first. Waiting is done
 * on visible results, because the sagas go on after a dispatch returns.
 */
import type { FieldErrors } from '@/core/form/actions';
import { submitTo } from '@/core/form/submitTo';
import { getAuthorizationToken } from '@/core/http/token';
import { deepLinkSignUp } from '@/core/links/actions';
import { LOGIN_STACK, pushToAbout } from '@/core/navigation/loginStack';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';
import { account } from '@/features/account';
import { keyValue } from '@/platform/storage/keyValue';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { trackedEvents } from '../../../../test/trackedEvents';
import { fetchLoggedUser } from '../customer/actions';
import { initializingValidationFailed } from '../customer/confirmationCode/actions';
import { googleSignin } from '../signIn/actions';
import {
  acceptPrivacyPolicy,
  ACTION_BASIC_INFO_VALIDATION,
  ACTION_SAVE_USER_SERASA,
  fetchAddress,
  getNewCellphoneValidateToken,
  saveUserAttempt,
  validateCellphoneToken,
} from './actions';

const { SCREEN } = LOGIN_STACK;
/**
 * Has no account in the sandbox at the start of a test, so it can be registered. It's masked as in
 * the form, and customer() finds the new account by it.
 */
const newCpf = '123.456.789-09';
const password = 'Segura#2024';

const sandbox = useSandbox();
const app = testApp(sandbox, [account]);
const slice = () => app.state().signUp;
const customer = (cpf: string) => sandbox.world.accounts.byCpf(cpf);

/**
 * Resolves to undefined when there are no field errors. That covers both a success and a failure
 * that was shown as a toast, so tests of failures check the toasts too.
 */
const identify = (cpf: string, firstName: string, birthDate: string) =>
  submitTo(app.dispatch, ACTION_BASIC_INFO_VALIDATION, { cpf, firstName, birthDate });
/**
 * Sends a complete, valid registration, and others replaces single values. The day of the birth
 * date has one digit on purpose of the format: 9/05/1990 must be stored as 9 May.
 */
const register = (others: object = {}) =>
  submitTo(app.dispatch, ACTION_SAVE_USER_SERASA, {
    cpfcnpj: newCpf,
    firstName: 'Rita',
    lastName: 'Prado',
    birthDate: '9/05/1990',
    cellPhone: '(11) 98123-4567',
    gender: '',
    email: 'rita@example.com',
    password,
    confirmationPassword: password,
    address: {},
    mgmCode: '',
    ...others,
  });

/**
 * Waits until the customer's data is in the state, not just the token, because the edit and terms
 * flows start from a loaded customer.
 */
async function signedIn(cpf: string) {
  await app.signIn(cpf);
  app.dispatch(fetchLoggedUser());
  await vi.waitFor(() => expect(app.state().user.user).not.toBeNull());
}

// The expected errors are keyed by form field. One refusal can mark several fields: a mismatch
// with the CPF's owner is shown under both the first name and the birth date.
test.each<[string, Parameters<typeof identify>, FieldErrors]>([
  ['blocked', ['935.411.347-80', 'Davi', '01/01/1990'], { cpf: 'CPF Inválido' }],
  ['has an account', ['529.982.247-25', 'Ana', '12/04/1988'], { cpf: 'CPF já está sendo utilizado' }],
  [
    'is not who the CPF says',
    ['390.533.447-05', 'Clara', '05/07/1991'],
    { firstName: 'Nome não confere com o CPF', birthDate: 'Data de nascimento não confere com o CPF' },
  ],
])('a new customer who %s sees the reason', async (_, person, errors) => {
  expect(await identify(...person)).toEqual(errors);
  await app.idle();
});

test.each(['client/:cpf/app/validate', 'v2/customer/validate/info/personal'])(
  'nobody waits for ever when %s fails',
  async (path) => {
    // The response never arrives, once for the CPF check and once for the check of the personal
    // data. Either way the submit must settle, here without field errors but with a toast.
    sandbox.fail(`/api/ecommerce/:brand/${path}`, { drop: true });
    expect(await identify(newCpf, 'Rita', '09/05/1990')).toBeUndefined();
    expect(app.toasts).toEqual(['error:unexpected']);
    await app.idle();
  },
);

test("a new customer is registered and signed in; the password isn't stored", async () => {
  await identify(newCpf, 'Rita', '09/05/1990');
  await app.shown(SCREEN.SIGN_UP_SECOND_STEP);
  // The first attempt is refused for two reasons at once. The invitation error must arrive as
  // memberGetMember, the name that the form uses, and not under the back-end's name.
  expect(await register({ email: 'ana.moreira@example.com', mgmCode: 'NINGUEM123' })).toEqual({
    email: 'E-mail inserido já está vinculado a outro CPF',
    memberGetMember: 'Código de convite inválido',
  });
  await app.idle();

  // The same CPF can be submitted again after a refusal. The spaces around the last name must be
  // gone from the stored customer.
  await register({ mgmCode: 'AMIGO01001', lastName: ' Prado ' });
  await app.shown(ROOT_STACKS.LOADING);
  // Months count from 0 in Date, so 4 is May. The expected value is local midnight written in UTC
  // without milliseconds. The phone number is split into the area code 11 and the remaining nine
  // digits.
  expect(customer(newCpf)).toMatchObject({
    firstName: 'Rita',
    lastName: 'Prado',
    birthDate: new Date(1990, 4, 9).toISOString().replace('.000', ''),
    phones: [{ prefix: '11', phoneNumber: '981234567', type: 'cell' }],
    account: { password, addresses: [] },
  });
  const events = await trackedEvents(sandbox, 'firebase');
  expect(events.map(({ event }) => event)).toContain('register');
  await app.flush();
  // Gathers the places where a secret could be left behind: the state, the tracked events and the
  // stored root. The flush before it makes sure that pending writes have been done.
  const kept = JSON.stringify([app.state(), sandbox.events(), await keyValue.getItem('root')]);
  // The e-mail address is checked against the events alone. The password must be missing from the
  // state and the storage as well.
  for (const secret of [password, 'rita@example.com']) {
    expect(JSON.stringify(sandbox.events())).not.toContain(secret);
  }
  expect(kept).not.toContain(password);
});

test.each([
  ['a web page', '<!DOCTYPE html><html><body>Entre na rede</body></html>'],
  ['empty', ''],
  ['misshapen', { content: {} }],
])("a response that is %s doesn't count as a registration", async (_, body) => {
  // The status says success, so the body alone has to reveal that nothing was registered.
  const wrong = { status: 200, body };
  sandbox.fail('POST /api/ecommerce/:brand/v3/customer/save', wrong);
  // The empty object comes from the saga's reject without any field error, unlike the undefined of
  // a resolved submit.
  expect(await register()).toEqual({});
  // Taking the toasts out with splice empties the list, so the later check sees just the toast of
  // the second request.
  expect([app.toasts.splice(0), await getAuthorizationToken()]).toEqual([['error:unexpected'], undefined]);

  sandbox.fail('/api/ecommerce/:brand/client/:cpf/app/validate', wrong);
  expect(await identify(newCpf, 'Rita', '09/05/1990')).toBeUndefined();
  expect(app.toasts).toEqual(['error:unexpected']);
});

test("a registration whose response got lost isn't sent twice", async () => {
  // The save reaches the sandbox and creates the account, but its answer is dropped once. The saga
  // then finds the CPF registered and signs in, so the submit resolves and the count of save
  // requests stays at one.
  sandbox.fail('POST /api/ecommerce/:brand/v3/customer/save', { drop: true, times: 1 });
  expect(await register()).toBeUndefined();
  expect(await getAuthorizationToken()).toBeTruthy();
  expect(sandbox.requests('v3/customer/save')).toHaveLength(1);
  await app.idle();
});

test('a social account is linked during the registration', async () => {
  app.consentAs('marcos');
  app.dispatch(googleSignin(SCREEN.HOME));
  await app.shown(SCREEN.INITIAL_AUTH_FORM);
  await identify(newCpf, 'Marcos', '09/05/1990');
  // Passes the token from the state by hand, as the second step's screen does when it builds the
  // registration.
  await register({ firebaseToken: slice().form.firebaseToken });
  await app.shown(ROOT_STACKS.LOADING);
  expect(customer(newCpf)?.firebaseProvider).toBe('google.com');
  const events = await trackedEvents(sandbox, 'firebase');
  expect(events.map(({ event }) => event)).toContain('social_register_complete');
  // The form is cleared after the sign-in has finished, which can be later than the change of
  // screen, so this has to wait.
  await vi.waitFor(() => expect(slice().form).toEqual({}));
});

test('a failed sign-in after the registration opens the password screen', async () => {
  await identify(newCpf, 'Rita', '09/05/1990');
  // Just the login fails, so the account exists but no token does. The customer must land on the
  // password screen with the CPF filled in as digits.
  sandbox.fail('/api/ecommerce/:brand/v2/user/login/app');
  await register();
  await app.shown(SCREEN.SIGN_IN);
  // Looks at the last toast, since this message is shown after the reset and others may come
  // before it.
  expect(app.toasts.at(-1)).toBe('sign-up:second-step:sign-in-failed');
  expect(app.state().login.cpf).toBe('12345678909');
  await app.idle();
});

/**
 * The CPF differs from that of the signed-in customer. An edit must not send it on as a change,
 * which shows when the customer is still found under the old CPF.
 */
const values = {
  firstName: 'Ana',
  lastName: 'Moreira',
  gender: 'other',
  birthDate: '12/04/1988',
  cellPhone: '(11) 98142-7735',
  email: 'ana.moreira@example.com',
  cpfcnpj: '000.000.000-00',
};

test('an edit keeps gender, address and CPF; a refusal shows its reasons', async () => {
  await signedIn('52998224725');
  const address = {
    cep: '22041-001',
    street: 'Rua Barata Ribeiro',
    district: 'Copacabana',
    locationNumber: '10',
    city: 'Rio de Janeiro',
    state: { key: 'RJ', value: 'Rio de Janeiro' },
  };
  // The form's state is an object with a key and a value, but the key RJ is what gets stored, and
  // the postal code loses its hyphen. The customer's second address must survive the edit.
  app.dispatch(saveUserAttempt({ ...values, ...address }, true));
  await app.shown(ROOT_STACKS.LOADING);
  expect(customer('52998224725')).toMatchObject({
    gender: 'other',
    account: { addresses: [{ cep: '22041001', locationNumber: '10', state: 'RJ' }, { name: 'Trabalho' }] },
  });

  // Two values are refused together, and both reasons must reach the state in order. The dropped
  // response afterwards gives a single connection error that replaces them.
  app.dispatch(saveUserAttempt({ ...values, firstName: '1', email: 'bruno.lima@example.com' }, true));
  await vi.waitFor(() =>
    expect(slice().errors).toEqual(['Nome inválido', 'E-mail inserido já esta vinculado a outro CPF']),
  );
  sandbox.fail('/api/ecommerce/:brand/v3/customer/save', { drop: true });
  app.dispatch(saveUserAttempt(values, true));
  await vi.waitFor(() => expect(slice().errors).toEqual(['Ops! Ocorreu um erro de conexão, tente novamente']));
  expect(slice().savingUser).toBe(false);
});

test("a slow save doesn't change the screen that was opened meanwhile", async () => {
  await signedIn('52998224725');
  // The delay keeps the save pending while another screen is opened. The saga then sees that its
  // screen was left, so it shows the success toast but doesn't go to the home.
  sandbox.fail('/api/ecommerce/:brand/v3/customer/save', { delayMs: 200 });
  app.dispatch(saveUserAttempt(values, true));
  pushToAbout();
  await vi.waitFor(() => expect(app.toasts).toEqual(['sign-up:success']));
  await vi.waitFor(() => expect(slice().savingUser).toBe(false));
  expect(getCurrentRoute()?.name).toBe(SCREEN.ABOUT);
});

test('a new cell phone is confirmed with a code', async () => {
  await signedIn('52998224725');
  const code = () => app.state().confirmationCode;
  const confirmed = vi.fn();
  // The number is too short, so the refusal must leave no countdown and no pending state behind.
  app.dispatch(getNewCellphoneValidateToken('(11) 1'));
  await vi.waitFor(() => expect(app.toasts).toEqual(['Não foi possível enviar o SMS. Confira o número.']));
  expect(code()).toMatchObject({ tokenExpiresIn: 0, initializingConfirmation: false });

  app.dispatch(getNewCellphoneValidateToken('(21) 98111-2233'));
  // Checked without waiting, because the pending state has to be set by the dispatch itself,
  // before any answer.
  expect(code()).toMatchObject({ initializingConfirmation: true, type: 'serasa-cellphone' });
  await vi.waitFor(() => expect(code().tokenExpiresIn).toBe(90_000));
  const [sms] = sandbox.messages();
  expect(sms?.to).toBe('21981112233');

  // The callback must stay silent for the wrong code. It's called once in all, after the code from
  // the message is accepted, which also resets the failure and the countdown.
  app.dispatch(validateCellphoneToken('wrong', confirmed));
  await vi.waitFor(() => expect(code().codeValidationFailed).toBe(true));
  app.dispatch(validateCellphoneToken(sms!.code!, confirmed));
  await vi.waitFor(() => expect(confirmed).toHaveBeenCalledOnce());
  expect(code()).toMatchObject({ codeValidationFailed: false, tokenExpiresIn: 0 });

  // A response after leaving the screen must not start the countdown.
  app.dispatch(getNewCellphoneValidateToken('(21) 98111-2233'));
  // Dispatched while the request is still under way. The message is sent all the same, so the test
  // waits for it and for the answer before it checks that no countdown began.
  app.dispatch(initializingValidationFailed(''));
  await vi.waitFor(() => expect(sandbox.messages()).toHaveLength(2));
  await sandbox.answered();
  expect(code().tokenExpiresIn).toBe(0);
});

// The flag is both the setup and the expected result: with false, the save fails. Both cases end
// on the loading screen, so the token, the toast and the stored acceptance tell them apart.
test.each([true, false])('terms let a customer in only when they were accepted: %s', async (isSignedIn) => {
  await signedIn('15350946056');
  if (!isSignedIn) sandbox.fail('/api/ecommerce/:brand/v3/customer/save');
  app.dispatch(acceptPrivacyPolicy());
  await app.shown(ROOT_STACKS.LOADING);
  expect(!!(await getAuthorizationToken())).toBe(isSignedIn);
  expect(app.toasts).toEqual(isSignedIn ? [] : ['term-screen:error:try-again-later']);
  expect(customer('15350946056')?.acceptPrivacyPolicy).toBe(isSignedIn);
});

test('a postal code fills in the known parts of the address', async () => {
  app.dispatch(fetchAddress('01310-100'));
  await vi.waitFor(() =>
    expect(slice()).toMatchObject({ address: { street: 'Avenida Paulista' }, hasCep: true, hasStreet: true }),
  );
  // This postal code has no street or district. The exact comparison proves that the street of the
  // previous lookup was removed and not merged. An unknown code then empties the address but is
  // still remembered as searched, which is how the selector recognizes a failed lookup.
  app.dispatch(fetchAddress('37470-000'));
  await vi.waitFor(() => expect(slice().address).toEqual({ city: 'São Lourenço', state: 'MG' }));
  expect(slice()).toMatchObject({ hasStreet: false, hasDistrict: false });
  app.dispatch(fetchAddress('99999-999'));
  await vi.waitFor(() => expect(slice()).toMatchObject({ address: {}, hasCep: false, zipCodeSearched: '99999-999' }));
});

test("a friend's link opens the sign-up with their code", async () => {
  app.dispatch(deepLinkSignUp({ detailUrl: 'outra-coisa/AMIGO01001' }));
  // The part after the slash is the friend's code. It must be in the state when the first step
  // opens, because the second step reads it from there for the invitation switch.
  app.dispatch(deepLinkSignUp({ detailUrl: 'convide-e-ganhe/AMIGO01001' }));
  await app.shown(SCREEN.VALIDATION_SERASA);
  expect(slice().mgmCode).toBe('AMIGO01001');
});
