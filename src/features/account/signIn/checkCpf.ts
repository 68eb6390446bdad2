/*
 * Turns a CPF into a verdict that decides how the sign-in goes on. The lookup comes first, then
 * the block rules, and only a customer who passes both has their data dispatched. An invalid or
 * blocked CPF is a normal verdict, while a failed request throws to the caller.
 */
import { call, put } from 'typed-redux-saga';

import { ZOVMaskEnum } from '@/core/enums/ZOVMaskEnum';
import { ZOVValidateCpfEnum } from '@/core/enums/ZOVValidateCpfEnum';
import { MaskService } from '@/core/form/MaskService';
import { refusalOf } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { select } from '@/core/state';

import { ERRORS } from '../errors';
import { setUserDefaultInfo } from '../signUp/actions';
import {
  checkCpfSuccess,
  type CpfInfo,
  disableForgotPassword,
  enableForgotPassword,
  setCpfInfo,
  setInLoading,
  validateCpfSuccess,
} from './actions';
import { AuthService, type CpfAnswer } from './AuthService';
import { findBlock } from './findBlock';

const service = new AuthService();

export const digitsOf = (cpf: string) => MaskService.toRawValue(ZOVMaskEnum.CPF, cpf);

/** Fetches what the back-end knows about a CPF; undefined when the CPF is invalid. */
async function fetchCpfInfo(cpf: string): Promise<CpfAnswer['content'] | undefined> {
  try {
    const answer: Partial<CpfAnswer> | undefined = await service.verifyCpf(cpf);
    requireValue(answer?.content?.userInfo, 'customer info');
    return answer?.content;
  } catch (error) {
    // An invalid CPF arrives as a refused request; undefined turns it into a verdict, and other
    // errors go on to the caller.
    if (refusalOf(error).message === ERRORS.INVALID_CPF_CNPJ) return undefined;
    throw error;
  }
}

/**
 * A loyalty record without an app account gives `USER_ON_SAP`; neither of them gives `NEW_USER`.
 */
function* getCpfInfo(cpf: string): Generator<unknown, CpfInfo, unknown> {
  const known = yield* call(fetchCpfInfo, cpf);
  if (!known) return { code: ZOVValidateCpfEnum.INVALID_CPF };
  const { crmInfo, userInfo } = known;
  // Comes before the block check, so that a blocked customer doesn't keep the option from an
  // earlier check.
  yield* put(disableForgotPassword());
  // Without settings, `{}` leaves `canUseCRMInfo` undefined, so nobody is blocked.
  const message = findBlock(crmInfo, (yield* select(({ app }) => app.settings)) ?? {});
  if (message) return { code: ZOVValidateCpfEnum.INVALID_USER, message };

  yield* put(
    checkCpfSuccess({
      cpf,
      bpartner: crmInfo?.bpartner ?? '',
      motivoStatus: crmInfo?.motivoStatus ?? '',
      hasUserOnBase: userInfo.hasUserOnBase,
      hasCrmInfo: !!crmInfo,
      userInfoStatus: userInfo.motivoStatus ?? '',
      nickname: crmInfo?.apelido ?? '',
    }),
  );
  // Tested before the loyalty record: a customer with both signs in and doesn't register again.
  if (userInfo.hasUserOnBase) {
    yield* put(enableForgotPassword());
    return { code: ZOVValidateCpfEnum.USER_ON_BASE };
  }
  if (!crmInfo) return { code: ZOVValidateCpfEnum.NEW_USER };
  yield* put(setUserDefaultInfo({ cpf }));
  return { code: ZOVValidateCpfEnum.USER_ON_SAP };
}

/** Looks up a CPF, with or without mask. Throws when the request fails. */
export function* checkCpf(cpf: string) {
  yield* put(setInLoading(true));
  try {
    const verdict = yield* getCpfInfo(digitsOf(cpf));
    yield* put(validateCpfSuccess(verdict));
    yield* put(setCpfInfo(verdict));
    return verdict;
  } finally {
    // Runs after a failure too, and when `takeLatest` cancels the check.
    yield* put(setInLoading(false));
  }
}
