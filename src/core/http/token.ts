import { emitter } from '@/core/emitter';
import { StorageService } from '@/core/storage/StorageService';
import { restartWindow, withWindowLock } from '@/platform/storage/otherWindows';

import { AuthorizationModel } from './AuthorizationModel';
import { toExpiryTimestamp } from './expiry';
import { AUTHORIZATION_NAME, deleteHeader, getHeader, setHeader } from './HttpClient';
import { SessionEnded } from './SessionEnded';

export const EXPIRES_IN = 'EXPIRES_IN';
export const AUTH = 'auth';
/** Emitted when the token is removed: listeners drop the customer's data. */
export const SESSION_ENDED = 'SESSION_ENDED';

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

/** Reads the stored session. Reloads the window if another customer has signed in in another one. */
export async function readOwnAuthorization() {
  const stored = await readAuthorization();
  if (!stored || !isOtherCustomers(stored)) return stored;
  restartWindow();
  throw new SessionEnded();
}

export const getAuthorizationToken = async () => (await readAuthorization())?.token;

export async function handleNoToken() {
  await removeToken();
  await signOut();
}
