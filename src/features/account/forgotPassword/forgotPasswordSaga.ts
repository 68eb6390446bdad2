/*
 * Looks up how a customer can be reached, stores the result and opens the choice of recovery
 * methods. Contacts already stored for the same CPF are used again without a request.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/components/alerts/ToastrService';
import { pushToMethodSelection } from '@/core/navigation/loginStack';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';

import { digitsOf } from '../login/checkCpf';
import { resetWizard } from '../login/flowWizard';
import {
  ACTION_FETCH_RECOVERY_PASSWORD_DATA,
  type fetchRecoveryPasswordData,
  fetchRecoveryPasswordDataSuccess,
} from './actions';
import { ForgotPasswordService } from './ForgotPasswordService';

const service = new ForgotPasswordService();

function* findContacts(typed: string) {
  const cpf = digitsOf(typed);
  const { content } = yield* call(() => service.getRecoveryPasswordData(cpf));
  const nickname = yield* select(({ login }) => login.nickname);
  // A missing phone or email becomes an empty text, since the state holds strings. The nickname
  // comes from the login state, not from the response.
  const contacts = { cpf, cellphone: content.phone ?? '', email: content.email ?? '', nickname };
  yield* put(fetchRecoveryPasswordDataSuccess(contacts));
}

function* offerMethods({ payload }: ReturnType<typeof fetchRecoveryPasswordData>) {
  try {
    // What is known already stays, with the waiting times that run.
    const known = yield* select(({ forgotPassword }) => forgotPassword.cpf);
    // Before the first fetch `known` is null, which equals no CPF, so the contacts are always
    // requested then. They are in the store before the next screen opens.
    if (payload.cpf !== known) yield* findContacts(payload.cpf);
    yield* call(pushToMethodSelection);
  } catch (error) {
    yield* put(resetWizard());
    ToastrService.show('unexpected:error');
    // Passes the error on to `guarded` after the wizard and the customer have been dealt with;
    // otherwise the failure would end here unnoticed.
    throw error;
  }
}

export function* forgotPasswordSaga() {
  yield* takeLatest(ACTION_FETCH_RECOVERY_PASSWORD_DATA, guarded(offerMethods));
}
