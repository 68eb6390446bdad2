/*
 * Runs the session handling against a sandbox back-end: tests sign a customer in, expire or revoke
 * tokens or inject faults, then send requests through one shop service. They judge the outcome by
 * the status the caller sees, the number of refresh requests and the calls of a mocked sign-out.
 * The session itself is module state that outlives a test, so it is cleared before each one.
 * Faults are set before the request they should hit, and tests about overlapping events wait until
 * a request has arrived before they change the session.
 */
import { delay } from '@/utils/delay';

import { useSandbox } from '../../../test/sandbox';
import { StorageService } from '../storage/StorageService';
import { BaseService } from './BaseService';
import { EcomBaseService } from './EcomBaseService';
import { AUTHORIZATION_NAME, getHeader, toHeaderValue, type HttpError } from './HttpClient';
import { HttpService } from './HttpService';
import { AUTH, mustReloadWindow, storeCustomerId, onSessionLost, registerToken, removeToken } from './token';

const sandbox = useSandbox();
const shop = new EcomBaseService();
const signOut = vi.fn();

/**
 * Undefined means that the request failed without a response, as with `SessionEnded`, so it
 * differs from each refusal by the back-end.
 */
const statusOf = (request: Promise<unknown>) =>
  request.then(
    () => 200,
    (error: HttpError) => error.response?.status,
  );
const refreshes = () => sandbox.requests('user/refreshToken').length;

/**
 * `life` reaches only `registerToken`: it sets the expiry that the client assumes, while the
 * sandbox accepts the token until `expireTokens`. No customer id is stored, so another stored
 * session doesn't count as another customer's until `storeCustomerId` runs.
 */
async function signIn(cpf: string, life = sandbox.world.accounts.tokenLifeSeconds) {
  const { accounts } = sandbox.world;
  const session = accounts.signIn(accounts.byCpf(cpf)!);
  await registerToken(`Bearer ${session.access_token}`, session.refresh_token, life);
}
const signInAna = (life?: number) => signIn('52998224725', life);
const signInBruno = () => signIn('11144477735');

beforeEach(async () => {
  signOut.mockClear();
  onSessionLost(signOut);
  await removeToken();
});

test('concurrent requests with an expired token share one refresh', async () => {
  await signInAna(0);
  sandbox.world.accounts.expireTokens();
  const requests = Array.from({ length: 5 }, () => statusOf(shop.get('client')));
  expect(await Promise.all(requests)).toEqual([200, 200, 200, 200, 200]);
  expect(refreshes()).toBe(1);
  expect(signOut).not.toHaveBeenCalled();
});

test('a token that the server refuses before its expiry is renewed once', async () => {
  await signInAna();
  sandbox.world.accounts.expireTokens();
  const requests = Array.from({ length: 3 }, () => statusOf(shop.get('client')));
  expect(await Promise.all(requests)).toEqual([200, 200, 200]);
  expect(refreshes()).toBe(1);
  expect(await statusOf(shop.get('client'))).toBe(200);
});

test('only a refused refresh ends the session, not a lost connection or a server error', async () => {
  await signInAna(0);
  // Each fault applies once, so every round sends its own refresh and meets its own failure. 408
  // and 429 are 4xx statuses too, but they don't say that the refresh token is invalid.
  for (const fault of [{ status: 503 }, { status: 408 }, { status: 429 }, { drop: true }]) {
    sandbox.fail('/api/ecommerce/:brand/user/refreshToken', { ...fault, times: 1 });
    expect(await statusOf(shop.get('client'))).not.toBe(200);
  }
  expect(signOut).not.toHaveBeenCalled();
  expect(await HttpService.init()).toBe(true);

  sandbox.world.accounts.revokeTokens();
  expect(await statusOf(shop.get('client'))).toBe(401);
  expect(signOut).toHaveBeenCalledOnce();
  // The sign-out is a mock, so the header and the stored session must have been cleared before it
  // was called.
  expect([getHeader(AUTHORIZATION_NAME), await HttpService.init()]).toEqual([undefined, false]);
});

