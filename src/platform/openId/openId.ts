import settings from '#settings';

/** An OpenID Connect server and the app's registration there. */
export interface OpenIdClient {
  readonly issuer: string;
  readonly clientId: string;
  readonly scopes: readonly string[];
}

/** Tokens of a sign-in; the server may omit either one. */
export interface Tokens {
  readonly accessToken?: string | undefined;
  readonly refreshToken?: string | undefined;
}

/** Thrown when the server refused the code or token, so that retrying is pointless. */
export class GrantRefused extends Error {}

const TIMEOUT_MS = 30_000;

/** Secrets are sent to this address: only the local back-end may use plain HTTP. */
function assertSafe(address: string) {
  if (!address.startsWith('https://') && settings.NAME === 'production') throw new Error('no secure identity server');
}

export async function discover(issuer: string) {
  assertSafe(issuer);
  const response = await fetch(`${issuer}/.well-known/openid-configuration`, {
    signal: AbortSignal.timeout(TIMEOUT_MS),
  });
  if (!response.ok) throw new Error(`identity server: ${response.status}`);
  const found = (await response.json()) as Record<'authorization_endpoint' | 'token_endpoint', string>;
  assertSafe(found.token_endpoint);
  return { authorizationEndpoint: found.authorization_endpoint, tokenEndpoint: found.token_endpoint };
}

async function requestTokens(tokenEndpoint: string, form: Readonly<Record<string, string>>): Promise<Tokens> {
  const response = await fetch(tokenEndpoint, {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams(form).toString(),
    signal: AbortSignal.timeout(TIMEOUT_MS),
  });
  if (response.status === 400 || response.status === 401) throw new GrantRefused(`identity server: ${response.status}`);
  if (!response.ok) throw new Error(`identity server: ${response.status}`);
  const answer = (await response.json()) as Record<'access_token' | 'refresh_token', string | undefined>;
  return { accessToken: answer.access_token, refreshToken: answer.refresh_token };
}

interface Code {
  readonly code: string;
  /** PKCE verifier: proves that the code is redeemed by the app that requested it. */
  readonly verifier: string;
  readonly redirectUri: string;
}

/** Exchanges the authorisation code for the first tokens. */
export const exchangeCode = (tokenEndpoint: string, clientId: string, { code, verifier, redirectUri }: Code) =>
  requestTokens(tokenEndpoint, {
    grant_type: 'authorization_code',
    client_id: clientId,
    redirect_uri: redirectUri,
    code,
    code_verifier: verifier,
  });

/** Fetches new tokens with a refresh token. Rejects with `GrantRefused` if that is no longer valid. */
export async function renewTokens({ issuer, clientId, scopes }: OpenIdClient, refreshToken: string) {
  const { tokenEndpoint } = await discover(issuer);
  return requestTokens(tokenEndpoint, {
    grant_type: 'refresh_token',
    client_id: clientId,
    scope: scopes.join(' '),
    refresh_token: refreshToken,
  });
}
