/*
 * Looks up the contact data for a CPF and opens the selection of a recovery method. lookupSaga
 * takes the requests one by one and forks offerMethods for each it accepts. offerMethods calls
 * findContacts unless the CPF in the state equals the requested one, and then navigates. The
 * contacts reach the screen through the state, so they are stored before it opens.
 */
import type { Task } from 'redux-saga';
import { call, cancel, fork, put, take } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { pushToMethodSelection } from '@/core/navigation/loginStack';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { selectLogin } from '@/features/account/signIn/selectors';

import { setInLoading } from '../../signIn/actions';
import { digitsOf } from '../../signIn/checkCpf';
import { resetWizard } from '../../signIn/flowWizard';
import {
  ACTION_FETCH_RECOVERY_PASSWORD_DATA,
  type fetchRecoveryPasswordData,
  fetchRecoveryPasswordDataSuccess,
} from './actions';
import { ForgotPasswordService } from './ForgotPasswordService';

const service = new ForgotPasswordService();

/**
 * Stores only the digits of the CPF. A missing phone or e-mail becomes an empty string, which the
 * selection screen shows as a disabled option.
 */
function* findContacts(typed: string) {
  const cpf = digitsOf(typed);
  yield* put(setInLoading(true));
  try {
    const { content } = yield* call(() => service.getRecoveryPasswordData(cpf));
    const { nickname } = yield* select(selectLogin);
    const contacts = { cpf, cellphone: content.phone ?? '', email: content.email ?? '', nickname };
    yield* put(fetchRecoveryPasswordDataSuccess(contacts));
  } finally {
    // Also runs after a failure or a cancellation, so the loading state doesn't stay on.
    yield* put(setInLoading(false));
  }
}

function* offerMethods(cpf: string) {
  try {
    // Keeps contact data that is already loaded, with its running countdowns.
    const known = yield* select(({ forgotPassword }) => forgotPassword.cpf);
    if (cpf !== known) yield* findContacts(cpf);
    yield* call(pushToMethodSelection);
  } catch (error) {
    // Resets the wizard and shows a general message, then passes the error on to guarded. A
    // cancelled lookup skips this block, so it shows no error.
    yield* put(resetWizard());
    ToastrService.show('unexpected:error');
    throw error;
  }
}

/** Ignores a second press for the same CPF; a lookup for another CPF cancels the first. */
export function* lookupSaga() {
  let running: { readonly cpf: string; readonly task: Task } | undefined;
  while (true) {
    const { payload } = yield* take<ReturnType<typeof fetchRecoveryPasswordData>>(ACTION_FETCH_RECOVERY_PASSWORD_DATA);
    const { cpf } = payload;
    if (running?.task.isRunning()) {
      if (running.cpf === cpf) continue;
      yield* cancel(running.task);
    }
    // Forking keeps the loop free to take the next request while this lookup runs. The CPF is kept
    // beside the task to tell a repeated press from a new request.
    running = { cpf, task: yield* fork(guarded(offerMethods), cpf) };
  }
}
