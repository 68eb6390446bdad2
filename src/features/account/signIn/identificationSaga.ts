import { call, put } from 'typed-redux-saga';

import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { ZOVMaskEnum } from '@/core/enums/ZOVMaskEnum';
import { ZOVValidateCpfEnum } from '@/core/enums/ZOVValidateCpfEnum';
import { submitEnded } from '@/core/form/actions';
import { MaskService } from '@/core/form/MaskService';
import { pushToSignInScreen, pushToValidationSerasa } from '@/core/navigation/loginStack';
import { watchScreen } from '@/core/navigation/navigate';
import { select } from '@/core/state';

import { ERRORS, errorText } from '../errors';
import {
  type checkCpf as askForCheck,
  checkCpfFailed,
  clearShouldFidelityUserUpdateRegister,
  disableForgotPassword,
  enableForgotPassword,
  type fetchAuthInfo,
  setInLoading,
  setShouldFidelityUserUpdateRegister,
  type Submission,
} from './actions';
import { AuthService } from './AuthService';
import { checkCpf } from './checkCpf';
import { selectCpfInfo } from './selectors';

/** Name of the form that asks for the CPF. */
export const INITIAL_AUTH_FORM = 'initialAuth';

const service = new AuthService();

/** Checks the CPF for the sign-up, which waits for the result or the failure. */
export function* handleCheckCpf({ payload }: ReturnType<typeof askForCheck>) {
  try {
    yield* checkCpf(payload.data.cpf);
  } catch (error) {
    yield* put(checkCpfFailed());
    payload.reject?.();
    throw error;
  }
}

const hasAccount = (email: string) =>
  service.verifyEmail(email).then(
    () => true,
    () => false,
  );

const isRefused = (code?: ZOVValidateCpfEnum) =>
  code === ZOVValidateCpfEnum.INVALID_USER || code === ZOVValidateCpfEnum.INVALID_CPF;

/** Opens the sign-up for customers without an app account. */
function* openSignUp(code: ZOVValidateCpfEnum | undefined) {
  if (code === ZOVValidateCpfEnum.USER_ON_SAP) yield* put(setShouldFidelityUserUpdateRegister());
  else if (code !== ZOVValidateCpfEnum.NEW_USER) return;
  yield* call(pushToValidationSerasa);
}

function* identify(identification: string) {
  if (MaskService.isValid(ZOVMaskEnum.CPF, identification)) return yield* checkCpf(identification);
  const isKnown = yield* call(hasAccount, identification);
  return { code: isKnown ? ZOVValidateCpfEnum.USER_ON_BASE : ZOVValidateCpfEnum.NEW_USER };
}

/**
 * Opens the next screen for a CPF or e-mail, unless the customer has left; a refusal shows its reason under the field.
 */
export function* handleFetchAuthInfo({ payload }: ReturnType<typeof fetchAuthInfo>) {
  const isWaiting = watchScreen();
  yield* put(setInLoading(true));
  const { code, message } = yield* identify(payload.identification);
  yield* put(setInLoading(false));
  if (!isWaiting()) return;
  yield* put(clearShouldFidelityUserUpdateRegister());
  yield* openSignUp(code);
  if (code === ZOVValidateCpfEnum.USER_ON_BASE) {
    yield* call(pushToSignInScreen);
    yield* put(enableForgotPassword());
  } else if (isRefused(code)) {
    yield* put(disableForgotPassword());
    yield* put(submitEnded(INITIAL_AUTH_FORM, { cpf: message ?? errorText(ERRORS.INVALID_CPF_CNPJ) }));
  }
}

/** Handles customers on the password screen whose check found no account with a password. */
export function* continueSignIn(reject: Submission<unknown>['reject']) {
  const { code, message } = (yield* select(selectCpfInfo)) ?? {};
  yield* put(clearShouldFidelityUserUpdateRegister());
  yield* openSignUp(code);
  if (code === ZOVValidateCpfEnum.INVALID_USER) {
    yield* call(ZOVGlobalAlert.show, {
      v4: true,
      title: 'alert:atention',
      text: message,
      onConfirmText: 'alert:confimation',
    });
  }
  if (isRefused(code)) reject?.({ cpf: errorText(ERRORS.INVALID_CPF_CNPJ) });
}
