import { call, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { refusalOf } from '@/core/http/refusal';
import { reportHandled } from '@/core/http/reportHandled';
import { requireValue } from '@/core/http/requireValue';
import type { CreateUser } from '@/core/models/CreateUser';
import { SignUpUserMapOut } from '@/core/models/fieldMaps';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { watchScreen } from '@/core/navigation/navigate';
import { hasHome, replaceToLoading } from '@/core/navigation/rootNavigation';
import { select } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';
import { formatDateString } from '@/utils/dates';

import { fetchLoggedUser, removeLoggedUser, updateLoggedUser } from '../customer/actions';
import { loginAttempt } from '../signIn/actions';
import { type saveUserAttempt, saveUserFailed, saveUserSuccess } from './actions';
import { createRecord } from './createRecord';
import { saveErrors } from './refusals';
import { type Registered, SerasaService } from './SerasaService';

const { DATE_DMY, DATE_YMD_WITH_HYPHEN } = ZOVDateFormatEnum;
const UNCONFIRMED = 'Error validating customer data';

const service = new SerasaService();

const clearMandatoryFlow = () => StorageService.remove(ZOVStorageEnum.EXITED_ON_MANDATORY_FLOW);
/** After a sign-in, runs the start sequence, which loads the home's content and opens a pending deep link. */
const enterHome = () => (hasHome() ? replaceToHome() : replaceToLoading());

/** Saves changed data and opens the home, except in shop and go, which only asks for a new phone number. */
function* edit(record: CreateUser, isShopAndGo: boolean) {
  const isWaiting = watchScreen();
  yield* call(() => service.edit(record));
  yield* put(fetchLoggedUser());
  ToastrService.show('sign-up:success');
  if (isWaiting() && !isShopAndGo) yield* call(enterHome);
}

function* create(record: CreateUser, typedBirthDate: unknown) {
  const { cpfcnpj: cpf = '', firstName = '', password = '' } = record;
  if (yield* select(({ signUp }) => signUp.isSapUser)) {
    const birthDate = formatDateString(String(typedBirthDate), DATE_DMY, DATE_YMD_WITH_HYPHEN);
    yield* call(() => service.validatePersonalData({ cpf, firstName, birthDate }));
  }
  const answer: Partial<Registered> | undefined = yield* call(() => service.save(record));
  requireValue(answer?.content?.id, 'customer');
  yield* put(loginAttempt({ cpf, password }));
}

/** Handles the submit of the form with the whole registration. */
export function* handleSaveUserAttempt({ payload: { user, isEdit, isShopAndGo } }: ReturnType<typeof saveUserAttempt>) {
  try {
    const record = createRecord(user, { map: SignUpUserMapOut, isEdit, isShopAndGo });
    if (isEdit) yield* edit(record, isShopAndGo);
    else yield* create(record, user.birthDate);
    yield* call(clearMandatoryFlow);
    yield* put(saveUserSuccess());
  } catch (error) {
    reportHandled(error, 'saving the customer');
    const errors = saveErrors(error);
    // The screens of shop and go have no form to show the errors in.
    if (isShopAndGo && errors[0]) ToastrService.show(errors[0]);
    yield* put(saveUserFailed(errors));
  }
}

export function* handleAcceptPrivacyPolicy() {
  try {
    yield* call(() => service.edit({ acceptPrivacyPolicy: true }));
    yield* put(fetchLoggedUser());
    yield* call(clearMandatoryFlow);
    yield* call(enterHome);
  } catch (error) {
    if (refusalOf(error).error === UNCONFIRMED) {
      yield* put(updateLoggedUser(true));
      return;
    }
    // The terms aren't accepted, so the next start must not restore this session.
    yield* put(removeLoggedUser());
    ToastrService.show('term-screen:error:try-again-later');
    throw error;
  }
}
