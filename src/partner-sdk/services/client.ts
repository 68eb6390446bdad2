import { fetchText } from '@/platform/network/fetchText';

import { MemberLeft, watchMember } from './member';
import { getCurrentVisit } from './navigation';

const UNAUTHORIZED = 401;

export interface ApiResponse<T = unknown> {
  readonly status: number;
  /** Parsed JSON, or the text if it is none; undefined for an empty body. */
  readonly data: T;
  readonly headers: Headers;
}

/** Response of the fraud check; has a token and a transaction when a code is required. */
export interface FraudResponse {
  readonly Fraud?: boolean;
  readonly Authorized?: boolean;
  readonly Token?: string;
  readonly TransactionID?: string;
}

/** Body of an error response, as far as the programme reads it. */
interface ErrorBody extends FraudResponse {
  readonly event?: { readonly code?: string; readonly message?: string };
  readonly IDDevice?: string | number;
  /** How many more codes the member may request. */
  readonly passcodeAttemptsLeft?: number | string;
}

/** An error response; callers read the reason from `status` and `data`. */
export class HttpError extends Error implements ApiResponse<ErrorBody | undefined> {
  readonly status: number;
  readonly data: ErrorBody | undefined;
  readonly headers: Headers;

  constructor({ status, data, headers }: ApiResponse) {
    super(`Request failed with status code ${status}`);
    this.status = status;
    this.data = data as ErrorBody | undefined;
    this.headers = headers;
  }
}

/** No response arrived, or the client has already opened a page for it; `response` is set in that case. */
export class RequestFailure extends Error {
  readonly response: ApiResponse | undefined;

  constructor(message: string, response?: ApiResponse) {
    super(message);
    this.response = response;
  }
}

/** Gateways send these while the back-end still processes the request: its time is over, or it has arrived twice. */
const IN_PROGRESS: readonly unknown[] = [408, 409, 504];
const SERVER_ERROR = 500;

/** Status of an error response; undefined without a response. */
export const statusOf = (error: unknown) =>
  error instanceof HttpError ? error.status : error instanceof RequestFailure ? error.response?.status : undefined;

/** Whether the back-end may still process the request: neither a lost connection nor a gateway stops it. */
export const isInProgress = (error: unknown) =>
  error instanceof HttpError ? IN_PROGRESS.includes(error.status) : error instanceof RequestFailure && !error.response;

/** Whether the back-end may have carried out the request all the same. */
export const isUnclear = (error: unknown) => isInProgress(error) || (statusOf(error) ?? 0) >= SERVER_ERROR;

export interface Request {
  readonly method: string;
  readonly path: string;
  /** The visit during which the request was sent. */
  readonly visit: ReturnType<typeof getCurrentVisit>;
  /** Whether the caller shows the outcome itself, so that an outage opens no page. */
  readonly isSubmission: boolean;
}

interface Options {
  readonly timeoutMs: number;
  /** Called before each request, which isn't sent if this rejects. */
  readonly getHeaders?: () => Promise<Readonly<Record<string, string>>>;
  /** Renews the session after a 401; the request is then sent once more. */
  readonly renew?: ((authorization: string | undefined) => Promise<void>) | undefined;
  /** Called for each error response, before the caller sees it; may open a page. The caller receives what it throws. */
  readonly onHttpError: (error: HttpError, request: Request) => Promise<never>;
}

function read(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}

async function sendRequest(...request: Parameters<typeof fetchText>): Promise<ApiResponse> {
  const { status, headers, text } = await fetchText(...request).catch((error: Error) => {
    throw new RequestFailure(error.message);
  });
  return { status, data: read(text), headers };
}

/** Creates an HTTP client. Changes to its address and headers apply to requests sent afterwards. */
export function createClient({ timeoutMs, getHeaders, renew, onHttpError }: Options) {
  const client = {
    /** Ends in "/". Requests fail until it is set. */
    baseURL: undefined as string | undefined,
    headers: {} as Record<string, string>,
    get: <T = unknown>(path: string, headers?: Readonly<Record<string, string>>) =>
      send<T>('GET', path, undefined, headers),
    post: <T = unknown>(path: string, body: unknown = {}) => send<T>('POST', path, body),
    /** Posts an order, payment or the like, whose outcome the caller shows: an outage opens no page. */
    submit: <T = unknown>(path: string, body: unknown) => send<T>('POST', path, body, undefined, true),
    delete: <T = unknown>(path: string) => send<T>('DELETE', path),
  };

  async function send<T>(
    method: string,
    path: string,
    body?: unknown,
    furtherHeaders?: Readonly<Record<string, string>>,
    isSubmission = false,
    isRepeated = false,
  ): Promise<ApiResponse<T>> {
    const visit = getCurrentVisit();
    const hasLeft = watchMember();
    const ownHeaders = await getHeaders?.();
    if (hasLeft()) throw new MemberLeft();
    if (!client.baseURL) throw new RequestFailure('the client has no address');
    const headers: Record<string, string> = {
      Accept: 'application/json',
      ...(body !== undefined && { 'Content-Type': 'application/json' }),
      ...client.headers,
      ...ownHeaders,
      ...furtherHeaders,
    };
    const url = client.baseURL + path.replace(/^\//, '');
    const response = await sendRequest(url, { method, headers, body: JSON.stringify(body) }, timeoutMs);
    if (hasLeft()) throw new MemberLeft();
    if (response.status >= 200 && response.status < 300) return response as ApiResponse<T>;
    if (response.status === UNAUTHORIZED && renew && !isRepeated) {
      await renew(headers.Authorization);
      if (hasLeft()) throw new MemberLeft();
      return send(method, path, body, furtherHeaders, isSubmission, true);
    }
    return onHttpError(new HttpError(response), { method, path, visit, isSubmission });
  }
  return client;
}
