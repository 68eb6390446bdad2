/*
 * Runs session renewal against the sandbox: a client that uses `bearer` and `refreshExpiredToken`
 * sends requests with an expired access token, and the tests count token requests and check what
 * remains in storage.
 */
import settings from '#settings';

import { useSandbox } from '../../../test/sandbox';
import { createClient, type HttpError } from './client';
import { clearMember } from './member';
import { endVisit } from './navigation';
import { partnerStorage } from './partnerStorage';
import { bearer, saveSession, refreshExpiredToken } from './session';

const ANA = '52998224725';
const TOKEN = 'POST /api/orby-id/auth/realms/orby/protocol/openid-connect/token';

const sandbox = useSandbox();
const client = createClient({
  timeoutMs: 10_000,
  getHeaders: async () => ({ Authorization: (await bearer()) ?? '' }),
  renew: refreshExpiredToken,
  onHttpError: async (error) => {
    throw error;
  },
});
client.baseURL = `${settings.URL_ORBY}/app/v3/orby/`;
Object.assign(client.headers, {
  'Ocp-Apim-Subscription-Key': settings.ORBY_SUBSCRIPTION_KEY,
  OriginApp: 'OB',
});

/**
 * Resolves in either case: to the status of a response, or to the message of an error without one,
 * such as a failed renewal.
 */
const ask = () =>
  client.get(`members/${ANA}`).then(
    ({ status }) => status,
    ({ status, message }: HttpError) => status ?? message,
  );
const renewals = () => sandbox.requests('openid-connect/token').length;

beforeEach(async () => {
  const { accounts } = sandbox.world;
  // Only the middle part of the token is read, so header and signature stay empty.
  const claims = `.${btoa(JSON.stringify({ preferred_username: ANA, name: 'Conceição' }))}.`;
  const { access_token, refresh_token } = accounts.signIn(accounts.byCpf(ANA)!, claims);
  await saveSession({ accessToken: access_token, refreshToken: refresh_token });
  await partnerStorage.set('@allowmeIDUrl', `${sandbox.url}/api/orby-id`);
  // Expires the tokens just saved, so that the first request of each test gets a 401.
  accounts.expireTokens();
});
afterEach(async () => {
  // Stops `navigate`, which otherwise keeps retrying by timer while no navigation container is
  // ready.
  endVisit();
  await clearMember();
});

test('renews the session once for parallel requests, and repeats them all', async () => {
  const before = await bearer();
  expect(await Promise.all(Array.from({ length: 5 }, ask))).toEqual([200, 200, 200, 200, 200]);
  // The five 401s share one pending renewal, or find that the stored token has already changed.
  expect(renewals()).toBe(1);
  expect(await bearer()).not.toBe(before);
  expect(await partnerStorage.get('@memberNumber')).toBe(ANA);
  // A late 401 for the old token must not cause a second renewal.
  await refreshExpiredToken(before);
  expect(renewals()).toBe(1);
});

test('repeats a request only once', async () => {
  // Refuses the new token too; without the client's `isRepeated` flag this would renew forever.
  sandbox.fail('GET /api/orby/app/v3/orby/members/:cpf', { status: 401 });
  expect(await ask()).toBe(401);
  expect(renewals()).toBe(1);
});

test('removes a session only if the identity server has refused it', async () => {
  // A 503 is no `GrantRefused`, so the session is kept.
  sandbox.fail(TOKEN, { status: 503 });
  expect(await ask()).toMatch('503');
  expect(await partnerStorage.get('@isLogged')).toBe('true');

  sandbox.heal();
  sandbox.world.accounts.revokeTokens();
  expect(await ask()).toMatch('400');
  expect([await bearer(), await partnerStorage.get('@memberNumber')]).toEqual([undefined, null]);
  expect(await partnerStorage.get('@isLogged')).toBe('false');
});

test('stays signed out when the renewal ends after the sign-out', async () => {
  sandbox.fail(TOKEN, { delayMs: 200 });
  const request = ask();
  // The sign-out must come while the token request is under way; `renew` then throws `MemberLeft`
  // before it can save the new tokens.
  await vi.waitFor(() => expect(renewals()).toBe(1));
  await clearMember();
  await partnerStorage.remove('@accessTokenVirla');
  await request;
  expect(await bearer()).toBeUndefined();
});
