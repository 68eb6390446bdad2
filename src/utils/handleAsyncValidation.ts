import type { Dispatch } from 'redux';

/** Hands a form's data to the saga that checks it: the action carries the functions that settle the promise. */
export const handleAsyncValidation = <T = unknown>(dispatch: Dispatch, type: string, data: unknown) =>
  new Promise<T>((resolve, reject) => {
    dispatch({ type, payload: { data, resolve, reject } });
  });
