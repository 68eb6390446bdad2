/*
 * Handles the two requests of the review: checking the customer's data against the registration,
 * then sending that data with the photos. The first one keeps the accepted data in the store, and
 * the second reads it back from there, so validation has to succeed before sending. Errors that
 * belong to a field go back to the form, and others are reported and shown as a toast.
 */
import { call, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import type { FieldErrors } from '@/core/form/actions';
import { type Refusal, refusalOf } from '@/core/http/refusal';
import { reportHandled } from '@/core/http/reportHandled';
import { normalizePhone } from '@/core/models/phones';
import { pushToDocumentFrontWarning, replaceToLogin } from '@/core/navigation/loginStack';
import { select } from '@/core/state';
import { formatDateString } from '@/utils/dates';
import { isObject } from '@/utils/isObject';
import { firstNameMask } from '@/utils/masks';

import { digitsOf } from '../../signIn/checkCpf';
import { resetWizard } from '../../signIn/flowWizard';
import {
  addUserData,
  removePhotosFromStorage,
  sendPhotosToSapFailed,
  sendPhotosToSapSuccess,
  type validateUserData,
  validateUserDataFailed,
  validateUserDataSuccess,
} from './actions';
import { ForgotPasswordIdentificationReviewService } from './ForgotPasswordIdentificationReviewService';
import { readPhotos } from './photoSagas';

type Reasons = readonly { readonly message?: string }[];

/**
 * Errors as the back-end nests them: lists of reasons for the customer's name and birth date,
 * plain strings for the contact data.
 */
interface WrongFields {
  readonly customer?: { readonly firstName?: Reasons; readonly birthdate?: Reasons };
  readonly email?: string;
  readonly cellphone?: string;
}

const service = new ForgotPasswordIdentificationReviewService();

/**
 * Turns the typed '17/05/1990' into '1990-05-17' for the back-end.
 */
const serverDate = (typed: string) =>
  formatDateString(typed, ZOVDateFormatEnum.DATE_DMY, ZOVDateFormatEnum.DATE_YMD_WITH_HYPHEN);

/** Returns the errors of fields that don't match the registration; undefined when the back-end named none. */
function fieldErrorsOf({ errors }: Refusal): FieldErrors | undefined {
  // Undefined, not an empty object, tells the caller that no field is to blame.
  if (!isObject(errors) || Object.keys(errors).length === 0) return undefined;
  const { customer, email, cellphone } = errors as WrongFields;
  // A field shows one message, so only the first reason is taken; a missing or empty list gives
  // undefined.
  const first = (reasons?: Reasons) => (Array.isArray(reasons) ? (reasons as Reasons)[0]?.message : undefined);
  return { firstName: first(customer?.firstName), birthDate: first(customer?.birthdate), email, cellphone };
}

export function* handleValidateUserData({ payload: { data, resolve, reject } }: ReturnType<typeof validateUserData>) {
  const { cellphone, birthDate, email } = data;
  // Trimmed here and not in the field, where the space of "Maria Clara" would disappear as it is typed.
  const firstName = firstNameMask(data.firstName);
  try {
    // The CPF was entered in an earlier step and isn't part of this form.
    const cpf = digitsOf(yield* select(({ forgotPassword }) => forgotPassword.cpf ?? ''));
    const phone = normalizePhone(cellphone);
    const facts = { cpf, firstName, phone, birthDate: serverDate(birthDate), email };
    yield* call(() => service.validateUserData(facts));
    yield* call(pushToDocumentFrontWarning);
    yield* put(resetWizard());
    // The phone is kept normalized but the birth date as typed, which is why request converts the
    // date again.
    yield* put(addUserData({ cpf, phone, birthDate, email, firstName }));
    yield* put(validateUserDataSuccess());
    resolve?.();
  } catch (error) {
    const answer = refusalOf(error);
    const errors = fieldErrorsOf(answer);
    // Errors of fields are an expected answer and are shown at the fields, so only the others are
    // reported and get a toast.
    if (!errors) {
      reportHandled(error, 'identification review');
      ToastrService.show('unexpected:error');
    }
    // Called in both cases, even with undefined, because the form waits for an answer.
    reject?.(errors);
    yield* put(validateUserDataFailed(answer));
  }
}

/**
 * Reads the photos at the moment of sending, so the ones retaken last are used. Errors are left to
 * handleSendPhotosToSap.
 */
function* request() {
  const { cpf, phone, birthDate, email } = yield* select((state) => state.forgotPasswordIdentificationReview);
  const photos = yield* call(readPhotos);
  const customer = { cpf: digitsOf(cpf), phone, birthDate: serverDate(birthDate), email };
  yield* call(() => service.sendPhotosAndUserData({ ...customer, ...photos }));
}

export function* handleSendPhotosToSap() {
  try {
    yield* request();
  } catch (error) {
    reportHandled(error, 'sending the documents');
    ToastrService.show('unexpected:error');
    yield* put(sendPhotosToSapFailed(error));
    // Without this return a failure would go on to the steps below, which leave the flow and
    // delete photos needed for another attempt.
    return;
  }
  yield* call(replaceToLogin);
  yield* put(removePhotosFromStorage());
  yield* put(sendPhotosToSapSuccess());
}
