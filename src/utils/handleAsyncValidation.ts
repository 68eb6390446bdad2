import type { Dispatch } from 'redux';

/** Validates a form in a saga: the action carries the promise's `resolve` and `reject`. */
export const handleAsyncValidation = <T = unknown>(dispatch: Dispatch, type: string, data: unknown) =>
  new Promise<T>((resolve, reject) => {
    dispatch({ type, payload: { data, resolve, reject } });
  });
