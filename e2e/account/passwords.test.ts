/*
 * Replaces passwords in three ways: forced at the sign-in and later from the menu, by a code sent
 * by SMS, and by a link sent by e-mail. Small helpers walk to the password page and fill in the
 * forms, while the tests press the buttons that send them. Codes and links are read from the
 * sandbox's messages, so a test first waits until the page shows that something was sent. Two of
 * the tests also search the browser's storage and the tracked reports for passwords or the token.
 */
import type { Page } from '@playwright/test';

import { atHome, expect, test } from '../test';

const [ANA, BRUNO] = ['529.982.247-25', '111.444.777-35'];

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
/**
 * Without `exact`, a name matches any label that contains it, in upper or lower case.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/**
 * Needs a signed-out page that shows the entry button. It stops before the password is typed,
 * because the reset tests leave from there by the forgotten-password link.
 */
async function goToPassword(page: Page, cpf: string) {
  await button(page, 'Entre ou cadastre-se').click();
  await page.getByTestId('initialAuthFormCredentialInput').fill(cpf);
  await button(page, 'Entrar').click();
  await expect(page.getByTestId('password')).toBeVisible();
}

async function signIn(page: Page, cpf: string, password: string) {
  await goToPassword(page, cpf);
  await page.getByTestId('password').fill(password);
  await page.getByTestId('signin:submit:button').click();
}

/**
 * Sending is left to the caller, since the forms are sent in different ways: by two different
 * buttons, and once by Enter.
 */
async function chooseNewPassword(page: Page, password: string) {
  await page.getByLabel('Insira a nova senha').fill(password);
  await page.getByLabel('Confirme a nova senha').fill(password);
}

/** Returns what the browser stored and what was sent to vendors. */
async function tracesOf(page: Page, tracked: unknown) {
  // The address is included because a reset link carries its token there.
  const kept = await page.evaluate(() =>
    JSON.stringify([location.href, Object.entries(localStorage), Object.entries(sessionStorage)]),
  );
  return kept + JSON.stringify(tracked);
}

test('Bruno must choose a better password to come in, and changes it again later', async ({ page, sandbox }) => {
  const { faults, tracked, accounts } = sandbox.world;
  await page.goto('/');
  await signIn(page, BRUNO, 'fraca123');
  await expect(page.getByText('atualize sua senha de acordo com as novas regras')).toBeVisible();
  await button(page, 'ENTENDI').click();

  const change = button(page, 'Redefinir Senha');
  const current = page.getByTestId('change-password:input:current-password');
  // Right after the sign-in the old password isn't asked for again. The same locator is filled
  // further below, where the form is opened from the menu.
  await expect(current).toBeHidden();
  // This one has capitals, small letters and a digit but no symbol, so the form itself refuses it
  // and the button stays disabled.
  await chooseNewPassword(page, 'Semsimbolo1');
  await expect(page.getByText('Senha não segue as regras abaixo')).toBeVisible();
  await expect(change).toBeDisabled();
  await chooseNewPassword(page, 'Primeira@1');
  // The next password meets the rules of the form, so a refusal has to come from the back end. The
  // fault provides it once.
  faults.push({ path: 'PUT /api/ecommerce/:brand/client/save', status: 422, times: 1 });
  await change.click();
  await expect(page.getByText('Senha inválida')).toBeVisible();
  await expect(page.getByLabel('Insira a nova senha')).toBeFocused();
  // The fields keep their content after the refusal, so Enter is enough to send the same password
  // again.
  await page.getByLabel('Confirme a nova senha').press('Enter');
  await expect(atHome(page)).toBeVisible();

  await page.getByRole('link', { name: 'acessar menu de opções' }).click();
  await button(page, 'Alterar Senha').click();
  // The old password must be refused now, which proves that the first change was really saved.
  await current.fill('fraca123');
  await chooseNewPassword(page, 'Segunda@2');
  await change.click();
  await expect(page.getByText('Senha inválida')).toBeVisible();
  await current.fill('Primeira@1');
  await change.click();
  await expect(page.getByText('Senha alterada com sucesso!')).toBeVisible();
  await expect(atHome(page)).toBeVisible();

  expect(accounts.byCpf(BRUNO)?.account.password).toBe('Segunda@2');
  expect(await tracesOf(page, tracked)).not.toMatch(/fraca123|Primeira@1|Segunda@2/);
});

test('Ana resets her password by SMS after entering a wrong code @brands', async ({ page, sandbox }) => {
  await page.goto('/');
  await goToPassword(page, ANA);
  await page.getByRole('link', { name: 'Esqueci minha senha' }).click();
  await expect(page.getByRole('radio', { name: 'Receber via SMS' })).toBeChecked();
  await button(page, 'Continuar').click();

  const field = page.getByLabel('Insira o código de 6 dígitos');
  await expect(field).toBeFocused();
  // The countdown is already running when the check looks, so any second from 1:00 to 1:59 is
  // accepted.
  await expect(page.getByText(/Solicite um novo código em 1:\d\d/)).toBeVisible();
  const code = sandbox.world.messages.at(-1)?.code ?? '';
  // Makes sure that the code is wrong: 123456 is typed unless it happens to be the real one, and
  // then 654321.
  await field.fill(code === '123456' ? '654321' : '123456');
  await button(page, 'Continuar').click();
  await expect(page.getByText('Token Inválido. Tente novamente.')).toBeVisible();
  await field.fill(code);
  await button(page, 'Continuar').click();

  await expect(heading(page, 'Nova senha')).toBeVisible();
  await chooseNewPassword(page, 'Nova#2468');
  await button(page, 'Continuar').click();
  await expect(page.getByText('Senha redefinida com sucesso.')).toBeVisible();
  await expect(atHome(page)).toBeVisible();
  // The wrong attempt must not have caused a second message. The right code was still the first
  // one.
  expect(sandbox.world.messages).toHaveLength(1);
});

test('Ana resets her password by the link of an e-mail, which works once', async ({ page, sandbox }) => {
  const { messages, tracked } = sandbox.world;
  await page.goto('/');
  await goToPassword(page, ANA);
  await page.getByRole('link', { name: 'Esqueci minha senha' }).click();
  await page.getByRole('radio', { name: 'Receber via E-mail' }).click();
  await button(page, 'Continuar').click();
  await expect(page.getByText('E-mail enviado com sucesso para a*****@example.com')).toBeVisible();

  // The link is read after the page has confirmed the sending, because the message may not exist
  // before.
  const link = messages.at(-1)?.link ?? '';
  await page.goto(link);
  await expect(heading(page, 'Nova senha')).toBeVisible();
  await chooseNewPassword(page, 'Nova#2468');
  await button(page, 'Continuar').click();
  await expect(page.getByText('Senha redefinida com sucesso.')).toBeVisible();
  // The page was opened with the token in its address, so this also proves that the address no
  // longer holds it.
  expect(await tracesOf(page, tracked)).not.toContain(new URL(link).searchParams.get('token'));
  // The reset by link ends signed out, unlike the one by SMS, so the new password is tried by
  // hand.
  await signIn(page, ANA, 'Nova#2468');
  await expect(atHome(page)).toBeVisible();

  // The link opens the same form for signed-in customers. Going back leads into the app.
  await page.goto(link);
  // A used link still opens the form. The refusal comes when the form is sent.
  await chooseNewPassword(page, 'Outra#1357');
  await button(page, 'Continuar').click();
  await expect(page.getByText('Ops! Ocorreu um erro inesperado.')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(atHome(page)).toBeVisible();
});
