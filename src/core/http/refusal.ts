import { isObject } from '@/utils/isObject';

import { ZOVApiErrorsEnum } from '../enums/ZOVApiErrorsEnum';
import { HttpError } from './HttpClient';

/** Error body of a response. Each back-end sets other fields. */
export interface Refusal {
  readonly code?: number;
  readonly status?: number;
  readonly error?: string | null;
  readonly message?: string;
  readonly messageToCustomer?: string;
  /** Why a sign-in failed: one of `ERRORS`. */
  readonly details?: { readonly error_description?: string };
  /** Validation errors by field name. */
  readonly errors?: Readonly<Record<string, unknown>>;
  readonly errorDetailList?: readonly { readonly error?: string | null }[] | null;
}

const responseOf = (error: unknown) => (error instanceof HttpError ? error.response : undefined);

export const statusOf = (error: unknown) => responseOf(error)?.status;

/** Returns the error body of the response; empty when the back-end sent none or didn't answer. */
export function refusalOf(error: unknown): Refusal {
  const data = responseOf(error)?.data;
  return isObject(data) ? data : {};
}

const TIMEOUT = 408;

/** Whether the back-end rejected the request (4xx), as opposed to a server error, a timeout or no response. */
export function isRefused(error: unknown) {
  const status = statusOf(error) ?? 0;
  return status >= 400 && status < 500 && status !== TIMEOUT;
}

/** Whether no response arrived: the request may have been processed all the same. */
export const hasNoResponse = (error: unknown) => error instanceof HttpError && !error.response;

/** Gateways send these while the back-end still processes the request: its time is over, or it has arrived twice. */
const IN_PROGRESS: readonly unknown[] = [TIMEOUT, 409, 504];

/** Whether the back-end may still process the request: neither a lost connection nor a gateway stops it. */
export const mayStillRun = (error: unknown) => hasNoResponse(error) || IN_PROGRESS.includes(statusOf(error));

/** Whether the back-end has rejected the request and won't carry it out later, so that it can be sent again. */
export const isFinallyRefused = (error: unknown) => isRefused(error) && !mayStillRun(error);

export const isNotFound = (error: unknown) => statusOf(error) === ZOVApiErrorsEnum.NOT_FOUND;
