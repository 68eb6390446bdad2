/*
 * Sends recovery codes by SMS and recovery links by e-mail, and opens the screen that follows
 * each. The two sending sagas call the service, then put a success action with the moment until
 * which the customer has to wait, or a failure action with the message shown. The two screen sagas
 * request a sending only if no such moment is in the state, and wait for one of these actions
 * before they navigate. They don't call the sending sagas directly, so both kinds are linked only
 * by the actions.
 */
import { call, put, race, take } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { refusalOf } from '@/core/http/refusal';
import { reportHandled } from '@/core/http/reportHandled';
import { requireValue } from '@/core/http/requireValue';
import { pushToPasswordRecoveryEmail, pushToPasswordRecoverySms, replaceToLogin } from '@/core/navigation/loginStack';
import { watchScreen } from '@/core/navigation/navigate';
import { select } from '@/core/state';

import {
  ACTION_INITIALIZING_VALIDATION_FAILED,
  ACTION_INITIALIZING_VALIDATION_SUCCESS,
  ACTION_SEND_RECOVERY_EMAIL_FAILED,
  ACTION_SEND_RECOVERY_EMAIL_SUCCESS,
  initializingValidation,
  initializingValidationFailed,
  initializingValidationSuccess,
  sendRecoveryEmail,
  sendRecoveryEmailFailed,
  sendRecoveryEmailSuccess,
} from './actions';
import { ForgotPasswordService } from './ForgotPasswordService';

/**
 * Waiting time of 3 minutes (180,000 ms), set here because the e-mail saga takes no time from the
 * response, unlike the SMS saga.
 */
const UNTIL_NEXT_EMAIL_MS = 180_000;

const service = new ForgotPasswordService();
/**
 * Turns a duration into the moment it ends, counted from now on the device's clock. Number() also
 * accepts numeric strings, so "60000" gives a moment one minute ahead.
 */
const inMs = (ms: number | string) => new Date(Date.now() + Number(ms));

/** Shows why nothing was sent, with the back-end's message if there is one. Returns that message. */
function showFailure(error: unknown) {
  const { messageToCustomer, error: reason } = refusalOf(error);
  reportHandled(error, 'sending a recovery code');
  const message = messageToCustomer || reason || undefined;
  ToastrService.show(message || 'unexpected:error');
  return message;
}

export function* sendCode() {
  try {
    const cpf = yield* select(({ forgotPassword }) => forgotPassword.cpf ?? '');
    const { timeToExpireValidationCode, messageToCustomer } = yield* call(() => service.sendSMS(cpf));
    yield* put(initializingValidationSuccess(inMs(requireValue(timeToExpireValidationCode, 'waiting time'))));
    ToastrService.show(messageToCustomer);
  } catch (error) {
    // Shows the message first, then leaves for the login screen, and only then puts the failure,
    // which ends the wait in the saga that wanted to open the code screen.
    const message = showFailure(error);
    yield* call(replaceToLogin);
    yield* put(initializingValidationFailed(message));
  }
}

export function* handleSendRecoveryEmail() {
  try {
    const cpf = yield* select(({ forgotPassword }) => forgotPassword.cpf ?? '');
    const { content: email } = yield* call(() => service.sendRecoveryPasswordEmail(cpf));
    // Runs before the success action, so a response without an address ends in the catch block and
    // starts no waiting time.
    requireValue(email, 'e-mail address');
    yield* put(sendRecoveryEmailSuccess(inMs(UNTIL_NEXT_EMAIL_MS)));
    ToastrService.show('forgot-password:email-sent:success', undefined, { email });
  } catch (error) {
    yield* put(sendRecoveryEmailFailed(showFailure(error)));
  }
}

/** Opens the screen for the code, unless the customer has left. Reuses a code that was sent a moment ago. */
export function* handleTryProceedToSmsConfirmationCodeScreen() {
  // Taken before the wait, so that the check at the end compares with the screen from which the
  // customer started.
  const isWaiting = watchScreen();
  if (!(yield* select(({ forgotPassword }) => forgotPassword.expirationMoment))) {
    yield* put(initializingValidation());
    // The put may be ignored because a sending is already running. The race then receives the
    // outcome of that one, so a second press still opens the screen without a second SMS.
    const { isSent } = yield* race({
      isSent: take(ACTION_INITIALIZING_VALIDATION_SUCCESS),
      hasFailed: take(ACTION_INITIALIZING_VALIDATION_FAILED),
    });
    if (!isSent) return;
  }
  if (isWaiting()) yield* call(pushToPasswordRecoverySms);
}

export function* handleProceedToEmailSendLinkScreen() {
  const isWaiting = watchScreen();
  // Works like the SMS variant but with its own moment, so a running wait for the SMS doesn't hold
  // back an e-mail.
  if (!(yield* select(({ forgotPassword }) => forgotPassword.expirationMomentEmail))) {
    yield* put(sendRecoveryEmail());
    const { isSent } = yield* race({
      isSent: take(ACTION_SEND_RECOVERY_EMAIL_SUCCESS),
      hasFailed: take(ACTION_SEND_RECOVERY_EMAIL_FAILED),
    });
    if (!isSent) return;
  }
  if (isWaiting()) yield* call(pushToPasswordRecoveryEmail);
}
