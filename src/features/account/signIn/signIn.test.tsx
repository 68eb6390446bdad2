/*
 * Drives the sign-in, social sign-in, sign-out and start of the app against a simulated server.
 * The tests dispatch actions into one app built on the sandbox, then wait for a screen, toast,
 * alert, request or piece of state to show the outcome. Faults are set up in the sandbox before
 * the action that should meet them. Much of the work goes on after a dispatch returns, so the
 * tests wait for `shown` or `idle` before they compare anything that is settled late.
 */
import { setModalIdToOpen } from '@/core/app/homeAlertActions';
import { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { initializeForm } from '@/core/form/actions';
import { submitTo } from '@/core/form/submitTo';
import { AUTH, getAuthorizationToken } from '@/core/http/token';
import { LOGIN_STACK, pushToAbout, pushToDataUsage } from '@/core/navigation/loginStack';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';
import { StorageService } from '@/core/storage/StorageService';
import { account } from '@/features/account';
import { creditCard } from '@/features/creditCard';
import { keyValue } from '@/platform/storage/keyValue';
import { pendingOperations } from '@/platform/storage/pendingOperations';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { trackedEvents } from '../../../../test/trackedEvents';
import {
  fetchLoggedUser,
  fetchLoggedUserFailed,
  removeLoggedUser,
  updateAllPhones,
  validateUserSerasa,
} from '../customer/actions';
import { clearUpdatePasswordContent } from '../passwords/resetPassword/actions';
import { basicInfoValidation, basicInfoValidationSuccess, saveUserSerasa } from '../signUp/actions';
import { ClientService } from '../signUp/ClientService';
import { ACTION_LOGIN_SERASA, checkCpf, fetchAuthInfo, googleSignin } from './actions';

const { SCREEN } = LOGIN_STACK;
const [good, weak] = ['Senha@123', 'fraca123'];
/**
 * Names bind by position, so the order of the list matters: `ana` is 529.982.247-25 and `nobody`
 * is 123.456.789-09. The CPFs are punctuated as a customer would type them, while the state holds
 * digits only.
 */
const [ana, bruno, carla, davi, elisa, fabio, nobody] = [
  '529.982.247-25',
  '111.444.777-35',
  '390.533.447-05',
  '935.411.347-80',
  '714.287.938-60',
  '153.509.460-56',
  '123.456.789-09',
] as const;

/**
 * The sandbox must exist first, because the app under test is built on it.
 */
const sandbox = useSandbox();
// The card offer stores data of its own on the device.
const app = testApp(sandbox, [account, creditCard]);
const { toasts, shown, idle } = app;
const login = () => app.state().login;
const rootKey = () => navigationRef.getRootState()?.routes[0]?.key;

/**
 * Goes through the CPF check before the password. The submission takes its CPF from the login
 * state, which that check fills, so waiting for the password screen can't be skipped. Resolves to
 * the errors by field, such as `{ password: … }`, or to undefined when no field is to blame, which
 * includes a lost connection.
 */
async function signIn(cpf: string, password = good) {
  app.dispatch(fetchAuthInfo(cpf));
  await shown(SCREEN.SIGN_IN);
  return submitTo(app.dispatch, ACTION_LOGIN_SERASA, { cpf: login().cpf, password, routeName: SCREEN.SIGN_IN });
}

// The last column is the expected code of the check; an e-mail yields none, whether it has an
// account or not. The `+` and `&` in the last address have a meaning of their own in a query
// string, so they would garble an address that was sent unescaped.
test.each([
  ['Ana has an account', ana, SCREEN.SIGN_IN, 'userOnBase'],
  ['Carla knows the programme only', carla, SCREEN.VALIDATION_SERASA, 'userOnSap'],
  ['nobody knows the CPF', nobody, SCREEN.VALIDATION_SERASA, 'newUser'],
  ['an e-mail with an account', 'ana.moreira@example.com', SCREEN.SIGN_IN, undefined],
  ['an e-mail without', 'ana+1&x@example.com', SCREEN.VALIDATION_SERASA, undefined],
])('%s', async (_, identification, screen, code) => {
  app.dispatch(fetchAuthInfo(identification));
  await shown(screen);
  await idle();
  expect(login().cpfInfo?.code).toBe(code);
  // True in Carla's row alone: a member of the programme without an account has a registration to
  // complete.
  expect(login().shouldFidelityUserUpdateRegister).toBe(code === 'userOnSap');
});

test('a block shows its reason under the CPF; a failed check ends all loaders', async () => {
  // The reason is expected in the errors of `initialAuth`, so this form is set up before the check
  // runs.
  app.dispatch(initializeForm('initialAuth'));
  app.dispatch(fetchAuthInfo(davi));
  const why = 'Para reativar a sua conta entre em contato com a Central de Atendimento do Ruvena.';
  await vi.waitFor(() => expect(app.state().form.initialAuth?.errors).toEqual({ cpf: why }));
  // A block is not a failure: the customer stays on the same screen and no toast appears.
  expect([getCurrentRoute()?.name, toasts]).toEqual([SCREEN.HOME, []]);

  // This fault stays in force for the rest of the test, so the two checks of the sign-up below run
  // into it as well.
  sandbox.fail('/api/ecommerce/:brand/client/:cpf/app/validate');
  app.dispatch(fetchAuthInfo(ana));
  await vi.waitFor(() => expect(toasts).toEqual(['error:unexpected']));
  await idle();

  const data = { cpf: ana, firstName: 'Ana', birthDate: '01/01/1990' };
  // Handed to `checkCpf` only, so the single call expected below can't come from
  // `basicInfoValidation`.
  const refused = vi.fn();
  app.dispatch(basicInfoValidation({ data }));
  app.dispatch(checkCpf({ data, reject: refused }));
  await vi.waitFor(() => expect(refused).toHaveBeenCalledOnce());
  await idle();
});

test("a slow check doesn't change the screen that was opened meanwhile", async () => {
  // A delay without a status still lets the normal answer through, only 200 ms later. That leaves
  // time to open another screen while the check is pending.
  sandbox.fail('/api/ecommerce/:brand/client/:cpf/app/validate', { delayMs: 200 });
  app.dispatch(fetchAuthInfo(ana));
  pushToAbout();
  // Waits for the late answer itself. Comparing the route any earlier would pass even if the
  // answer were about to navigate.
  await vi.waitFor(() => expect(login().cpfInfo).not.toBeNull());
  await idle();
  expect(getCurrentRoute()?.name).toBe(SCREEN.ABOUT);
  // The same race for the check of the personal data. Its end is recognised by the success action,
  // since the login state doesn't show it.
  app.dispatch(basicInfoValidation({ data: { cpf: nobody, firstName: 'Rita', birthDate: '09/05/1990' } }));
  pushToDataUsage();
  await vi.waitFor(() => expect(app.actions).toContainEqual(basicInfoValidationSuccess()));
  await idle();
  expect(getCurrentRoute()?.name).toBe(SCREEN.DATA_USAGE);
});

// The last column tells whether a session exists afterwards. Bruno gets none until he has a new
// password, whereas Fábio is already signed in while the terms are on screen.
test.each([
  ['Ana enters the app', ana, good, ROOT_STACKS.LOADING, true],
  ['Bruno must first choose a password that follows the rules', bruno, weak, SCREEN.RESET_PASSWORD, false],
  ['Fábio must first accept the terms', fabio, good, SCREEN.TERMS, true],
])('%s', async (_, cpf, password, screen, isSignedIn) => {
  // Undefined in every row: being sent to another step is not an error of the password field.
  expect(await signIn(cpf, password)).toBeUndefined();
  await shown(screen);
  await idle();
  expect(!!(await getAuthorizationToken())).toBe(isSignedIn);
  // The customer's CPF is stored without punctuation, so 529.982.247-25 is compared as
  // 52998224725.
  expect(app.state().user.user?.cpf).toBe(isSignedIn ? cpf.replace(/\D/g, '') : undefined);
  if (screen === ROOT_STACKS.LOADING)
    await vi.waitFor(() => expect(sandbox.requests('clients/access')).toHaveLength(1));
  // The form for a new password needs the old one, and clears it on unmount.
  app.dispatch(clearUpdatePasswordContent());
  // The password must not be stored or reported anywhere.
  await trackedEvents(sandbox, 'firebase');
  // Writes out what is still waiting to be stored; otherwise the copy under `root` could be older
  // than the state and the search below would miss a stored password.
  await app.flush();
  const kept = [app.state(), sandbox.events(), await keyValue.getItem('root')];
  // Searches the serialised text as a whole, so the password is found at any depth. Neither test
  // password contains a character that JSON escapes, so a plain search is enough.
  expect(JSON.stringify(kept)).not.toContain(password);
});

test('Elisa sees first that she must confirm her registration', async () => {
  // Kept as a promise instead of awaited, because the alert has to be answered while the
  // submission may still be running. It is awaited at the end so that nothing leaks into the next
  // test.
  const submitted = signIn(elisa);
  await vi.waitFor(() => expect(app.alerts[0]?.text).toBe('alert:serasa-pending'));
  // The loaders must have ended by the time the alert is open, before anything is confirmed.
  expect(app.busy()).toBe(false);
  app.alerts[0]?.onConfirm?.();
  await shown(SCREEN.SIGN_UP);
  expect(getCurrentRoute()?.params).toEqual({ screen: { pushFromLogin: true } });
  await submitted;
});

test('a wrong password shows under its field; a failure to load the customer ends the sign-in', async () => {
  // A refused password is reported under its field only: no token is kept and no toast appears.
  expect(await signIn(ana, 'Outra@123')).toEqual({ password: 'Senha inválida' });
  expect([await getAuthorizationToken(), toasts]).toEqual([undefined, []]);
  await idle();

  sandbox.fail('GET /api/ecommerce/:brand/client', { status: 500 });
  app.dispatch(saveUserSerasa({ data: {} }));
  await signIn(ana);
  // The password was right this time, but without the customer's data the sign-in counts as
  // failed, so its token must be gone again.
  expect([await getAuthorizationToken(), toasts]).toEqual([undefined, ['error:unexpected']]);
  await idle();

  // Lifts the previous fault, so that the next failure can come only from the dropped login
  // request.
  sandbox.heal();
  sandbox.fail('/api/ecommerce/:brand/v2/user/login/app', { drop: true });
  expect(await signIn(ana)).toBeUndefined();
  // Toasts add up within a test: one from the customer who could not be loaded, one from the
  // dropped connection.
  expect(toasts).toHaveLength(2);
  await idle();
});

test('a linked social account signs in at once', async () => {
  // The answer of the consent is prepared before the dispatch, since the sign-in asks for it at
  // once.
  const open = app.consentAs('ana');
  app.dispatch(googleSignin(SCREEN.HOME));
  // Compared without waiting: the consent must open, and the loader start, during the dispatch
  // itself.
  expect(open).toHaveBeenCalledOnce();
  expect(app.busy()).toBe(true);
  await shown(ROOT_STACKS.LOADING);
  await idle();
  expect(app.state().user.user?.firstName).toBe('Ana');
  const events = await trackedEvents(sandbox, 'firebase');
  // The order counts: `completeSocialSignIn` reports the completed social login before it enters
  // the app.
  expect(events.slice(-2)).toMatchObject([{ event: 'login_social_complete' }, { event: 'login' }]);
});

test('an unlinked social account is linked after signing in with the password', async () => {
  app.consentAs('marcos');
  app.dispatch(googleSignin(SCREEN.HOME));
  await shown(SCREEN.INITIAL_AUTH_FORM);
  await idle();
  // The provider outlives the failed social login, because the later sign-in with a password needs
  // it to link the account.
  expect(login().socialProvider).toBe('google.com');
  expect(app.state().signUp.form).toMatchObject({ nick: 'Marcos Tavares', provider: 'google.com' });
  expect(await getAuthorizationToken()).toBeUndefined();

  await signIn(ana);
  // Customer 1001 is Ana. The identity of `marcos` must now be among hers, though the names
  // differ: the password decides who owns the link.
  const linked = sandbox.world.accounts.identities.filter(({ customerId }) => customerId === '1001');
  expect(linked.map(({ id }) => id)).toContain('marcos');
  expect(app.actions).toContainEqual(setModalIdToOpen(ZOVModalIdEnum.SOCIAL_LOGIN_COMPLETE));
  expect(app.state().signUp.form).toEqual({});
});

test('a social sign-in has a time limit', async () => {
  // Bound before the spy replaces the method; the mock would otherwise call itself without end. It
  // shortens limits a hundredfold, so one of 10,000 ms would run out after 100 ms, long before the
  // delayed answer at 20,000 ms.
  const timeout = AbortSignal.timeout.bind(AbortSignal);
  const limit = vi.spyOn(AbortSignal, 'timeout').mockImplementation((ms) => timeout(ms / 100));
  sandbox.fail('/api/vendors/identity/sign-in', { delayMs: 20_000 });
  app.consentAs('ana');
  app.dispatch(googleSignin(SCREEN.HOME));
  await vi.waitFor(() => expect(toasts).toEqual(['signin:google-signin:error']));
  await idle();
  limit.mockRestore();
});

// Covers both a refused request and a successful one without content. In either case the customer
// enters the app with an undefined address.
test.each([{ status: 500 }, { status: 200, body: { content: null } }])(
  'addresses that can not be had keep nobody out: %o',
  async (fault) => {
    sandbox.fail('/api/ecommerce/:brand/client/addresses', fault);
    await signIn(ana);
    await shown(ROOT_STACKS.LOADING);
    expect(app.state().user.user).toMatchObject({ firstName: 'Ana', address: undefined });
  },
);

test('a cancelled consent leaves no account to link', async () => {
  app.consentAs();
  app.dispatch(googleSignin(SCREEN.HOME));
  await vi.waitFor(() => expect(toasts).toEqual(['signin:google-signin:error']));
  await idle();
  // `signInWith` resets the attempt when no answer comes back, so a later sign-in with a password
  // has nothing to link.
  expect(login().socialProvider).toBe('');
});

test.each([
  ['refuses', { status: 500 }],
  ['has ended the session', { status: 401 }],
  ['loses the answer', { drop: true }],
  ['never answers', { delayMs: 20_000 }],
])('a sign-out finishes on the device when the server %s', async (_, fault) => {
  await signIn(ana);
  await shown(ROOT_STACKS.LOADING);
  await StorageService.setObject(ZOVStorageEnum.DATA_NUR_FORM, { income: 1 });
  await StorageService.setString(ZOVStorageEnum.SELFIE, 'photo');
  // Cookies of the brand's web pages.
  document.cookie = 'USER_TOKENS=x; path=/';
  sandbox.fail('/api/ecommerce/:brand/user/logout', fault);
  // The renewal of the token meets the same fault, so a refreshed session can't rescue the logout.
  sandbox.fail('/api/ecommerce/:brand/user/refreshToken', fault);
  // The key of the root route changes when the navigation starts afresh, which marks the end of a
  // sign-out here.
  const before = rootKey();
  app.dispatch(removeLoggedUser());
  expect(app.state().user.user).toBeNull();
  // The slowest row answers after 20,000 ms, so within these 4,000 ms the sign-out has to stop
  // waiting for the server by itself.
  await vi.waitFor(() => expect(rootKey()).not.toBe(before), { timeout: 4000 });
  for (const key of [AUTH, ZOVStorageEnum.DATA_NUR_FORM, ZOVStorageEnum.SELFIE]) {
    expect(await StorageService.getString(key)).toBeNull();
  }
  expect(document.cookie).not.toContain('USER_TOKENS');
  expect(toasts).toEqual([]);
});

/** Kept for a customer whose session was lost. */
const orders = pendingOperations('order', () => '1001');

test('a sign-out takes effect at once, despite pending requests', async () => {
  await signIn(ana);
  await shown(ROOT_STACKS.LOADING);
  await orders.save('1', {});
  for (const path of ['client', 'v3/customer/save']) sandbox.fail(`/api/ecommerce/:brand/${path}`, { delayMs: 200 });
  // Longer than the 300 ms in which the token must disappear below, which proves that its removal
  // doesn't wait for the server.
  sandbox.fail('/api/ecommerce/:brand/user/logout', { delayMs: 600 });
  const before = rootKey();
  app.dispatch(fetchLoggedUser());
  app.dispatch(updateAllPhones([]));
  // Makes sure that the requests are under way before the sign-out starts; otherwise nothing would
  // be pending.
  await vi.waitFor(() => expect(sandbox.requests('v3/customer/save')).toHaveLength(1));
  app.dispatch(removeLoggedUser());
  // The screens are still mounted, and may send another request.
  app.dispatch(fetchLoggedUser());
  // Closing the app now must leave the customer signed out.
  await vi.waitFor(async () => expect(await getAuthorizationToken()).toBeUndefined(), 300);
  // A fetch that overlaps the sign-out must end as failed and not bring the customer back into the
  // state.
  await vi.waitFor(() => expect(app.actions).toContainEqual(fetchLoggedUserFailed(expect.any(Error))));
  await vi.waitFor(() => expect(rootKey()).not.toBe(before));
  expect([sandbox.requests('user/logout').length, app.state().user.user, toasts]).toEqual([1, null, []]);
  // A deliberate sign-out also discards pending orders, unlike the lost session in the next test,
  // which keeps them.
  expect((await orders.restore()).size).toBe(0);
});

test('a lost session signs out completely, without a request to the server', async () => {
  await signIn(ana);
  await shown(ROOT_STACKS.LOADING);
  await StorageService.setString(ZOVStorageEnum.SELFIE, 'photo');
  await orders.save('1', {});
  sandbox.world.accounts.revokeTokens();
  // Any authenticated request will do here: its rejection is what reveals the revoked tokens and
  // starts the sign-out.
  await expect(new ClientService().loggedUser()).rejects.toThrow();
  await vi.waitFor(async () => expect(await StorageService.getString(ZOVStorageEnum.SELFIE)).toBeNull());
  expect([app.state().user.user, await getAuthorizationToken()]).toEqual([null, undefined]);
  expect(sandbox.requests('user/logout')).toEqual([]);
  expect((await orders.restore()).size).toBe(1);
});

test('signing in over another customer, as by a password link, clears their data', async () => {
  await signIn(ana);
  await shown(ROOT_STACKS.LOADING);
  await StorageService.setObject(ZOVStorageEnum.DATA_NUR_FORM, { income: 1 });
  // Submits without a CPF check or a sign-out in between, so the data of the first customer is
  // still on the device when the second one signs in.
  await submitTo(app.dispatch, ACTION_LOGIN_SERASA, { cpf: '47381620553', password: good, routeName: SCREEN.SIGN_IN });
  await vi.waitFor(async () => expect(await StorageService.getString(ZOVStorageEnum.DATA_NUR_FORM)).toBeNull());
  expect(app.state().user.user?.cpf).toBe('47381620553');
});

test('the start loads the customer, or signs them out when a mandatory step is missing', async () => {
  await app.signIn(ana);
  app.dispatch(validateUserSerasa());
  await vi.waitFor(() =>
    expect(app.state().user.user).toMatchObject({
      firstName: 'Ana',
      age: expect.any(Number),
      address: { initialAddress: true },
    }),
  );
  // Elisa has not confirmed her registration and Fábio has not accepted the terms. The root key is
  // read anew in each round, because the sign-out of the round before has changed it.
  for (const cpf of [elisa, fabio]) {
    const before = rootKey();
    await app.signIn(cpf);
    app.dispatch(validateUserSerasa());
    await vi.waitFor(() => expect(rootKey()).not.toBe(before));
    expect([app.state().user.user, await getAuthorizationToken()]).toEqual([null, undefined]);
  }
});
