import { isObject } from '@/utils/isObject';

import { ZOVApiErrorsEnum } from '../enums/ZOVApiErrorsEnum';
import { HttpError } from './HttpClient';

/** What a back-end says against a request; each of them fills other fields. */
export interface Refusal {
  readonly code?: number;
  readonly status?: number;
  readonly error?: string | null;
  readonly message?: string;
  readonly messageToCustomer?: string;
  /** Why a sign-in failed: one of `ERRORS`. */
  readonly details?: { readonly error_description?: string };
  /** What is wrong, by field. */
  readonly errors?: Readonly<Record<string, unknown>>;
  readonly errorDetailList?: readonly { readonly error?: string | null }[] | null;
}

const answerTo = (error: unknown) => (error instanceof HttpError ? error.response : undefined);

export const statusOf = (error: unknown) => answerTo(error)?.status;

/** Why the request was refused; without fields when the back-end gave no reason or didn't answer. */
export function refusalOf(error: unknown): Refusal {
  const data = answerTo(error)?.data;
  return isObject(data) ? data : {};
}

/** The back-end said no: it didn't break down or stay silent. */
export function isRefused(error: unknown) {
  const status = statusOf(error) ?? 0;
  return status >= 400 && status < 500;
}

/** Nobody knows what became of the request: it may have been carried out. */
export const isUnanswered = (error: unknown) => error instanceof HttpError && !error.response;

const GATEWAY_TIMEOUT = 504;

/** The back-end may still be at the request: a broken connection doesn't stop it, nor a gateway that waits no longer. */
export const mayStillRun = (error: unknown) => isUnanswered(error) || statusOf(error) === GATEWAY_TIMEOUT;

/** For how long it may be. The app itself waits half of it. */
export const LONGEST_REQUEST_MS = 60_000;

/** The back-end has answered that there is no such thing. */
export const isNotFound = (error: unknown) => statusOf(error) === ZOVApiErrorsEnum.NOT_FOUND;
