import { submitTo } from '@/core/form/submitTo';
import { getAuthorizationToken } from '@/core/http/token';
import { LOGIN_STACK } from '@/core/navigation/loginStack';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';
import { account } from '@/features/account';
import { keyValue } from '@/platform/storage/keyValue';

import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
import { trackedEvents } from '../../../../../test/trackedEvents';
import { fetchLoggedUser } from '../../customer/actions';
import { loginAttempt } from '../../signIn/actions';
import { RESET_PASSWORD, UPDATE_PASSWORD } from './actions';

const { SCREEN } = LOGIN_STACK;
const CHANGE = 'PUT /api/ecommerce/:brand/client/save';
const [ana, bruno] = ['52998224725', '11144477735'];
const [old, weak, next] = ['Senha@123', 'fraca123', 'Nova#2468'];

const sandbox = useSandbox();
const app = testApp(sandbox, [account]);
const passwordOf = (cpf: string) => sandbox.world.accounts.byCpf(cpf)?.account.password;
const submit = (type: string, oldPassword: string, password = next) =>
  submitTo(app.dispatch, type, { oldPassword, password, confirmationPassword: password });

test('only a confirming response changes the password', async () => {
  await app.signIn(ana);
  expect(await submit(RESET_PASSWORD, 'Outra@123')).toEqual({ current: 'Senha inválida' });
  expect(app.toasts).toEqual([]);
  for (const fault of [{ status: 200, body: { code: 409 } }, { status: 200, body: '' }, { status: 500 }]) {
    sandbox.fail(CHANGE, fault);
    expect(await submit(RESET_PASSWORD, old)).toBeUndefined();
    expect(app.toasts.splice(0)).toEqual(['unexpected:error']);
    sandbox.heal();
  }
  expect([passwordOf(ana), app.state().resetPassword.isLoading]).toEqual([old, false]);

  expect(await submit(RESET_PASSWORD, old)).toBeUndefined();
  await app.shown(ROOT_STACKS.TABBAR);
  expect([passwordOf(ana), app.toasts]).toEqual([next, ['password:success-change']]);
});

test.each([
  ['signed in', ana, old, RESET_PASSWORD],
  ['signing in', bruno, weak, UPDATE_PASSWORD],
])('a customer who is %s sees that the password changed despite a lost response', async (_, cpf, current, type) => {
  if (type === RESET_PASSWORD) {
    await app.signIn(cpf);
    app.dispatch(fetchLoggedUser());
    await vi.waitFor(() => expect(app.state().user.user).not.toBeNull());
  } else {
    app.dispatch(loginAttempt({ cpf, password: current }));
    await app.shown(SCREEN.RESET_PASSWORD);
  }
  sandbox.fail(CHANGE, { drop: true });
  expect(await submit(type, current)).toBeUndefined();
  expect([passwordOf(cpf), app.toasts]).toEqual([
    next,
    [type === RESET_PASSWORD ? 'password:success-change' : 'password:updated'],
  ]);
});

test('a sign-in continues after an outdated password was changed', async () => {
  app.dispatch(loginAttempt({ cpf: bruno, password: weak }));
  await app.shown(SCREEN.RESET_PASSWORD);
  sandbox.fail(CHANGE, { status: 422 });
  expect(await submit(UPDATE_PASSWORD, '')).toEqual({ new: 'Senha inválida' });
  expect(await getAuthorizationToken()).toBeUndefined();

  sandbox.heal();
  expect(await submit(UPDATE_PASSWORD, '')).toBeUndefined();
  await app.shown(ROOT_STACKS.LOADING);
  expect([passwordOf(bruno), !!(await getAuthorizationToken())]).toEqual([next, true]);
  expect(app.toasts).toEqual(['password:updated']);
  await trackedEvents(sandbox, 'firebase');
  await app.flush();
  const kept = [app.state(), sandbox.events(), await keyValue.getItem('root')];
  expect(JSON.stringify(kept)).not.toContain(next);
});

test('a failed sign-in with the new password opens the welcome screen, which says that it is valid', async () => {
  app.dispatch(loginAttempt({ cpf: bruno, password: weak }));
  await app.shown(SCREEN.RESET_PASSWORD);
  sandbox.fail('/api/ecommerce/:brand/v2/user/login/app');
  expect(await submit(UPDATE_PASSWORD, '')).toBeUndefined();
  await app.shown(SCREEN.HOME);
  expect([passwordOf(bruno), await getAuthorizationToken()]).toEqual([next, undefined]);
  expect(app.toasts).toEqual(['password:updated', 'error:unexpected', 'password:updated']);
});
