/*
 * Sends HTTP requests with a shared set of default headers and turns every failed one into an
 * `HttpError`. `buildRequest` merges the defaults, the call's settings and the body into an
 * `HttpRequest`; `send` adds the device's id, fetches and parses the answer. The defaults are
 * module state, changed through `setHeader` and `deleteHeader`, and affect only requests built
 * afterwards. An error carries its request, so that it can be sent again through
 * `HttpClient.request`.
 */
import { deviceInfo, uniqueDeviceId } from '@/platform/device/deviceInfo';
import { fetchText } from '@/platform/network/fetchText';

import { parseResponse } from './parseResponse';

export const AUTHORIZATION_NAME = 'Authorization';
const CONTENT_TYPE = 'Content-Type';
const TIMEOUT_MS = 30_000;

export interface HttpSettings {
  /** Override the client's default headers. */
  readonly headers?: Readonly<Record<string, string | undefined>>;
  /** In milliseconds. */
  readonly timeout?: number | undefined;
}

/**
 * The fields are read-only but the Headers object isn't: a retry puts the renewed token into it
 * before resending.
 */
export interface HttpRequest {
  readonly method: string;
  readonly url: string;
  readonly headers: Headers;
  readonly body: string | undefined;
  readonly timeout: number;
}

export interface HttpResponse<T = unknown> {
  readonly status: number;
  readonly headers: Headers;
  /** Parsed JSON; plain text for any other content type. */
  readonly data: T;
}

/** A failed request; `response` is undefined when the back-end didn't answer. */
export class HttpError<T = unknown> extends Error {
  readonly request: HttpRequest;
  readonly response: HttpResponse<T> | undefined;

  constructor(message: string, request: HttpRequest, response?: HttpResponse<T>, cause?: unknown) {
    super(message, { cause });
    this.request = request;
    this.response = response;
  }
}

/** Converts text to a valid header value: printable ASCII, without accents and typographic quotes. */
export const toHeaderValue = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[‘’]/g, "'")
    .replace(/[“”]/g, '"')
    .replace(/[^\x20-\x7e]/g, '')
    .trim();

const { os, appVersion, buildVersion, deviceId, brand, systemVersion, model, name, apiLevel } = deviceInfo;

const defaultHeaders: Record<string, string> = {
  Accept: 'application/json, text/plain, */*',
  [CONTENT_TYPE]: 'application/json',
  ecomAuthorization: 'true',
  appVersion,
  buildVersion,
  deviceOS: os,
  deviceId: toHeaderValue(deviceId),
  deviceBrand: toHeaderValue(brand),
  deviceVersion: toHeaderValue(systemVersion),
  deviceModel: toHeaderValue(model),
  deviceName: toHeaderValue(name),
  androidAPILevel: apiLevel,
};

/** Ignores an empty value. */
export function setHeader(header: string, value?: string) {
  if (value) defaultHeaders[header] = value;
}

export function deleteHeader(header: string) {
  delete defaultHeaders[header];
}

/**
 * Looks up the exact spelling, as the defaults are a plain object; names are case-insensitive only
 * once they are in a Headers object.
 */
export const getHeader = (header: string) => defaultHeaders[header];

function buildRequest(
  method: string,
  url: string,
  data: unknown,
  { headers, timeout = TIMEOUT_MS }: HttpSettings = {},
) {
  // A copy, so a token that changes later doesn't reach a request already built.
  const all = new Headers(defaultHeaders);
  // An undefined value keeps the default header. Since `set` ignores case, "accept" replaces
  // "Accept" instead of adding a second value.
  for (const [header, value] of Object.entries(headers ?? {})) if (value !== undefined) all.set(header, value);
  // Only undefined counts as no body. An empty string keeps its content type, which the token
  // refresh relies on when it posts '' as a form.
  if (data === undefined) all.delete(CONTENT_TYPE);
  // A string goes out as it is, so form data isn't wrapped in JSON quotes.
  const body = typeof data === 'string' ? data : JSON.stringify(data);
  return { method, url, headers: all, body, timeout } satisfies HttpRequest;
}

function parseBody(text: string): unknown {
  // A body that isn't JSON, including an empty one, is returned as text instead of failing the
  // request.
  try {
    return parseResponse(text);
  } catch {
    return text;
  }
}

let uniqueId = '';

async function send<T>(request: HttpRequest): Promise<HttpResponse<T>> {
  // Asked for once and then kept for all later requests.
  uniqueId ||= os + toHeaderValue(await uniqueDeviceId());
  request.headers.set('uniqueId', uniqueId);
  const { url, timeout, ...options } = request;
  const { ok, status, headers, text } = await fetchText(url, options, timeout).catch((cause: Error) => {
    throw new HttpError(cause.message, request, undefined, cause);
  });
  // Parsed before the status is checked, so that an error also carries the body, where the reason
  // for a refusal is found.
  const response = { status, headers, data: parseBody(text) as T };
  if (!ok) throw new HttpError(`Request failed with status code ${status}`, request, response);
  return response;
}

export const HttpClient = {
  get: <T>(url: string, settings?: HttpSettings) => send<T>(buildRequest('GET', url, undefined, settings)),
  post: <T>(url: string, data?: unknown, settings?: HttpSettings) => send<T>(buildRequest('POST', url, data, settings)),
  put: <T>(url: string, data?: unknown, settings?: HttpSettings) => send<T>(buildRequest('PUT', url, data, settings)),
  patch: <T>(url: string, data?: unknown, settings?: HttpSettings) =>
    send<T>(buildRequest('PATCH', url, data, settings)),
  delete: <T>(url: string, settings?: HttpSettings) => send<T>(buildRequest('DELETE', url, undefined, settings)),
  /** Resends a failed request. */
  request: send,
};
