/*
 * Signs a customer in with CPF and password, from the password screen or straight after a
 * registration. A submit first makes sure that the CPF has a verdict, and sends the credentials
 * only for `USER_ON_BASE`. The session then goes to `enterApp` or to the password change.
 */
import { call, put } from 'typed-redux-saga';

import { cleanChat } from '@/core/app/chatbotActions';
import { ZOVValidateCpfEnum } from '@/core/enums/ZOVValidateCpfEnum';
import { isValidPassword } from '@/core/form/validators';
import { refusalOf } from '@/core/http/refusal';
import { UserLoginMapOut } from '@/core/models/fieldMaps';
import { UserLogin } from '@/core/models/UserLogin';
import { pushToResetPassword } from '@/core/navigation/loginStack';
import { select } from '@/core/state';

import { ERRORS, errorText } from '../errors';
import { showUnexpectedError } from '../failures';
import { setUpdatePasswordContent } from '../passwords/resetPassword/actions';
import { type Credentials, type loginSerasa, setInLoading } from './actions';
import { AuthService } from './AuthService';
import { checkCpf, digitsOf } from './checkCpf';
import { endLoaders } from './endLoaders';
import { enterApp, sessionOf } from './enterApp';
import { continueSignIn } from './identificationSaga';
import { selectCpfInfo } from './selectors';

const service = new AuthService();

/** A password that doesn't meet the current rules must be changed before the customer is signed in. */
export function* signInWithPassword({ cpf, password, routeName }: Credentials) {
  // Needed even after a submit, since `signIn` has switched the loading off by now.
  yield* put(setInLoading(true));
  const user = new UserLogin({ cpf: digitsOf(cpf), password }, UserLoginMapOut);
  const session = sessionOf(yield* call(() => service.loginEcommerce(user)));
  // Tested after the login, so an old password that breaks the rules still proves who the customer
  // is.
  if (isValidPassword(password)) {
    yield* call(enterApp, session, undefined, routeName);
    return;
  }
  // `enterApp` ends the loading itself; this branch has to do it here.
  yield* put(setInLoading(false));
  // Stored before the screen opens. The session isn't registered here, only handed over.
  yield* put(setUpdatePasswordContent({ tokenContent: session, user }));
  yield* call(pushToResetPassword, { token: session.token });
}

function* signIn({ data, reject }: ReturnType<typeof loginSerasa>['payload']) {
  yield* put(setInLoading(true));
  // Restarting the sign-in clears the result while the password screen may still be open.
  const { code } = (yield* select(selectCpfInfo)) ?? (yield* checkCpf(data.cpf));
  // For `USER_ON_BASE` this merely clears the fidelity flag; other verdicts open the sign-up or
  // are refused.
  yield* continueSignIn(reject);
  yield* put(cleanChat());
  yield* put(setInLoading(false));
  if (code === ZOVValidateCpfEnum.USER_ON_BASE) yield* signInWithPassword(data);
}

/** Handles the submit of the password screen. */
export function* handleLoginSerasa({ payload }: ReturnType<typeof loginSerasa>) {
  try {
    yield* signIn(payload);
    payload.resolve?.();
  } catch (error) {
    yield* endLoaders();
    // Without `reject` there is no field to show the error under, so a wrong password gets the
    // toast as well.
    if (payload.reject && refusalOf(error).details?.error_description === ERRORS.WRONG_PASSWORD) {
      payload.reject({ password: errorText(ERRORS.WRONG_PASSWORD) });
      return;
    }
    yield* call(showUnexpectedError);
    payload.reject?.();
    throw error;
  }
}