test('passes on the error of a request that fails again after the refresh', async () => {
  await signInAna();
  sandbox.world.accounts.expireTokens();
  // The faults are used up in order: the first attempt gets the 401, the retry after the refresh
  // gets the 503, and the caller must see the latter.
  sandbox.fail('/api/ecommerce/:brand/client', { status: 401, times: 1 });
  sandbox.fail('/api/ecommerce/:brand/client', { status: 503, times: 1 });
  expect(await statusOf(shop.get('client'))).toBe(503);
  expect(signOut).not.toHaveBeenCalled();
});

test.each([
  ['a request without authentication', () => shop.noAuthenticationGet('client'), {}],
  ['a wrong password', () => shop.get('client'), { details: { error_description: 'Bad password' } }],
])('%s neither refreshes nor signs out on a 401', async (_, request, body) => {
  await signInAna();
  sandbox.fail('/api/ecommerce/:brand/client', { status: 401, body });
  expect(await statusOf(request())).toBe(401);
  expect([refreshes(), signOut.mock.calls.length]).toEqual([0, 0]);
});

test("a refresh doesn't restore the session after a sign-out", async () => {
  await signInAna(0);
  sandbox.fail('/api/ecommerce/:brand/user/refreshToken', { delayMs: 50 });
  const request = statusOf(shop.get('client'));
  // The refresh must be under way before the sign-out; its answer is held back for 50 ms and so
  // arrives afterwards.
  await vi.waitFor(() => expect(refreshes()).toBe(1));
  await removeToken();
  await request;
  expect(await HttpService.init()).toBe(false);
});

test('takes over a session that another window has refreshed', async () => {
  const { accounts } = sandbox.world;
  await signInAna(0);
  accounts.expireTokens();
  // Holding the lock plays the other window: the refresh has to wait for it, and finds the new
  // session in storage once it is released.
  const request = await navigator.locks.request('session', async () => {
    const status = statusOf(shop.get('client'));
    await new Promise((resolve) => setTimeout(resolve, 50));
    const { access_token, refresh_token } = accounts.signIn(accounts.byCpf('52998224725')!);
    await StorageService.setObject(AUTH, { token: `Bearer ${access_token}`, refreshToken: refresh_token });
    // Wrapped in an object because an async function waits for a promise it returns: the lock
    // would stay held until the request ended, and the request needs the lock.
    return { status };
  });
  expect([await request.status, refreshes(), signOut.mock.calls.length]).toEqual([200, 0, 0]);
});

test('after a refused refresh, waits for the session that another window has stored', async () => {
  const { accounts } = sandbox.world;
  await signInAna(0);
  accounts.expireTokens();
  sandbox.fail('/api/ecommerce/:brand/user/refreshToken', { status: 401 });
  const request = statusOf(shop.get('client'));
  await vi.waitFor(() => expect(refreshes()).toBe(1));
  // A busy browser may show the other window's changes this late.
  await delay(800);
  const { access_token, refresh_token } = accounts.signIn(accounts.byCpf('52998224725')!);
  await StorageService.setObject(AUTH, { token: `Bearer ${access_token}`, refreshToken: refresh_token });
  expect([await request, refreshes(), signOut.mock.calls.length]).toEqual([200, 1, 0]);
});

