import { reportedAddress } from '@/core/reporting/maskPersonalData';
import { SentryService } from '@/core/reporting/SentryService';

import { AUTHORIZATION_NAME, type HttpError, type HttpResponse, type HttpSettings } from './HttpClient';
import { isSessionRefused, retryAfterRefresh } from './refreshToken';
import { SessionEnded } from './SessionEnded';
import { watchSession } from './token';

export type Query = Readonly<Record<string, string | number | boolean | null | undefined>>;

export interface RequestSettings extends HttpSettings {
  /** The path is an absolute URL. */
  readonly useRawUrl?: boolean;
  /** Query values are already encoded. */
  readonly noEncode?: boolean;
  /** Query parameters of a `post`. */
  readonly query?: Query;
}

export const endpointParametersToObject = (url: string, queryObject?: Query | null, encode = true) => ({
  url,
  queryObject,
  encode,
});

export function UrlRequestResolver({ url, queryObject, encode }: ReturnType<typeof endpointParametersToObject>) {
  if (!queryObject) return url;
  const write = (value: Query[string]) => {
    const text = String(value ?? '');
    return encode ? encodeURIComponent(text) : text;
  };
  const pairs = Object.entries(queryObject).map(([key, value]) => `${write(key)}=${write(value)}`);
  return `${url}?${pairs.join('&')}`;
}

/** An empty header overrides the customer's token, which the client adds to every request. */
export const NoAuthenticationSettings = (settings: RequestSettings = {}): RequestSettings => ({
  ...settings,
  headers: { ...settings.headers, [AUTHORIZATION_NAME]: '' },
});

async function measureRequest<T>(request: Promise<HttpResponse<T>>, name: string) {
  const handle = SentryService.startTransaction(reportedAddress(name), 'http');
  try {
    const response = await request;
    SentryService.finishTransaction(handle, response.status);
    return response;
  } catch (error) {
    SentryService.finishTransaction(handle, (error as HttpError).response?.status);
    throw error;
  }
}

/**
 * Measures a request, and retries it with a new token if its session was refused. Rejects with `SessionEnded` if the
 * customer has signed out meanwhile: the next customer must not see the response.
 */
export async function RequestPromiseResolver<T>(
  request: Promise<HttpResponse<T>>,
  name = 'noName',
  isAuthenticated = true,
): Promise<HttpResponse<T>> {
  if (!isAuthenticated) return measureRequest(request, name);
  const hasEnded = watchSession();
  const response = await measureRequest(request, name)
    .catch((error: HttpError) => {
      if (hasEnded() || !isSessionRefused(error)) throw error;
      return retryAfterRefresh(error) as Promise<HttpResponse<T>>;
    })
    .catch((error: unknown) => {
      // A refused renewal ends the session, too.
      throw hasEnded() ? new SessionEnded() : error;
    });
  if (hasEnded()) throw new SessionEnded();
  return response;
}
