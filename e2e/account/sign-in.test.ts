/*
 * Signs customers in by CPF and password or by a Google account, and checks where each kind of
 * customer ends up. The helpers build on each other: signIn calls goToPassword, which loads the
 * app afresh and hands the CPF to submitCpf. Whether someone is signed in is judged by the page
 * and by the session entry in localStorage. The tests also follow that entry through reloads, a
 * second window and the sign-out.
 */
import type { Page } from '@playwright/test';

import { atHome, expect, test } from '../test';

/**
 * The password that signIn types unless a test passes another one.
 */
const GOOD = 'Senha@123';

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
const cpfField = (page: Page) => page.getByTestId('initialAuthFormCredentialInput');
const passwordField = (page: Page) => page.getByTestId('password');

async function submitCpf(page: Page, cpf: string) {
  await cpfField(page).fill(cpf);
  await page.getByRole('button', { name: 'Entrar' }).click();
}

/**
 * Loads the app anew on each call and looks for the entry button, so no session may be left from
 * an earlier customer.
 */
async function goToPassword(page: Page, cpf: string) {
  await page.goto('/');
  await page.getByRole('button', { name: 'Entre ou cadastre-se' }).click();
  await submitCpf(page, cpf);
  await expect(passwordField(page)).toBeVisible();
}

async function signIn(page: Page, cpf: string, password = GOOD) {
  await goToPassword(page, cpf);
  await passwordField(page).fill(password);
  await page.getByTestId('signin:submit:button').click();
}

/**
 * Gives null when the entry doesn't exist, which is how the tests recognise a missing session.
 */
const storedSession = (page: Page) => page.evaluate(() => localStorage.getItem('$ZOV_STORAGE_auth'));