test("reloads the window instead of using another customer's session", async () => {
  const reload = vi.fn();
  vi.stubGlobal('location', { reload });
  // Restores `location` even if an assertion below fails.
  onTestFinished(() => void vi.unstubAllGlobals());
  await signInAna();
  await storeCustomerId('1001');
  sandbox.world.accounts.expireTokens();
  const { access_token, refresh_token } = sandbox.world.accounts.signIn(sandbox.world.accounts.byCpf('11144477735')!);
  const brunos = { token: `Bearer ${access_token}`, refreshToken: refresh_token, customerId: '1002' };
  // Now the stored id 1002 differs from this window's 1001, and so does the token: both are needed
  // to recognise another customer.
  await StorageService.setObject(AUTH, brunos);

  expect(await statusOf(shop.put('client/save', { firstName: 'Ana' }))).toBeUndefined();
  expect([refreshes(), reload.mock.calls.length, signOut.mock.calls.length]).toEqual([0, 1, 0]);
  // Just the refused attempt: a second one would have saved Ana's name with Bruno's token.
  expect(sandbox.requests('client/save')).toHaveLength(1);
  expect(await StorageService.getObject(AUTH)).toEqual(brunos);

  const stored = (session: object) => mustReloadWindow(JSON.stringify(session));
  expect([mustReloadWindow(null), stored(brunos)]).toEqual([true, true]);
  // The customer's id is stored a moment after the session; a refresh for the same customer needs no reload.
  expect([stored({ ...brunos, customerId: '' }), stored({ ...brunos, customerId: '1001' })]).toEqual([false, false]);
});

test("drops responses of a previous session, which don't affect the next one", async () => {
  await signInAna();
  sandbox.fail('/api/ecommerce/:brand/client', { delayMs: 100, times: 1 });
  // The first request is merely delayed and would succeed; the second is refused. Both must end
  // without a response, since the session they belong to is over.
  sandbox.fail('/api/ecommerce/:brand/client', { delayMs: 100, status: 401, times: 1 });
  const requests = [shop.get('client'), shop.get('client')].map(statusOf);
  await vi.waitFor(() => expect(sandbox.requests('/client')).toHaveLength(2));
  await removeToken();
  await signInBruno();
  expect(await Promise.all(requests)).toEqual([undefined, undefined]);
  // Still two: the late 401 wasn't retried with Bruno's token.
  expect(sandbox.requests('/client')).toHaveLength(2);

  await signInAna(0);
  sandbox.fail('/api/ecommerce/:brand/user/refreshToken', { delayMs: 100, status: 401 });
  const request = statusOf(shop.get('client'));
  await vi.waitFor(() => expect(refreshes()).toBe(1));
  await removeToken();
  await signInBruno();
  expect(await request).toBe(401);
  // The refused refresh was Ana's, so Bruno stays signed in.
  expect([signOut.mock.calls.length, await HttpService.init()]).toEqual([0, true]);
});

test('a refused request without a session signs nobody out', async () => {
  expect(await statusOf(shop.get('client'))).toBe(401);
  expect([signOut.mock.calls.length, sandbox.requests().length]).toEqual([0, 1]);
});

test('ignores an unreadable session and migrates that of a very old version', async () => {
  await StorageService.setString(AUTH, '{oops');
  expect(await HttpService.init()).toBe(false);
  await StorageService.setString('REFRESH_TOKEN', 'old');
  expect(await HttpService.init()).toBe(true);
  expect(getHeader(AUTHORIZATION_NAME)).toBe('Bearer old');
  expect(await StorageService.getString('REFRESH_TOKEN')).toBeNull();
});

// Such pages come with status 200, for example from a Wi-Fi login, and may begin with a comment, a
// tag or an XML declaration.
test.each(['<!-- Wi-Fi --><html></html>', '<meta http-equiv="refresh" content="0">', '<?xml version="1.0"?>'])(
  'a markup response counts as a failure: %s',
  async (body) => {
    await signInAna();
    sandbox.fail('/api/ecommerce/:brand/client/save', { status: 200, body });
    expect(await statusOf(shop.put('client/save', {}))).toBeUndefined();
  },
);

test('builds URLs and header values', () => {
  const service = new BaseService('https://x.test/ru');
  expect([service.mountUrl(), service.mountUrl('a/b'), service.mountUrl('https://y.test', true)]).toEqual([
    'https://x.test/ru',
    'https://x.test/ru/a/b',
    'https://y.test',
  ]);
  // The accent and the curly apostrophe become plain characters; the emoji goes, along with the
  // space before it. Browsers throw on header values with characters beyond U+00FF.
  expect(toHeaderValue('João’s phone 📱')).toBe("Joao's phone");
});
