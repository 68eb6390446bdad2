import { emitter } from '@/core/emitter';
import { ZOVApiErrorsEnum } from '@/core/enums/ZOVApiErrorsEnum';
import { ZOVTokenTypeEnum } from '@/core/enums/ZOVTokenTypeEnum';
import { StorageService } from '@/core/storage/StorageService';
import { withWindowLock, restartWindow, STORAGE_LAG_MS } from '@/platform/storage/otherWindows';
import { delay } from '@/utils/delay';

import { API } from './API';
import { AuthorizationModel } from './AuthorizationModel';
import { ERRORS } from './ERRORS';
import { toExpiryTimestamp } from './expiry';
import {
  AUTHORIZATION_NAME,
  deleteHeader,
  getHeader,
  HttpClient,
  type HttpError,
  type HttpResponse,
  setHeader,
} from './HttpClient';
import { refusalOf, statusOf } from './refusal';
import { SessionEnded } from './SessionEnded';

export const EXPIRES_IN = 'EXPIRES_IN';
export const AUTH = 'auth';
/** Emitted when the token is removed: listeners drop the customer's data. */
export const SESSION_ENDED = 'SESSION_ENDED';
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

let signOut: () => unknown = () => {};

/** Registers the app's sign-out, which this layer can't import. */
export const onSessionLost = (handler: () => unknown) => {
  signOut = handler;
};

/** Reads the stored session; null if there is none or it can't be read. */
export async function readAuthorization() {
  const stored = await StorageService.getObject<Partial<AuthorizationModel>>(AUTH).catch(() => null);
  return stored && new AuthorizationModel(stored);
}

/**
 * Customer of this window's session. All browser windows share the stored session, which may belong to another customer
 * by now.
 */
let customerId = '';

/** Returns the signed-in customer's id; empty until the customer is loaded. */
export const getCustomerId = () => customerId;

/** Expiry of this window's token in milliseconds; null if it has none, undefined without a token. */
let tokenExpiresAt: number | null | undefined;

/**
 * Whether requests can be sent without checking the stored session first. That check is asynchronous, and React would
 * render the next screen before the screen's request is sent.
 */
export const isTokenFresh = () =>
  tokenExpiresAt === null || (tokenExpiresAt !== undefined && tokenExpiresAt > Date.now());

const isOtherCustomers = (stored: AuthorizationModel) =>
  !!customerId && stored.customerId !== customerId && stored.token !== getHeader(AUTHORIZATION_NAME);

/** Restores the stored session; undefined without one. */
export async function restoreToken() {
  const stored = await readAuthorization();
  if (!stored?.token) return undefined;
  setHeader(AUTHORIZATION_NAME, stored.token);
  ({ customerId, expiresAt: tokenExpiresAt } = stored);
  return stored;
}

/** Adds the customer's id to the stored session once the back-end has returned it. */
export const storeCustomerId = (id: string) =>
  withWindowLock('session', async () => {
    const stored = await readAuthorization();
    if (!stored || stored.token !== getHeader(AUTHORIZATION_NAME)) return;
    customerId = id;
    if (stored.customerId === id) return;
    stored.customerId = id;
    await StorageService.setObject(AUTH, stored);
  });

export async function registerToken(
  token: string,
  refreshToken = '',
  expiresIn: string | number = '',
  ownerId: string = '',
) {
  const expiresAt = toExpiryTimestamp(expiresIn);
  const expireDate = expiresAt !== null && expiresAt < Date.now();
  setHeader(AUTHORIZATION_NAME, token);
  customerId = ownerId;
  tokenExpiresAt = expiresAt;
  await StorageService.setObject(
    AUTH,
    new AuthorizationModel({ token, refreshToken, expiresIn: String(expiresIn), expireDate, expiresAt, customerId }),
  );
}

let endedSessions = 0;
/** During sign-out the token is only used for the logout request; all other responses are dropped. */
let isSigningOut = false;

/** Returns a function that tells whether the current session has ended since. */
export function watchSession() {
  const before = endedSessions;
  return () => isSigningOut || endedSessions !== before;
}

/** Deletes the stored session. Until `removeToken` clears it from memory too, responses are dropped. */
export async function endSession() {
  isSigningOut = true;
  await StorageService.remove(AUTH);
}

export async function removeToken() {
  deleteHeader(AUTHORIZATION_NAME);
  customerId = '';
  tokenExpiresAt = undefined;
  endedSessions++;
  isSigningOut = false;
  emitter.emit(SESSION_ENDED);
  await StorageService.remove(AUTH);
}

/** Whether this window must reload after another window has stored or removed the session. */
export function mustReloadWindow(text: string | null) {
  if (!text) return true;
  const stored = new AuthorizationModel(JSON.parse(text) as Partial<AuthorizationModel>);
  // The customer's id is stored a moment after the session.
  return !!stored.customerId && isOtherCustomers(stored);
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

export const getAuthorizationToken = async () => (await readAuthorization())?.token;

export async function handleNoToken() {
  await removeToken();
  await signOut();
}

export const handleHasToken = () => {};

const SERVER_ERROR = 500;
const isRefused = ({ response }: HttpError) => !!response && response.status < SERVER_ERROR;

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

/** Only a refused refresh ends the session; a server error or a lost connection doesn't. */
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
    if (isRefused(error as HttpError) && !(await wasRenewedElsewhere(stored.refreshToken)) && !hasEnded()) {
      await handleNoToken();
    }
    throw error;
  }
}

/** Reads the stored session. Reloads the window if another customer has signed in in another one. */
async function readOwnAuthorization() {
  const stored = await readAuthorization();
  if (!stored || !isOtherCustomers(stored)) return stored;
  restartWindow();
  throw new SessionEnded();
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
  await registerToken(token, refresh_token, expires_in, customerId);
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
