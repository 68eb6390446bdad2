import type { Action } from 'redux';
import { call, put, takeLatest } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import type { FieldErrors } from '@/core/form/actions';
import { isRefused } from '@/core/http/refusal';
import { registerToken, removeToken } from '@/core/http/token';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { guarded } from '@/core/saga';
import { type RootState, select } from '@/core/state';

import { selectUser } from '../../customer/selectors';
import { ERRORS, errorText } from '../../errors';
import type { Submission } from '../../signIn/actions';
import { digitsOf } from '../../signIn/checkCpf';
import { isPasswordCorrect } from '../../signIn/isPasswordCorrect';
import { signInWithNewPassword } from '../../signIn/signInWithNewPassword';
import { ForgotPasswordService } from '../forgotPassword/ForgotPasswordService';
import { type PasswordChange, RESET_PASSWORD, setIsLoading, UPDATE_PASSWORD } from './actions';

/** `resetPassword` or `updatePassword`, as submitted by the form. */
interface Submitted extends Action {
  readonly payload: Submission<PasswordChange>;
}

const service = new ForgotPasswordService();
const selectCpf = (state: RootState) => selectUser(state)?.cpf ?? '';

async function changePassword(data: PasswordChange, cpf: string) {
  try {
    const answer = await service.changePassword(data);
    if (answer?.code !== 200) throw new Error('the back-end did not say that the password was changed');
  } catch (error) {
    if (!(await isPasswordCorrect(cpf, data.password))) throw error;
  }
}

/** A refused password shows an error under the field; other failures show a toast. */
function showFailure(error: unknown, field: string, reject?: (errors?: FieldErrors) => void) {
  if (isRefused(error)) {
    reject?.({ [field]: errorText(ERRORS.WRONG_PASSWORD) });
    return;
  }
  ToastrService.show('unexpected:error');
  reject?.();
  throw error;
}

function* handleResetPassword({ payload: { data, resolve, reject } }: Submitted) {
  yield* put(setIsLoading(true));
  try {
    const cpf = yield* select(selectCpf);
    yield* call(changePassword, data, cpf);
    ToastrService.show('password:success-change');
    yield* call(replaceToHome);
    resolve?.();
  } catch (error) {
    showFailure(error, 'current', reject);
  } finally {
    yield* put(setIsLoading(false));
  }
}

function* handleUpdatePassword({ payload: { data, resolve, reject } }: Submitted) {
  const { tokenContent, user } = yield* select((state) => state.resetPassword);
  const { token = '', refreshToken, expiresIn } = tokenContent;
  const cpf = digitsOf(user.username ?? '');
  try {
    yield* call(registerToken, token, refreshToken, expiresIn);
    yield* call(changePassword, { ...data, oldPassword: user.password ?? '' }, cpf);
  } catch (error) {
    yield* call(removeToken);
    // The error belongs to the new password: the field for the current one isn't shown here.
    showFailure(error, 'new', reject);
    return;
  }
  // From here on the new password is valid.
  yield* call(removeToken);
  ToastrService.show('password:updated');
  yield* signInWithNewPassword({ cpf, password: data.password }, 'password:updated');
  resolve?.();
}

export function* resetPasswordSaga() {
  yield* takeLatest(RESET_PASSWORD, guarded(handleResetPassword));
  yield* takeLatest(UPDATE_PASSWORD, guarded(handleUpdatePassword));
}
