/*
 * Ends a membership in two steps: a login that proves the password, then the deletion itself. The
 * second request is sent only if the first succeeded. A wrong password comes back as a field error
 * for the form; other failures show a toast and resolve to undefined.
 */
import type { Dispatch } from 'redux';

import { setModalIdToOpen } from '@/core/app/homeAlertActions';
import { ToastrService } from '@/core/app/ToastrService';
import { ZOVApiErrorsEnum } from '@/core/enums/ZOVApiErrorsEnum';
import { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';
import type { FieldErrors } from '@/core/form/actions';
import { getText } from '@/core/getText';
import { refusalOf, statusOf } from '@/core/http/refusal';
import { reportHandled } from '@/core/http/reportHandled';
import { replaceToHome } from '@/core/navigation/fidelityStack';

import { AuthService } from '../signIn/AuthService';
import { SerasaService } from '../signUp/SerasaService';

const { UNAUTHORIZED } = ZOVApiErrorsEnum;
const auth = new AuthService();
const registration = new SerasaService();

/**
 * The refusal may be given by the status of the response or by the one inside its refusal data, so
 * both are compared.
 */
const isWrongPassword = (error: unknown) =>
  statusOf(error) === UNAUTHORIZED || refusalOf(error).status === UNAUTHORIZED;

/** Requests the end of the membership after checking the password. Resolves to the errors of the form's fields. */
export async function requestDeletion(dispatch: Dispatch, cpf: string, password: string): Promise<FieldErrors | void> {
  try {
    await auth.loginEcommerce({ username: cpf, password });
  } catch (error) {
    if (isWrongPassword(error)) return { password: getText('error:invalid-password') };
    reportHandled(error, 'password check before the deletion');
    ToastrService.show('unexpected:error');
    return;
  }
  try {
    await registration.deleteUserData();
  } catch (error) {
    reportHandled(error, 'end of a membership');
    ToastrService.show('unexpected:error');
    return;
  }
  // Reached only after both requests succeeded.
  dispatch(setModalIdToOpen(ZOVModalIdEnum.DELETE_USER_DATA_ALERT));
  replaceToHome();
}
