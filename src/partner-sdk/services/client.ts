import { MemberLeft, watchMember } from './member';
import { getCurrentVisit } from './navigation';

const UNAUTHORIZED = 401;

export interface Answer<T = unknown> {
  readonly status: number;
  /** Parsed JSON; undefined for an answer without body. */
  readonly data: T;
  readonly headers: Headers;
}

/** The back-end refused: callers read why in `status` and `data`. */
export class Refusal extends Error implements Answer<any> {
  readonly status: number;
  readonly data: any;
  readonly headers: Headers;

  constructor({ status, data, headers }: Answer) {
    super(`Request failed with status code ${status}`);
    this.status = status;
    this.data = data;
    this.headers = headers;
  }
}

/** No answer came, or one that has already opened a screen of its own, which is kept in `response`. */
export class RequestFailure extends Error {
  readonly response: Answer | undefined;

  constructor(message: string, response?: Answer) {
    super(message);
    this.response = response;
  }
}

export interface Request {
  readonly method: string;
  readonly path: string;
  /** Of the visit that asked. */
  readonly visit: ReturnType<typeof getCurrentVisit>;
}

interface Options {
  readonly timeoutMs: number;
  /** Asked before each request; when it fails, nothing is sent. */
  readonly getHeaders?: () => Promise<Readonly<Record<string, string>>>;
  /** Renews the sign-in that a request was refused with: it is sent once more. */
  readonly renew?: ((authorization: string | undefined) => Promise<void>) | undefined;
  /** Hears of each refusal first, and may open a screen. What it throws reaches the caller. */
  readonly onRefused: (refusal: Refusal, request: Request) => Promise<never>;
}

function read(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}

async function exchange(url: string, options: RequestInit, timeoutMs: number): Promise<Answer> {
  const end = new AbortController();
  const timer = setTimeout(() => end.abort(), timeoutMs);
  try {
    const answer = await fetch(url, { ...options, signal: end.signal });
    const text = await answer.text();
    // A captive portal or a proxy answered with markup, not the back-end.
    if (answer.ok && /^\s*</.test(text)) throw new Error('a web page');
    return { status: answer.status, data: read(text), headers: answer.headers };
  } catch {
    throw new RequestFailure(end.signal.aborted ? `timeout of ${timeoutMs}ms exceeded` : 'Network Error');
  } finally {
    clearTimeout(timer);
  }
}

/** An HTTP client whose address and headers hold for all requests that start after they are set. */
export function createClient({ timeoutMs, getHeaders, renew, onRefused }: Options) {
  const client = {
    /** Ends in "/". Nothing is sent without one. */
    baseURL: undefined as string | undefined,
    headers: {} as Record<string, string>,
    get: <T = any>(path: string, headers?: Readonly<Record<string, string>>) =>
      send<T>('GET', path, undefined, headers),
    post: <T = any>(path: string, body: unknown = {}) => send<T>('POST', path, body),
    delete: <T = any>(path: string) => send<T>('DELETE', path),
  };

  async function send<T>(
    method: string,
    path: string,
    body?: unknown,
    furtherHeaders?: Readonly<Record<string, string>>,
    isRepeated = false,
  ): Promise<Answer<T>> {
    const visit = getCurrentVisit();
    const hasLeft = watchMember();
    const ownHeaders = await getHeaders?.();
    if (hasLeft()) throw new MemberLeft();
    if (!client.baseURL) throw new RequestFailure('the client has no address');
    const headers = {
      Accept: 'application/json',
      ...(body !== undefined && { 'Content-Type': 'application/json' }),
      ...client.headers,
      ...ownHeaders,
      ...furtherHeaders,
    };
    const url = client.baseURL + path.replace(/^\//, '');
    const answer = await exchange(url, { method, headers, body: JSON.stringify(body) }, timeoutMs);
    if (hasLeft()) throw new MemberLeft();
    if (answer.status >= 200 && answer.status < 300) return answer as Answer<T>;
    if (answer.status === UNAUTHORIZED && renew && !isRepeated) {
      await renew(ownHeaders?.Authorization);
      if (hasLeft()) throw new MemberLeft();
      return send(method, path, body, furtherHeaders, true);
    }
    return onRefused(new Refusal(answer), { method, path, visit });
  }
  return client;
}
