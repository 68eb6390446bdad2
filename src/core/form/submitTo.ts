import type { Dispatch } from 'redux';

import { handleAsyncValidation } from '@/utils/handleAsyncValidation';

import type { FieldErrors } from './actions';

/** For a form's `onSubmit`: dispatches the action for its saga and resolves to the errors that the saga returns. */
export const submitTo = (dispatch: Dispatch, type: string, data: unknown): Promise<FieldErrors | void> =>
  handleAsyncValidation(dispatch, type, data).then(
    () => {},
    (errors?: FieldErrors) => errors,
  );
