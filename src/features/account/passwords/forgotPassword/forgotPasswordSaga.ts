/*
 * Connects the actions of the password recovery with the sagas that handle them. Sending and code
 * checks use takeLeading, which drops a repeated action while one is running. Opening screens,
 * saving and links use takeLatest, which cancels the earlier run instead.
 */
import { fork, takeLatest, takeLeading } from 'typed-redux-saga';

import { DEEP_LINK_RESET_PASSWORD } from '@/core/links/actions';
import { guarded } from '@/core/saga';

import {
  ACTION_GET_NEW_TOKEN,
  ACTION_INITIALIZING_VALIDATION,
  ACTION_PROCEED_TO_EMAIL_SEND_LINK_SCREEN,
  ACTION_SAVE_NEW_PASSWORD,
  ACTION_SEND_RECOVERY_EMAIL,
  ACTION_TRY_PROCEED_TO_SMS_CONFIRMATION_CODE_SCREEN,
  ACTION_VALIDATE_TOKEN,
} from './actions';
import {
  handleProceedToEmailSendLinkScreen,
  handleSendRecoveryEmail,
  handleTryProceedToSmsConfirmationCodeScreen,
  sendCode,
} from './channelSagas';
import { lookupSaga } from './lookupSaga';
import { handleDeepLinkResetPassword, handleSaveNewPassword, handleValidateToken } from './newPasswordSagas';

export function* forgotPasswordSaga() {
  // Forked because lookupSaga loops forever; a call would never reach the lines below.
  yield* fork(lookupSaga);
  // Ignores a second press, since a message that was sent can't be taken back.
  yield* takeLeading([ACTION_INITIALIZING_VALIDATION, ACTION_GET_NEW_TOKEN], guarded(sendCode));
  yield* takeLeading(ACTION_SEND_RECOVERY_EMAIL, guarded(handleSendRecoveryEmail));
  yield* takeLeading(ACTION_VALIDATE_TOKEN, guarded(handleValidateToken));
  // Cancelling the earlier run is harmless to the SMS: the sending belongs to the watcher above
  // and goes on, and the new run waits for its outcome.
  yield* takeLatest(
    ACTION_TRY_PROCEED_TO_SMS_CONFIRMATION_CODE_SCREEN,
    guarded(handleTryProceedToSmsConfirmationCodeScreen),
  );
  yield* takeLatest(ACTION_PROCEED_TO_EMAIL_SEND_LINK_SCREEN, guarded(handleProceedToEmailSendLinkScreen));
  // A newer save cancels the running handler, whose finally block still calls its onEnd.
  yield* takeLatest(ACTION_SAVE_NEW_PASSWORD, guarded(handleSaveNewPassword));
  yield* takeLatest(DEEP_LINK_RESET_PASSWORD, guarded(handleDeepLinkResetPassword));
}
