/*
 * Turns the submitted second step of the sign-up into an account, then into a signed-in session.
 * The data becomes a record for the back-end, and a failed save is followed by a check of the CPF,
 * because the account may exist even though no usable answer arrived. A real failure goes back to
 * the form as field errors or a toast. Otherwise a login is dispatched and the saga waits for its
 * outcome before it clears the form and resolves the submit, so the form's promise covers both the
 * registration and the sign-in.
 */
import { call, put, take } from 'typed-redux-saga';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { SignupAnalytics } from '@/analytics/events/SignupAnalytics';
import { SocialLoginAnalytics } from '@/analytics/events/SocialLoginAnalytics';
import { setModalIdToOpen } from '@/core/app/homeAlertActions';
import { ToastrService } from '@/core/app/ToastrService';
import { emitter } from '@/core/emitter';
import { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';
import { ZOVValidateCpfEnum } from '@/core/enums/ZOVValidateCpfEnum';
import type { FieldErrors } from '@/core/form/actions';
import { refusalOf } from '@/core/http/refusal';
import { reportHandled } from '@/core/http/reportHandled';
import { requireValue } from '@/core/http/requireValue';
import { getAuthorizationToken } from '@/core/http/token';
import { SerasaUserMapOut } from '@/core/models/fieldMaps';
import { LOGIN_STACK } from '@/core/navigation/loginStack';
import { reset } from '@/core/navigation/navigate';
import { select } from '@/core/state';
import { isObject } from '@/utils/isObject';

import { showUnexpectedError } from '../failures';
import { enableForgotPassword, loginAttempt, setCpfInfo } from '../signIn/actions';
import { checkCpf, digitsOf } from '../signIn/checkCpf';
import { ACTION_SAVE_USER_SERASA_SUCCESS, clearFormValues, type saveUserSerasa, saveUserSerasaFailed } from './actions';
import { createRecord } from './createRecord';
import { firstMessage } from './refusals';
import { selectSignUpForm } from './selectors';
import { type Registered, SerasaService } from './SerasaService';

const { SCREEN } = LOGIN_STACK;
const routeName = SCREEN.SIGN_UP_SECOND_STEP;
const service = new SerasaService();

/** Maps the back-end's field names to those of the second step. */
const fields = {
  email: 'email',
  invitedCode: 'memberGetMember',
  phoneList: 'cellphone',
  'phoneList.prefix': 'cellphone',
  password: 'password',
} as const;

/** Shows the back-end's errors under their fields. If none has a field on the screen, shows a toast. */
function showFieldErrors(error: unknown, reject: ((errors?: FieldErrors) => void) | undefined) {
  // A failure without a customer object, such as a lost connection, leaves an empty set of
  // problems here and so ends in the general error toast.
  const problems = refusalOf(error).errors?.customer;
  const known = isObject(problems) ? problems : {};
  // Two back-end names share the cellphone field. If both carry a message, the one of
  // phoneList.prefix wins, because later entries overwrite earlier ones in fromEntries.
  const errors = Object.fromEntries(
    Object.entries(fields).flatMap(([name, field]) => {
      const message = firstMessage(known[name]);
      return message ? [[field, message]] : [];
    }),
  );
  // Looks through the messages of unmapped names too. The first one found serves as the toast when
  // no field can show an error.
  const other = Object.values(known).map(firstMessage).find(Boolean);
  if (Object.keys(errors).length === 0) {
    if (other) ToastrService.show(other);
    else showUnexpectedError();
  }
  // Called even with an empty object after a toast, since the submit would otherwise stay pending.
  reject?.(errors);
}

interface Newcomer {
  readonly cpfcnpj?: unknown;
  readonly password?: unknown;
  readonly firebaseToken?: string | undefined;
}

function* signIn({ cpfcnpj, password, firebaseToken }: Newcomer) {
  // The form holds the masked CPF, while the login takes digits: 123.456.789-09 becomes
  // 12345678909.
  const cpf = digitsOf(String(cpfcnpj));
  yield* put(loginAttempt({ cpf, password: String(password), firebaseToken, routeName }));
}

/** Opens the password screen if the sign-in after the registration failed, since the account exists. */
function* openSignIn() {
  // The saga pauses here until the sign-in attempt has ended. The action itself doesn't tell how
  // it ended, so the token decides: with a token there is nothing left to do.
  yield* take(ACTION_SAVE_USER_SERASA_SUCCESS);
  if (yield* call(getAuthorizationToken)) return;
  yield* put(setCpfInfo({ code: ZOVValidateCpfEnum.USER_ON_BASE }));
  yield* put(enableForgotPassword());
  // Going back must not lead to the completed registration.
  yield* call(reset, [{ name: SCREEN.HOME }, { name: SCREEN.SIGN_IN }]);
  yield* call(ToastrService.show, 'sign-up:second-step:sign-in-failed');
}

/** Whether an earlier attempt created the account and only its response was lost. */
function* isRegistered({ cpfcnpj }: Newcomer) {
  // If the check itself fails, the answer is false, so the caller shows the error of the save
  // instead of signing in to an account that may not exist.
  try {
    const { code } = yield* checkCpf(String(cpfcnpj));
    return code === ZOVValidateCpfEnum.USER_ON_BASE;
  } catch (error) {
    reportHandled(error, 'check whether the sign-up went through');
    return false;
  }
}

/** Handles the submit of the second step: registers the customer and signs them in. */
export function* handleSaveUserSerasa({ payload: { data, resolve, reject } }: ReturnType<typeof saveUserSerasa>) {
  const record = createRecord(data, { map: SerasaUserMapOut });
  const { provider } = yield* select(selectSignUpForm);
  // Stays undefined when the account was found by the check after a failed save. The two analytics
  // calls that need the customer's data are then skipped, but the sign-in goes on.
  let customer;
  try {
    const answer: Partial<Registered> | undefined = yield* call(() => service.save(record));
    // A successful status isn't enough: an answer without an id goes through the catch like a
    // failed request.
    requireValue(answer?.content?.id, 'customer');
    customer = answer?.content;
  } catch (error) {
    if (!(yield* isRegistered(data))) {
      showFieldErrors(error, reject);
      yield* put(saveUserSerasaFailed());
      return;
    }
  }
  yield* signIn(data);
  if (customer) {
    emitter.emit(AnalyticsService.SEND_CUSTOMER_TO_ANALYTICS, customer);
    SignupAnalytics.signupComplete({ userId: customer.id, routeName });
  }
  yield* put(setModalIdToOpen(ZOVModalIdEnum.SIGN_UP_REGISTRATION_COMPLETE));
  if (provider) SocialLoginAnalytics.socialRegisterComplete(provider);
  // Must come before the form is cleared and the submit resolved, so that both happen after the
  // outcome of the sign-in is known.
  yield* openSignIn();
  yield* put(clearFormValues());
  resolve?.();
}
