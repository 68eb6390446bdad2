import { emitter } from '@/core/emitter';
import { ZOVApiErrorsEnum } from '@/core/enums/ZOVApiErrorsEnum';
import { ZOVTokenTypeEnum } from '@/core/enums/ZOVTokenTypeEnum';
import { STORAGE_LAG_MS, withWindowLock } from '@/platform/storage/otherWindows';
import { delay } from '@/utils/delay';

import { API } from './API';
import type { AuthorizationModel } from './AuthorizationModel';
import { ERRORS } from './ERRORS';
import { AUTHORIZATION_NAME, getHeader, HttpClient, type HttpError, type HttpResponse } from './HttpClient';
import { isFinallyRefused, refusalOf, statusOf } from './refusal';
import { SessionEnded } from './SessionEnded';
import {
  getAuthorizationToken,
  getCustomerId,
  handleNoToken,
  readAuthorization,
  readOwnAuthorization,
  registerToken,
  restoreToken,
  watchSession,
} from './token';

/** Emitted with the new token after a refresh, for code that passes it to another back-end. */
export const TOKEN_RENEWED = 'TOKEN_RENEWED';

interface RefreshAnswer {
  readonly content: {
    readonly token_type: string;
    readonly access_token: string;
    readonly refresh_token: string;
    readonly expires_in: number | string;
  };
}

const TOO_MANY_REQUESTS = 429;

/** Whether the back-end no longer accepts the refresh token. A slow or busy gateway says nothing about it. */
const isTokenRefused = (error: unknown) => isFinallyRefused(error) && statusOf(error) !== TOO_MANY_REQUESTS;

const RECHECK_INTERVAL_MS = 100;

/** Whether another window used the refresh token first. Its new session may show up here with a delay. */
async function wasRenewedElsewhere(refused: string) {
  for (let waitedMs = 0; waitedMs < STORAGE_LAG_MS; waitedMs += RECHECK_INTERVAL_MS) {
    await delay(RECHECK_INTERVAL_MS);
    const stored = await readAuthorization();
    if (!stored?.token) return false;
    if (stored.refreshToken !== refused) return true;
  }
  return false;
}

/** Only a refused refresh token ends the session; a server error or a lost connection doesn't. */
export async function refreshToken(): Promise<HttpResponse<RefreshAnswer> | undefined> {
  const hasEnded = watchSession();
  const stored = await readAuthorization();
  if (!stored) return undefined;
  const query = `refresh_token=${encodeURIComponent(stored.refreshToken)}`;
  try {
    return await HttpClient.post<RefreshAnswer>(`${API.ECOMMERCE}/user/refreshToken?${query}`, '', {
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    });
  } catch (error) {
    if (isTokenRefused(error) && !(await wasRenewedElsewhere(stored.refreshToken)) && !hasEnded()) {
      await handleNoToken();
    }
    throw error;
  }
}

/** Whether another window has renewed the session since this one's token was refused. */
const isNewer = (stored: AuthorizationModel | null) =>
  !!stored?.token &&
  stored.token !== getHeader(AUTHORIZATION_NAME) &&
  (stored.expiresAt === null || stored.expiresAt > Date.now());

async function renewSession() {
  const old = await readOwnAuthorization();
  if (isNewer(old)) return restoreToken();
  const answer = await refreshToken().catch(async (error: unknown) => {
    if (isNewer(await readOwnAuthorization())) return undefined;
    throw error;
  });
  if (!answer) return restoreToken();
  const { token_type, access_token, refresh_token, expires_in } = answer.data.content;
  const type = Object.hasOwn(ZOVTokenTypeEnum, token_type) && ZOVTokenTypeEnum[token_type as 'bearer'];
  if (!type) throw new Error(`unknown token type "${token_type}"`);
  // The customer signed out while the refresh was running.
  if ((await readAuthorization())?.refreshToken !== old?.refreshToken) throw new SessionEnded();
  const token = type.getTokenFormat(access_token);
  await registerToken(token, refresh_token, expires_in, getCustomerId());
  return { token, refreshToken: refresh_token };
}

// A refresh token works once: all requests that find the token expired wait for the same refresh.
let renewal: Promise<{ readonly token: string; readonly refreshToken: string } | undefined> | undefined;

export async function handleRefreshToken<T, U>(
  onNoToken: () => T,
  onNewToken: (token: string, refreshToken: string) => U,
) {
  const stored = await readAuthorization();
  if (!stored?.token) return onNoToken();
  renewal ??= withWindowLock('session', renewSession).finally(() => {
    renewal = undefined;
  });
  const renewed = await renewal;
  if (renewed) emitter.emit(TOKEN_RENEWED, renewed.token);
  return renewed ? onNewToken(renewed.token, renewed.refreshToken) : false;
}

export const handleHasToken = () => {};

/** Refreshes an expired token. Called before an authenticated request unless `isTokenFresh`. */
export async function validateToken() {
  const stored = await readAuthorization();
  if (!stored?.refreshToken || stored.expiresAt === null || stored.expiresAt > Date.now()) return;
  await handleRefreshToken(handleNoToken, handleHasToken);
}

/** Reads the stored session after renewing its token if that has expired. Offline the expired token stays in use. */
export async function readFreshAuthorization() {
  await validateToken().catch(() => {});
  return readAuthorization();
}

/** Whether the response refuses the session, not just the credentials of a sign-in. */
export function isSessionRefused(error: unknown) {
  const reason = refusalOf(error).details?.error_description;
  return (
    statusOf(error) === ZOVApiErrorsEnum.UNAUTHORIZED &&
    reason !== ERRORS.BAD_CREDENTIALS &&
    reason !== ERRORS.WRONG_PASSWORD
  );
}

const RAW_TOKEN_HEADER = 'token';
const withoutType = (token: string) => token.replace('Bearer ', '');

/** For back-ends that expect the customer's token in a separate header, without "Bearer". */
export async function getRawTokenHeader() {
  await validateToken();
  const token = await getAuthorizationToken();
  if (!token) throw new Error('nobody is signed in');
  return { [RAW_TOKEN_HEADER]: withoutType(token) };
}

/** Retries a request once with a new token after its session was refused. */
export async function retryAfterRefresh(error: HttpError): Promise<HttpResponse> {
  const { headers } = error.request;
  const hasEnded = watchSession();
  const current = getHeader(AUTHORIZATION_NAME);
  // Another request may have renewed the token meanwhile.
  if (!current || headers.get(AUTHORIZATION_NAME) === current) {
    // Without a session there is nothing to sign out of.
    await handleRefreshToken(current ? handleNoToken : () => {}, handleHasToken);
  }
  const renewed = getHeader(AUTHORIZATION_NAME);
  if (!renewed || hasEnded()) throw error;
  headers.set(AUTHORIZATION_NAME, renewed);
  // Some back-ends expect the token in this header.
  if (headers.has(RAW_TOKEN_HEADER)) headers.set(RAW_TOKEN_HEADER, withoutType(renewed));
  try {
    return await HttpClient.request(error.request);
  } catch (second) {
    if (isSessionRefused(second) && !hasEnded()) await handleNoToken();
    throw second;
  }
}
