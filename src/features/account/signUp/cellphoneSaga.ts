/*
 * Requests a code for a new telephone and checks the code that the customer enters. Both handlers
 * send the CPF chosen by `selectCpf` along with their request and keep the confirmation state in
 * the store up to date. Failures are reported and turned into a message here, so neither saga ends
 * with an error when the service refuses.
 */
import { call, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVConfirmationCodeTypeEnum } from '@/core/enums/ZOVConfirmationCodeTypeEnum';
import { ZOVMaskEnum } from '@/core/enums/ZOVMaskEnum';
import { MaskService } from '@/core/form/MaskService';
import { refusalOf } from '@/core/http/refusal';
import { reportHandled } from '@/core/http/reportHandled';
import { requireValue } from '@/core/http/requireValue';
import { type RootState, select } from '@/core/state';
import { selectConfirmationCode } from '@/features/account/customer/confirmationCode/selectors';
import { selectUser } from '@/features/account/customer/selectors';
import { selectLoginCpf } from '@/features/account/signIn/selectors';

import {
  clearState,
  initializingValidation,
  initializingValidationFailed,
  initializingValidationSuccess,
  validateTokenFailed,
  validateTokenSuccess,
} from '../customer/confirmationCode/actions';
import type { getNewCellphoneValidateToken, validateCellphoneToken } from './actions';
import { SerasaService } from './SerasaService';

const UNEXPECTED = 'unexpected:error';
const service = new SerasaService();

/** The customer's own CPF first: one that was looked up before the sign-in may belong to somebody else. */
const selectCpf = (state: RootState) => selectUser(state)?.cpf || selectLoginCpf(state);

/** Sends a code to the phone that the customer wants to register. */
export function* handleGetNewCellphoneValidateToken({
  payload: cellphone,
}: ReturnType<typeof getNewCellphoneValidateToken>) {
  const cpf = yield* select(selectCpf);
  // Comes before the request, because `initializingConfirmation` is read again once the answer is
  // there.
  yield* put(initializingValidation(ZOVConfirmationCodeTypeEnum.CELLPHONE));
  try {
    // The service gets the number without the mask that the form shows.
    const digits = MaskService.toRawValue(ZOVMaskEnum.PHONE, cellphone);
    const answer = yield* call(() => service.getNewValidationCellphoneToken(cpf, digits));
    requireValue(answer?.timeToExpireValidationCode, 'waiting time');
    // The customer has left the screen meanwhile.
    if (!(yield* select(selectConfirmationCode)).initializingConfirmation) return;
    yield* put(initializingValidationSuccess(answer.timeToExpireValidationCode));
    yield* call(ToastrService.show, answer.messageToCustomer);
  } catch (failure) {
    reportHandled(failure, 'code for a new telephone');
    const { messageToCustomer, error } = refusalOf(failure);
    // Falls back step by step: a refusal with only an `error` shows that text, and one with
    // neither shows the general text key. The toast and the store get the same message.
    const message = messageToCustomer || error || UNEXPECTED;
    yield* call(ToastrService.show, message);
    yield* put(initializingValidationFailed(message));
  }
}

/**
 * Checks the entered code, and calls `onSuccess` only if the service accepts it. A refusal is
 * stored as the error, and the caller isn't called back.
 */
export function* handleValidateCellphoneToken({
  payload: { token, onSuccess },
}: ReturnType<typeof validateCellphoneToken>) {
  const cpf = yield* select(selectCpf);
  try {
    yield* call(() => service.validateCellphoneToken(cpf, token));
  } catch (failure) {
    reportHandled(failure, 'check of a telephone code');
    yield* put(validateTokenFailed(refusalOf(failure).error || UNEXPECTED));
    return;
  }
  // Stands outside the `try`, so that an error thrown by `onSuccess` isn't stored as a refused
  // code. The callback comes last and finds the store already updated.
  yield* put(validateTokenSuccess(token));
  yield* put(clearState());
  yield* call(onSuccess);
}
