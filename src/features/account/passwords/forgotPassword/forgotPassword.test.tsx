/*
 * Runs the whole password recovery in the test app against a sandbox back-end, by dispatching the
 * actions that screens and links dispatch. The tests compare the current route, the toasts, the
 * recovery state and the messages the sandbox has sent. They cover the way by SMS, a refused SMS
 * and the link from the e-mail. Failures are switched on per path with sandbox.fail and stay on
 * until sandbox.heal.
 */
import { type Toast, ToastrService } from '@/core/app/ToastrService';
import { emitter } from '@/core/emitter';
import { getAuthorizationToken } from '@/core/http/token';
import { deepLinkResetPassword } from '@/core/links/actions';
import { LOGIN_STACK } from '@/core/navigation/loginStack';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';
import { account } from '@/features/account';

import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
import { trackedEvents } from '../../../../../test/trackedEvents';
import {
  cleanExpirationMoment,
  fetchRecoveryPasswordData,
  getNewToken,
  proceedToEmailSendLinkScreen,
  saveNewPassword,
  tryProceedToSMSConfirmationCodeScreen,
  validateToken,
} from './actions';

const { SCREEN } = LOGIN_STACK;
const [ana, bruno] = ['529.982.247-25', '111.444.777-35'];
const next = 'Nova#2468';

const sandbox = useSandbox();
const app = testApp(sandbox, [account]);
const { dispatch, shown, toasts } = app;
const recovery = () => app.state().forgotPassword;
/**
 * Resolves through onEnd, which the saga calls after a success as well as after a failure, so each
 * test has to check the outcome itself.
 */
const save = () => new Promise<void>((resolve) => dispatch(saveNewPassword(next, resolve)));
const settled = () => vi.waitFor(() => expect(recovery().isLoading).toBe(false));

async function lookUp(cpf: string) {
  dispatch(fetchRecoveryPasswordData(cpf));
  await shown(SCREEN.METHOD_SELECTION);
}

test('a password reset by SMS sends nothing twice', async () => {
  // Not awaited, so the lookup for the same CPF on the next line arrives while this one is running
  // and is ignored. Hence the single request below.
  dispatch(fetchRecoveryPasswordData(ana));
  await lookUp(ana);
  expect(sandbox.requests('customers/contact')).toHaveLength(1);
  expect(recovery()).toMatchObject({ cellphone: '(11) *****-7735', email: 'a*****@example.com' });

  // The second press replaces the saga that waits for the first, but joins the same sending.
  for (let presses = 0; presses < 2; presses++) dispatch(tryProceedToSMSConfirmationCodeScreen());
  await shown(SCREEN.PASSWORD_RECOVERY_SMS);
  dispatch(proceedToEmailSendLinkScreen());
  await shown(SCREEN.PASSWORD_RECOVERY_EMAIL);
  // The waiting time of the first SMS is still in the state, so the screen opens again without
  // another code.
  dispatch(tryProceedToSMSConfirmationCodeScreen());
  await shown(SCREEN.PASSWORD_RECOVERY_SMS);
  const codes = sandbox.messages().flatMap((message) => message.code ?? []);
  expect(codes).toHaveLength(1);
  const code = codes[0]!;

  // A 503 says nothing about the code, so it must not be marked as wrong. The refusal of "not it"
  // further down must be.
  sandbox.fail('/api/ecommerce/:brand/v2/customer/sms/verify-code', { status: 503 });
  dispatch(validateToken(code));
  await settled();
  expect([recovery().codeValidationFailed, toasts.at(-1)]).toEqual([false, 'unexpected:error']);
  sandbox.heal();
  dispatch(validateToken('not it'));
  await settled();
  expect([recovery().codeValidationFailed, getCurrentRoute()?.name]).toEqual([true, SCREEN.PASSWORD_RECOVERY_SMS]);
  dispatch(validateToken(code));
  await shown(SCREEN.NEW_PASSWORD);

  // The password is changed, but the response is lost.
  sandbox.fail('/api/ecommerce/:brand/client/change/password', { drop: true });
  // Although the request fails, the saga finds that the new password already works, and goes on to
  // sign in.
  await save();
  await shown(ROOT_STACKS.LOADING);
  expect(await getAuthorizationToken()).toBeDefined();
  expect(toasts.at(-1)).toBe('forgot-password:password-redefined');
  // The new password must not remain anywhere in the state.
  expect(JSON.stringify(app.state())).not.toContain(next);
});

test("an SMS that can't be sent leads back, and a later one opens no screen", async () => {
  await lookUp(ana);
  const why = 'Tente novamente em 10 minutos.';
  const path = '/api/ecommerce/:brand/v2/customer/request/sms/recovery/password';
  sandbox.fail(path, { status: 429, body: { messageToCustomer: why } });
  dispatch(tryProceedToSMSConfirmationCodeScreen());
  await shown(SCREEN.HOME);
  await settled();
  expect(toasts).toEqual([why]);
  sandbox.heal();
  // Requests a new code without the action that opens the code screen. The sending succeeds and
  // sets a new moment, but the route stays at the home screen of the login stack.
  dispatch(cleanExpirationMoment());
  dispatch(getNewToken());
  await settled();
  expect([recovery().expirationMoment, getCurrentRoute()?.name]).toEqual([expect.any(Date), SCREEN.HOME]);
});

test('the link of the e-mail works once, and is never stored or reported', async () => {
  // Collects whole toasts, because the address is passed in their params and not in the text.
  const sent: Toast[] = [];
  onTestFinished(emitter.on(ToastrService.EVENTS.TOASTR_CREATED, (toast: Toast) => void sent.push(toast)));
  await lookUp(bruno);
  dispatch(proceedToEmailSendLinkScreen());
  await shown(SCREEN.PASSWORD_RECOVERY_EMAIL);
  expect(sent.map(({ params }) => params)).toEqual([{ email: 'b*****@example.com' }]);
  const token = new URL(sandbox.messages()[0]!.link!).searchParams.get('token')!;

  dispatch(deepLinkResetPassword({ queryObject: { token } }));
  // Needs more than the default second, since the saga pauses for 1000 ms before it opens the
  // screen.
  await vi.waitFor(() => expect(getCurrentRoute()?.name).toBe(SCREEN.NEW_PASSWORD), { timeout: 2000 });
  // A failed save keeps both the screen and the token, so that the second attempt can use them.
  sandbox.fail('/api/ecommerce/:brand/client/change/password', { status: 500 });
  await save();
  expect([getCurrentRoute()?.name, recovery().token]).toEqual([SCREEN.NEW_PASSWORD, token]);
  sandbox.heal();
  await save();
  await shown(ROOT_STACKS.LOADING);
  await trackedEvents(sandbox, 'firebase');
  // Looks for the token in the state, the tracked events and the recorded requests, after the
  // password was saved.
  expect(JSON.stringify([app.state(), sandbox.events(), sandbox.requests()])).not.toContain(token);
});
