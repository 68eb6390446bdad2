import type { Dispatch } from 'redux';

/** Validates a form in a saga, which settles the promise with the action's `resolve` or `reject`. */
export const handleAsyncValidation = <T = unknown>(dispatch: Dispatch, type: string, data: unknown) =>
  new Promise<T>((resolve, reject) => {
    dispatch({ type, payload: { data, resolve, reject } });
  });
