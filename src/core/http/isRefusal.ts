import { HttpError } from './HttpClient';

/** The back-end has refused the request, unlike one that is out of reach or out of order. */
export const isRefusal = (error: unknown) =>
  error instanceof HttpError && !!error.response && error.response.status >= 400 && error.response.status < 500;
