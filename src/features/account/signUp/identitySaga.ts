/*
 * Validates the first step of the sign-up in two stages. The CPF is checked first, by way of store
 * actions; only if it can be used does the service compare the personal data with it. Each outcome
 * goes to the form through `resolve` or `reject` and to the store as an action, so both stop
 * waiting. Errors that belong to no field take a separate path with a general message.
 */
import { call, put, race, take } from 'typed-redux-saga';

import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { ZOVValidateCpfEnum } from '@/core/enums/ZOVValidateCpfEnum';
import type { FieldErrors } from '@/core/form/actions';
import { getText } from '@/core/getText';
import { refusalOf } from '@/core/http/refusal';
import { pushToSignUpSecondStep } from '@/core/navigation/loginStack';
import { watchScreen } from '@/core/navigation/navigate';
import { formatDateString } from '@/utils/dates';

import { showUnexpectedError } from '../failures';
import {
  ACTION_CHECK_CPF_FAILED,
  ACTION_VALIDATE_CPF_SUCCESS,
  checkCpf,
  type validateCpfSuccess,
} from '../signIn/actions';
import { digitsOf } from '../signIn/checkCpf';
import { type basicInfoValidation, basicInfoValidationFailed, basicInfoValidationSuccess } from './actions';
import { firstMessage } from './refusals';
import { SerasaService } from './SerasaService';

const { INVALID_USER, INVALID_CPF, USER_ON_BASE } = ZOVValidateCpfEnum;
const { DATE_DMY, DATE_YMD_WITH_HYPHEN } = ZOVDateFormatEnum;

const service = new SerasaService();

/** Error texts for CPFs that can't be used for a sign-up. */
const refusedCpfs: Partial<Record<ZOVValidateCpfEnum, string>> = {
  [INVALID_USER]: 'error:invalidcpf',
  [INVALID_CPF]: 'error:invalidcpf',
  [USER_ON_BASE]: 'error:used-cpf',
};

type Person = ReturnType<typeof basicInfoValidation>['payload']['data'];

/**
 * Starts the CPF check of the sign-in and waits for its result. The race also listens for the
 * failure; without that branch the saga would wait on after a failed check.
 */
function* waitForCpfCheck(payload: ReturnType<typeof basicInfoValidation>['payload']) {
  yield* put(checkCpf(payload));
  const { checked } = yield* race({
    checked: take<ReturnType<typeof validateCpfSuccess>>(ACTION_VALIDATE_CPF_SUCCESS),
    failed: take(ACTION_CHECK_CPF_FAILED),
  });
  // Ends up in the `catch` of `handleBasicInfoValidation`, like any other unexpected failure.
  if (!checked) throw new Error('no verdict on the CPF');
  return checked.payload.code;
}

/** Resolves to errors for the fields that don't match the CPF; undefined when all match. */
async function findInvalidFields({ cpf, firstName, birthDate }: Person): Promise<FieldErrors | undefined> {
  // The service expects another date format than the one the form uses.
  const day = formatDateString(birthDate, DATE_DMY, DATE_YMD_WITH_HYPHEN);
  try {
    await service.validatePersonalData({ cpf: digitsOf(cpf), firstName, birthDate: day });
    return undefined;
  } catch (error) {
    // The back-end spells it `birthdate`, the form `birthDate`.
    const { cpf, firstName, birthdate } = refusalOf(error).errors ?? {};
    const found = { cpf: firstMessage(cpf), firstName: firstMessage(firstName), birthDate: firstMessage(birthdate) };
    // Without a message for one of the three fields, as after a lost connection, the error isn't
    // about the input and is passed on. A message for the first name alone is enough to return the
    // object, with the other two undefined.
    if (!Object.values(found).some(Boolean)) throw error;
    return found;
  }
}

/** Handles the submit of the first step. */
export function* handleBasicInfoValidation({ payload }: ReturnType<typeof basicInfoValidation>) {
  const { data, resolve, reject } = payload;
  // Called before the first wait, so that it can tell afterwards whether the customer is still on
  // this screen.
  const isWaiting = watchScreen();
  try {
    // Codes that aren't in the table give undefined and lead on to the check of the personal data.
    const refusal = refusedCpfs[yield* waitForCpfCheck(payload)];
    const errors = refusal ? { cpf: getText(refusal) } : yield* call(findInvalidFields, data);
    if (errors) {
      reject?.(errors);
      yield* put(basicInfoValidationFailed());
      return;
    }
    yield* put(basicInfoValidationSuccess());
    // A customer who has moved on isn't pulled to the second step, but the form is still resolved.
    if (isWaiting()) yield* call(pushToSignUpSecondStep);
    resolve?.();
  } catch (error) {
    // The form and the store are told before the error is thrown again, as nothing after the
    // `throw` would run.
    yield* call(showUnexpectedError);
    reject?.();
    yield* put(basicInfoValidationFailed());
    throw error;
  }
}