test('Ana signs in by keyboard after a wrong password, stays in and signs out @brands', async ({
  context,
  page,
  sandbox,
}) => {
  const said: string[] = [];
  // Attached before the first page load, so that messages from the start of the app are collected
  // too.
  page.on('console', (message) => said.push(message.text()));
  await page.goto('/');
  const enter = page.getByRole('button', { name: 'Entre ou cadastre-se' });
  await enter.focus();
  await page.keyboard.press('Enter');

  // An invalid CPF shows an error on blur, and doesn't submit.
  const cpf = page.getByRole('textbox', { name: 'CPF cadastrado' });
  await cpf.focus();
  // The last two digits of a CPF are check digits. For 529.982.247-2 the weighted sum is 347, and
  // 3470 modulo 11 leaves 5, so a final 4 is wrong and a final 5 is right.
  await page.keyboard.type('52998224724');
  await expect(cpf).toHaveValue('529.982.247-24');
  await expect(page.getByText('CPF inválido')).toBeHidden();
  await page.keyboard.press('Enter');
  await expect(page.getByText('CPF inválido')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Entrar' })).toBeDisabled();
  // Replaces the final 4 with 5, after which Enter submits the form.
  await page.keyboard.press('Backspace');
  await page.keyboard.type('5');
  await page.keyboard.press('Enter');

  const password = page.getByLabel('Senha', { exact: true });
  await expect(page.getByTestId('cpf')).toHaveValue('529.982.247-25');
  await password.focus();
  await page.keyboard.type('Errada@123');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Senha inválida')).toBeVisible();
  // The refused password stays in the field, so a typing error can be corrected.
  await expect(password).toHaveValue('Errada@123');
  expect(await storedSession(page)).toBeNull();

  // A server error ends the loading state, so that she can try again.
  await password.fill(GOOD);
  // The old message must be gone before the next attempt, or it could be taken for a new refusal.
  await expect(page.getByText('Senha inválida')).toBeHidden();
  sandbox.world.faults.push({ path: 'POST /api/ecommerce/:brand/v2/user/login/app', status: 500, times: 1 });
  await page.keyboard.press('Enter');
  await expect(page.getByText('Ocorreu um erro inesperado.')).toBeVisible();
  await expect(password).toHaveValue(GOOD);
  // Submits by the button this time. Enter was used for the attempts before.
  await page.getByRole('button', { name: 'Entrar' }).click();
  await expect(atHome(page)).toBeVisible();
  // The session has to survive a page load, which it can do only through the browser's storage.
  await page.reload();
  await expect(atHome(page)).toBeVisible();

  // The passwords must appear only in the requests.
  const kept = await page.evaluate(() =>
    JSON.stringify([Object.entries(localStorage), Object.entries(sessionStorage)]),
  );
  const reported = JSON.stringify(sandbox.world.tracked);
  // Proves that something was reported at all. With an empty list, the check for passwords would
  // pass without meaning anything.
  expect(reported).toContain('autenticacao:login:senha');
  for (const traces of [kept, reported, said.join('\n')]) expect(traces).not.toMatch(/Senha@123|Errada@123/);

  // A second window must not stay signed in as Ana.
  const second = await context.newPage();
  await second.goto('/');
  await expect(atHome(second)).toBeVisible();
  await page.getByRole('link', { name: 'acessar menu de opções' }).click();
  await page.getByRole('button', { name: 'Sair' }).click();
  await expect(enter).toBeVisible();
  // The second window is neither reloaded nor clicked. It has to notice the sign-out by itself.
  await expect(second.getByRole('button', { name: 'Entre ou cadastre-se' })).toBeVisible();
  await page.reload();
  await expect(enter).toBeVisible();
  expect(await storedSession(page)).toBeNull();
});

test("customers who can't enter yet see the reason or the missing step", async ({ page }) => {
  // The app starts four times.
  test.slow();
  // Davi is blocked.
  await page.goto('/');
  await page.getByRole('button', { name: 'Entre ou cadastre-se' }).click();
  // He is stopped at the CPF step, before a password is asked for, and his input stays in the
  // field.
  await submitCpf(page, '935.411.347-80');
  await expect(page.getByText(/Para reativar a sua conta entre em contato/)).toBeVisible();
  await expect(cpfField(page)).toHaveValue('935.411.347-80');

  // Bruno's password is older than the rules.
  await signIn(page, '111.444.777-35', 'fraca123');
  await expect(heading(page, 'Alterar senha')).toBeVisible();
  // The password was correct, yet no session may be stored until he has chosen a new one.
  expect(await storedSession(page)).toBeNull();

  // Elisa must confirm her registration.
  await signIn(page, '714.287.938-60');
  await expect(page.getByText(/precisa que você atualize o seu cadastro/)).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(heading(page, 'Meus Dados')).toBeVisible();

  // Fábio has not accepted the privacy policy.
  await page.evaluate(() => localStorage.clear());
  await signIn(page, '153.509.460-56');
  await expect(heading(page, 'Termos de Uso')).toBeVisible();
});

test('a social account that nobody knows is linked by CPF and password, and then signs in alone', async ({ page }) => {
  const signInAsMarcos = async () => {
    // The wait has to begin before the click, and isn't awaited here, because a popup that opens
    // quickly would otherwise be missed.
    const consent = page.waitForEvent('popup');
    await page.getByRole('button', { name: 'Entre com Google' }).click();
    await (await consent).getByRole('link', { name: 'Marcos Tavares' }).click();
  };
  await page.goto('/');
  await signInAsMarcos();
  await expect(heading(page, 'Login com conta google Informe seu CPF para vincular')).toBeVisible();

  // Going back cancels the attempt.
  await page.getByRole('button', { name: 'Voltar para tela de inicio' }).click();
  await page.getByRole('button', { name: 'Entre ou cadastre-se' }).click();
  // The heading without Google shows that the app has dropped the social account, and that a CPF
  // typed now wouldn't be linked to it.
  await expect(heading(page, 'Informe seu CPF para continuar')).toBeVisible();
  await page.getByRole('button', { name: 'Voltar para tela de inicio' }).click();

  await signInAsMarcos();
  await submitCpf(page, '529.982.247-25');
  await expect(heading(page, 'Login com conta google Informe sua senha para vincular')).toBeVisible();
  await passwordField(page).fill(GOOD);
  await page.getByTestId('signin:submit:button').click();
  await expect(atHome(page)).toBeVisible();
  await expect(page.getByText('Agora você pode fazer login no Ruvix utilizando sua conta google')).toBeVisible();
  await page.getByRole('button', { name: 'Entendi' }).click();

  await page.getByRole('link', { name: 'acessar menu de opções' }).click();
  await page.getByRole('button', { name: 'Sair' }).click();
  // This time neither CPF nor password is asked for, because the link was saved with the account.
  await signInAsMarcos();
  await expect(atHome(page)).toBeVisible();
});

test('the password reset and the sign-up start from the sign-in', async ({ page, sandbox }) => {
  await goToPassword(page, '529.982.247-25');
  const forgot = page.getByRole('link', { name: 'Esqueci minha senha' });
  for (let i = 0; i < 2; i++) {
    await forgot.click();
    await expect(heading(page, 'Esqueci minha senha')).toBeVisible();
    await page.goBack();
  }
  // The page was opened twice but the contact data was fetched once, so the second visit must use
  // the first answer.
  expect(sandbox.world.requests.filter((request) => request.includes('customers/contact'))).toHaveLength(1);

  // The sign-up takes over only a valid CPF.
  await page.goBack();
  const register = page.getByRole('link', { name: 'Novo por aqui? Cadastre-se' });
  // The first CPF lacks its last digit, so the sign-up starts empty, and the sign-in field is
  // empty too after going back. The complete one is found in both places.
  for (const [typed, carried] of [
    ['529.982.247-2', ''],
    ['529.982.247-25', '529.982.247-25'],
  ] as const) {
    await cpfField(page).fill(typed);
    await register.click();
    await expect(heading(page, 'Quero me cadastrar')).toBeVisible();
    await expect(page.getByRole('textbox', { name: /^CPF/ })).toHaveValue(carried);
    await page.goBack();
    await expect(cpfField(page)).toHaveValue(carried);
  }
});
