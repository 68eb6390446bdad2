/*
 * Puts token handling and query building in front of `HttpClient`. An authenticated method first
 * makes sure that the token hasn't expired, then builds the address, sends the request and hands
 * its promise to `RequestPromiseResolver`. The `noAuthentication` methods skip the token check and
 * pass their settings through `NoAuthenticationSettings`. `init` brings back a stored session and
 * belongs before the first authenticated request.
 */
import { StorageService } from '@/core/storage/StorageService';

import { HttpClient } from './HttpClient';
import { validateToken } from './refreshToken';
import {
  endpointParametersToObject,
  NoAuthenticationSettings,
  type Query,
  RequestPromiseResolver,
  type RequestSettings,
  UrlRequestResolver,
} from './request';
import { EXPIRES_IN, isTokenFresh, registerToken, restoreToken } from './token';

const REFRESH_TOKEN = 'REFRESH_TOKEN';

/**
 * Parameters are encoded unless the settings say `noEncode`.
 */
const withQuery = (url: string, query: Query | null | undefined, { noEncode }: RequestSettings = {}) =>
  UrlRequestResolver(endpointParametersToObject(url, query, !noEncode));

/** Sends requests with the customer's token, except for the `noAuthentication` methods. */
export class HttpService {
  /** Restores the stored session. Resolves to whether there is one. */
  static async init() {
    if (await restoreToken()) return true;
    // Very old versions stored only the refresh token and its expiry.
    const token = await StorageService.getString(REFRESH_TOKEN);
    if (!token) return false;
    // The old entry is removed only after the session is registered, so if registering fails, the
    // token is still there for the next start.
    await registerToken(`Bearer ${token}`, token, (await StorageService.getString(EXPIRES_IN)) ?? '');
    await StorageService.remove(REFRESH_TOKEN);
    return true;
  }

  async get<T>(url: string, query?: Query | null, settings?: RequestSettings) {
    // Must come before the request is built, because the client copies its default headers at that
    // moment. If the renewal fails, the method rejects and nothing is sent.
    if (!isTokenFresh()) await validateToken();
    const address = withQuery(url, query, settings);
    return RequestPromiseResolver(HttpClient.get<T>(address, settings), address);
  }

  async post<T>(url: string, body?: unknown, settings?: RequestSettings) {
    if (!isTokenFresh()) await validateToken();
    // The second argument is the body here, so query parameters come from the settings.
    const address = withQuery(url, settings?.query, settings);
    return RequestPromiseResolver(HttpClient.post<T>(address, body, settings), address);
  }

  /**
   * Uses the URL as given; unlike `post`, it doesn't add `settings.query`.
   */
  async put<T>(url: string, body?: unknown, settings?: RequestSettings) {
    if (!isTokenFresh()) await validateToken();
    return RequestPromiseResolver(HttpClient.put<T>(url, body, settings), url);
  }

  async patch<T>(url: string, body?: unknown, settings?: RequestSettings) {
    if (!isTokenFresh()) await validateToken();
    return RequestPromiseResolver(HttpClient.patch<T>(url, body, settings), url);
  }

  async delete<T>(url: string, settings?: RequestSettings) {
    if (!isTokenFresh()) await validateToken();
    return RequestPromiseResolver(HttpClient.delete<T>(url, settings), url);
  }

  noAuthenticationGet<T>(url: string, query?: Query | null, settings?: RequestSettings) {
    const address = withQuery(url, query, settings);
    return RequestPromiseResolver(HttpClient.get<T>(address, NoAuthenticationSettings(settings)), address, false);
  }

  noAuthenticationPost<T>(url: string, body?: unknown, settings?: RequestSettings) {
    const address = withQuery(url, settings?.query, settings);
    const request = HttpClient.post<T>(address, body, NoAuthenticationSettings(settings));
    return RequestPromiseResolver(request, address, false);
  }

  noAuthenticationDelete<T>(url: string, settings?: RequestSettings) {
    return RequestPromiseResolver(HttpClient.delete<T>(url, NoAuthenticationSettings(settings)), url, false);
  }
}
