/*
 * Handles the last part of the recovery: checking the code from the SMS, accepting the link from
 * the e-mail and saving the new password. Code and link both put a token into the state and open
 * the same screen. Saving reads that token, clears the recovery data on success, and then signs
 * the customer in or leaves the recovery.
 */
import { call, delay, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { isRefused, refusalOf, statusOf } from '@/core/http/refusal';
import { reportHandled } from '@/core/http/reportHandled';
import { requireValue } from '@/core/http/requireValue';
import type { deepLinkResetPassword } from '@/core/links/actions';
import { LOGIN_STACK, pushToNewPassword } from '@/core/navigation/loginStack';
import { hasHome, replaceRoot } from '@/core/navigation/rootNavigation';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';
import { select } from '@/core/state';

import { isPasswordCorrect } from '../../signIn/isPasswordCorrect';
import { signInWithNewPassword } from '../../signIn/signInWithNewPassword';
import {
  cleanData,
  cleanError,
  saveDeeplinkParams,
  type saveNewPassword,
  type validateToken,
  validateTokenFailed,
  validateTokenSuccess,
} from './actions';
import { ForgotPasswordService } from './ForgotPasswordService';
import { leaveRecovery } from './leaveRecovery';

/** Gives an app that was just started by the link time to show its first screen. */
const LINK_PAUSE_MS = 1000;
const REDEFINED = 'forgot-password:password-redefined';

const service = new ForgotPasswordService();

/**
 * Stores the token before the screen opens, because saving reads it from the state. A response
 * without a token is handled as a failed check.
 */
export function* handleValidateToken({ payload: { verificationCode } }: ReturnType<typeof validateToken>) {
  try {
    const cpf = yield* select(({ forgotPassword }) => forgotPassword.cpf ?? '');
    const { token } = yield* call(() => service.verifyCode({ cpf, verificationCode }));
    yield* put(validateTokenSuccess(requireValue(token, 'recovery token')));
    yield* call(pushToNewPassword);
  } catch (error) {
    // Put for every failure. A refused code stops here and stays marked as failed; for other
    // errors, such as a 503, the mark is removed again below.
    yield* put(validateTokenFailed(refusalOf(error).message));
    if (isRefused(error)) return;
    reportHandled(error, 'check of a recovery code');
    // The code was not checked, so it counts as neither valid nor refused.
    yield* put(cleanError());
    ToastrService.show('unexpected:error');
  }
}

/**
 * Saves the password and returns the CPF, which is read before cleanData so that the sign-in can
 * still use it.
 */
function* save(password: string) {
  const { cpf, token } = yield* select(({ forgotPassword }) => forgotPassword);
  try {
    yield* call(() => service.saveNewPassword({ cpf, password, token }));
  } catch (error) {
    // The password may have been changed although the request failed, for example when the
    // response was lost. If the new password is already accepted for this CPF, the save counts as
    // done. Otherwise, or without a CPF to check, the error goes on and the token stays in the
    // state for another attempt.
    if (!cpf || !(yield* call(isPasswordCorrect, cpf, password))) throw error;
  }
  // The token can be used only once.
  yield* put(cleanData());
  ToastrService.show(REDEFINED);
  return cpf;
}

export function* handleSaveNewPassword({ payload: { password, onEnd } }: ReturnType<typeof saveNewPassword>) {
  try {
    const cpf = yield* save(password);
    // After the link from the e-mail the CPF may be unknown.
    if (cpf) yield* signInWithNewPassword({ cpf, password, routeName: LOGIN_STACK.SCREEN.NEW_PASSWORD }, REDEFINED);
    else yield* call(leaveRecovery);
  } catch (error) {
    ToastrService.show('unexpected:error');
    // Errors with an HTTP status end here with the message; others are also passed on to guarded.
    if (!statusOf(error)) throw error;
  } finally {
    // Runs after success, failure and cancellation, so a form that waits for onEnd isn't left
    // waiting.
    onEnd?.();
  }
}

export function* handleDeepLinkResetPassword({ payload: { queryObject } }: ReturnType<typeof deepLinkResetPassword>) {
  const token = queryObject?.token;
  if (!token) {
    ToastrService.show('unexpected:error');
    return;
  }
  // Stored before the pause, so that the token is in the state when the screen opens. A newer link
  // cancels the pause and replaces the token.
  yield* put(saveDeeplinkParams({ token }));
  yield* delay(LINK_PAUSE_MS);
  // The stack of signed-in customers doesn't contain this screen.
  if (hasHome()) yield* call(replaceRoot, ROOT_STACKS.LOGIN, LOGIN_STACK.SCREEN.NEW_PASSWORD);
  else yield* call(pushToNewPassword);
}
