import type { Dispatch } from 'redux';

import { handleAsyncValidation } from '@/utils/handleAsyncValidation';

import type { FieldErrors } from './actions';

/** For a form's `onSubmit`: the saga of the action gets the data, and the fields that it refuses show why. */
export const submitTo = (dispatch: Dispatch, type: string, data: unknown): Promise<FieldErrors | void> =>
  handleAsyncValidation(dispatch, type, data).then(
    () => {},
    (errors?: FieldErrors) => errors,
  );
