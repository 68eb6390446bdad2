/*
 * Covers the life of an account: signing up with an invitation, completing a registration, passing
 * the mandatory steps after a sign-in, and ending the membership. The helpers work on the page as
 * it is and never load the app themselves, so a test opens it first and signs out before the next
 * customer comes. What the page shows is compared with the sandbox's accounts, messages and
 * request log. Several buttons are double-clicked on purpose, and the log then shows whether the
 * request went out once.
 */
import type { Page } from '@playwright/test';

import { atHome, expect, test } from '../test';

const ANA = '529.982.247-25';
const CARLA = '390.533.447-05';
const RITA = '123.456.789-09';
const PASSWORD = 'Segura#2024';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const openMenu = (page: Page) => page.getByRole('link', { name: 'acessar menu de opções' }).click();

/**
 * Waits for the postal code field, so that callers find the form ready.
 */
async function openMyData(page: Page) {
  await openMenu(page);
  await press(page, 'Meus Dados');
  await expect(field(page, /^CEP/)).toBeVisible();
}

/**
 * Doesn't wait for a result, because the customers here land on different pages: home, the terms
 * of use or a notice.
 */
async function signIn(page: Page, cpf: string, password = 'Senha@123') {
  await press(page, 'Entre ou cadastre-se');
  await page.getByTestId('initialAuthFormCredentialInput').fill(cpf);
  await press(page, 'Entrar');
  // Both steps have a button called "Entrar". Filling the password waits for the second step, so
  // the press below can't hit the first one.
  await page.getByTestId('password').fill(password);
  await press(page, 'Entrar');
}

test('an invited customer signs up, and confirms a new phone with a code @brands', async ({ page, sandbox }) => {
  test.slow();
  const { world } = sandbox;
  await page.goto('/cadastro/convide-e-ganhe/AMIGO01001');
  await expect(heading(page, 'Etapa 1 de 2')).toBeVisible();

  // By keyboard alone, starting with a CPF that already has an account.
  await field(page, /^Nome conforme/).focus();
  // The values follow the tab order of the fields, so a field that moves breaks this loop. The
  // last value is 31 February 1990, a day that doesn't exist, and leaving the field by Tab shows
  // the error.
  for (const typed of ['Rita', 'Prado', 'Ritinha', ANA, '31021990']) {
    await page.keyboard.type(typed);
    await page.keyboard.press('Tab');
  }
  await expect(page.getByText('Data de nascimento inválida')).toBeVisible();
  await field(page, /^Data/).fill('09051990');
  await press(page, 'Continuar');
  // The form accepts this CPF as valid. That it's taken becomes known only after the step is sent.
  await expect(page.getByText('CPF já está sendo utilizado')).toBeVisible();
  await field(page, /^CPF/).fill(RITA);
  await press(page, 'Continuar');

  // The second step has the invitation code filled in, and shows the back-end's errors.
  await expect(page.getByRole('switch', { name: 'Um amigo me convidou' })).toBeChecked();
  await expect(field(page, /^Escreva o código/)).toHaveValue('AMIGO01001');
  // The address and its confirmation are changed together, since they have to match.
  const fillEmail = async (email: string) => {
    await page.getByTestId('signup:email:field').fill(email);
    await page.getByTestId('signup:email-confirmation:field').fill(email);
  };
  await fillEmail('ana.moreira@example.com');
  await page.getByTestId('signup:cellphone:field').fill('11981234567');
  await page.getByTestId('signup:password:field').fill(PASSWORD);
  await page.getByTestId('signup:password-confirm:field').fill(PASSWORD);
  // SMS is ticked and e-mail news is not. The saved account must show exactly this difference.
  await page.getByRole('checkbox', { name: 'SMS' }).click();
  // Everything else is filled in by now, so the terms are what still holds the button back.
  await expect(page.getByRole('button', { name: 'Finalizar Cadastro' })).toBeDisabled();
  await page.getByRole('checkbox', { name: /^Li e aceito/ }).click();
  await press(page, 'Finalizar Cadastro');
  await expect(page.getByText('E-mail inserido já está vinculado a outro CPF')).toBeVisible();
  await fillEmail('rita@example.com');
  await press(page, 'Finalizar Cadastro');
  await expect(atHome(page)).toBeVisible();
  await expect(page.getByRole('dialog', { name: 'Parabéns! Cadastro finalizado' })).toBeVisible();
  await press(page, 'Entendi');
  const rita = world.accounts.byCpf(RITA)!;
  expect(rita).toMatchObject({ smsInfo: true, newsLetter: false, account: { invitedBy: 'AMIGO01001' } });

  // A new phone: neither a wrong nor an expired code confirms it.
  await openMyData(page);
  await page.getByRole('radio', { name: 'Outros' }).click();
  await field(page, /^Celular/).fill('21981112233');
  const save = page.getByRole('button', { name: 'SALVAR' });
  // The second click must not send a second code, which the count of messages below confirms.
  await save.dblclick();
  const code = field(page, 'Insira o código de 6 dígitos');
  await expect(page.getByText(/Solicite um novo código em 01:/)).toBeVisible();
  // A function, because messages keep arriving: the first code is codes()[0], and the one asked
  // for later is codes()[1].
  const codes = () => world.messages.filter(({ kind }) => kind === 'sms').map((sms) => sms.code!);
  expect(codes()).toHaveLength(1);
  // Picks a code that is surely wrong, even if the real one is 000000. No button is pressed, as
  // the sixth digit sends the code.
  await code.fill(codes()[0] === '000000' ? '111111' : '000000');
  const refused = page.getByText('Token Inválido. Tente novamente.');
  await expect(refused).toBeVisible();
  // Typing on removes the message. The check after the next code then sees a new refusal, not the
  // old one.
  await code.pressSequentially('1');
  await expect(refused).toBeHidden();
  world.accounts.expireCodes();
  // This is the right code, refused now because it has expired.
  await code.fill(codes()[0]!);
  await expect(refused).toBeVisible();
  await press(page, 'Solicite um novo código');
  // The countdown starts again once a new code is on its way, so codes()[1] can be read after
  // this.
  await expect(page.getByText(/Solicite um novo código em 01:/)).toBeVisible();
  await code.fill(codes()[1]!);
  await expect(page.getByText('Cadastro Alterado com Sucesso')).toBeVisible();
  await expect(atHome(page)).toBeVisible();
  // The double click and the two refused codes must not have saved anything: one request, sent
  // after the right code.
  expect(world.requests.filter((request) => /^PUT .*customer\/save/.test(request))).toHaveLength(1);

  // After signing in again the saved values are shown. None of them is in the reports.
  await openMenu(page);
  await press(page, 'Sair');
  await signIn(page, RITA, PASSWORD);
  await openMyData(page);
  await expect(field(page, /^Celular/)).toHaveValue('(21) 98111-2233');
  await expect(page.getByRole('radio', { name: 'Outros' })).toBeChecked();
  await expect(field(page, /^Data/)).toHaveValue('09/05/1990');
  const reported = JSON.stringify(world.tracked);
  // Shows that the sign-up was reported, so the absence of the secrets below has a meaning.
  expect(reported).toContain('autenticacao:cadastro:dados-login');
  // CPF and phone are searched for with and without punctuation, because a report could hold
  // either form. "98111" would also find the phone as the page shows it, (21) 98111-2233.
  for (const secret of [PASSWORD, 'rita@', '12345678909', RITA, '98111', '981112233']) {
    expect(reported).not.toContain(secret);
  }
});

test('Carla completes her registration, with an address found by postal code', async ({ page, sandbox }) => {
  test.slow();
  await page.goto('/');
  await press(page, 'Entre ou cadastre-se');
  await page.getByTestId('initialAuthFormCredentialInput').fill(CARLA);
  await press(page, 'Entrar');
  // Her CPF has no finished account, so the sign-in leads to the sign-up form and takes the CPF
  // along.
  await expect(field(page, /^CPF/)).toHaveValue(CARLA);
  await field(page, /^Nome conforme/).fill('Carla');
  await field(page, /^Sobrenome/).fill('Souza');
  // One year off. The date is possible, so the form lets it pass and the refusal comes after
  // sending.
  await field(page, /^Data/).fill('05071991');
  await press(page, 'Continuar');
  await expect(page.getByText('Data de nascimento não confere com o CPF')).toBeVisible();
  await field(page, /^Data/).fill('05071992');
  await press(page, 'Continuar');
  await page.getByTestId('signup:email:field').fill('carla@example.com');
  await page.getByTestId('signup:email-confirmation:field').fill('carla@example.com');
  await page.getByTestId('signup:cellphone:field').fill('31981234567');

  // Her input is kept while she looks at the first step.
  await page.goBack();
  await expect(field(page, /^Nome conforme/)).toHaveValue('Carla');
  await press(page, 'Continuar');
  await expect(page.getByTestId('signup:cellphone:field')).toHaveValue('(31) 98123-4567');
  await page.getByTestId('signup:password:field').fill(PASSWORD);
  await page.getByTestId('signup:password-confirm:field').fill(PASSWORD);
  await page.getByRole('checkbox', { name: /^Li e aceito/ }).click();

  // The account exists although the sign-in fails, so she only needs her password.
  sandbox.world.faults.push({ path: '/api/ecommerce/:brand/v2/user/login/app', status: 500, times: 1 });
  // Creates the account and then tries to sign her in. The fault hits the second part, and is used
  // up when she enters her password herself.
  await press(page, 'Finalizar Cadastro');
  await expect(page.getByText('Seu cadastro está pronto! Agora entre com sua senha.')).toBeVisible();
  await page.getByTestId('password').fill(PASSWORD);
  await press(page, 'Entrar');
  await press(page, 'Entendi');
  await expect(atHome(page)).toBeVisible();

  await openMyData(page);
  const street = field(page, /^Endereço/);
  await field(page, /^CEP/).fill('01310100');
  await expect(street).toHaveValue('Avenida Paulista');
  // A street found by postal code can't be changed by hand. She has to add the number, and saving
  // without it is refused.
  await expect(street).not.toBeEditable();
  await press(page, 'SALVAR');
  await expect(page.getByText('* Número do endereço obrigatório')).toBeVisible();

  // A small town has one code for all streets, so she enters the street herself.
  await field(page, /^CEP/).fill('37470000');
  // The street of the previous code must disappear, or Avenida Paulista would be saved with the
  // new town.
  await expect(street).toHaveValue('');
  await street.fill('Rua das Flores');
  await field(page, /^Bairro/).fill('Centro');
  await field(page, /^Número/).fill('12');
  await press(page, 'SALVAR');
  await expect(page.getByText('Cadastro Alterado com Sucesso')).toBeVisible();
  await openMyData(page);
  await expect(street).toHaveValue('Rua das Flores');
  // She never typed the city. It came from the postal code and was saved with the rest.
  await expect(field(page, /^Cidade/)).toHaveValue('São Lourenço');
});

test('a mandatory step after the sign-in leads into the app, or back out of it', async ({ page, sandbox }) => {
  test.slow();
  const session = () => page.evaluate(() => localStorage.getItem('$ZOV_STORAGE_auth'));
  await page.goto('/');

  // Fábio has not accepted the terms. Going back ends his session.
  await signIn(page, '153.509.460-56');
  const accept = page.getByRole('button', { name: 'Aceitar Termos e Condições de Uso' });
  // Waits for text inside the frame, so that the frame is loaded before the script below runs in
  // it.
  await expect(page.frameLocator('iframe').getByText('Encerramento')).toBeVisible();
  // His session is stored before he accepts, so leaving has to remove it again.
  expect(await session()).not.toBeNull();
  // frames()[0] is the page itself and [1] the embedded terms. Reading localStorage throws in a
  // frame that has no access to it, which gives "nothing", while a frame with access would return
  // a number.
  const seen = await page.frames()[1]!.evaluate(() => {
    try {
      return localStorage.length;
    } catch {
      return 'nothing';
    }
  });
  expect(seen).toBe('nothing');
  // So does closing the app.
  for (const leave of [() => page.goBack(), () => page.reload()]) {
    await leave();
    await expect(page.getByRole('button', { name: 'Entre ou cadastre-se' })).toBeVisible();
    expect(await session()).toBeNull();
    await signIn(page, '153.509.460-56');
    await expect(accept).toBeVisible();
  }
  // Two clicks, but the acceptance may be saved only once.
  await accept.dblclick();
  await expect(atHome(page)).toBeVisible();
  expect(sandbox.world.requests.filter((request) => /^PUT .*customer\/save/.test(request))).toHaveLength(1);
  await openMenu(page);
  await press(page, 'Sair');

  // Elisa must confirm her registration.
  await signIn(page, '714.287.938-60');
  await press(page, 'OK');
  await press(page, 'Voltar');
  await expect(page.getByRole('button', { name: 'Entre ou cadastre-se' })).toBeVisible();
  expect(await session()).toBeNull();
  await signIn(page, '714.287.938-60');
  await press(page, 'OK');
  // Saving the data unchanged is enough as a confirmation.
  await press(page, 'SALVAR');
  await expect(atHome(page)).toBeVisible();
  // The step is done, so a reload keeps the session now. Before the terms were accepted, a reload
  // ended Fábio's.
  await page.reload();
  await expect(atHome(page)).toBeVisible();
});

test('a membership is ended once, and only with the password', async ({ page, sandbox }) => {
  const { world } = sandbox;
  await page.goto('/');
  await signIn(page, ANA);
  await openMenu(page);
  await press(page, 'Ruvix');
  await page.getByText('Política de Privacidade e Segurança').click();
  // The link sits in the embedded policy, but the app around it has to react and open its own
  // page.
  await page.frameLocator('iframe').getByRole('link', { name: 'Cancelar Ruvix' }).click();
  await expect(heading(page, 'Antes de cancelar o Ruvix')).toBeVisible();
  await press(page, 'Continuar');
  await press(page, 'Sim');

  const password = page.getByRole('textbox', { name: 'Senha' });
  const confirm = page.getByRole('button', { name: 'Confirmar Cancelamento' });
  await expect(confirm).toBeDisabled();
  await password.fill('Errada@123');
  await confirm.click();
  await expect(page.getByText('Senha inválida')).toBeVisible();
  await password.pressSequentially('4');
  await expect(page.getByText('Senha inválida')).toBeHidden();

  // Reads the log on each call, since the count is compared before and after the last attempt.
  const asked = () => world.requests.filter((request) => request.includes('request-delete'));
  world.faults.push({ path: '/api/ecommerce/:brand/v3/customer/request-delete', status: 500, times: 1 });
  await password.fill('Senha@123');
  await confirm.click();
  await expect(page.getByText('Ops! Ocorreu um erro inesperado.')).toBeVisible();
  // The wrong password is not in this count, so it was refused before any request to end the
  // membership. The failed request is the one counted.
  expect(asked()).toHaveLength(1);
  // The failed request and one more make two, so the second click of the pair adds nothing.
  await confirm.dblclick();
  await expect(page.getByText('Em até 30 dias a sua participação no programa Ruvix será cancelada.')).toBeVisible();
  await press(page, 'Entendi');
  await expect(atHome(page)).toBeVisible();
  expect(asked()).toHaveLength(2);
  expect(world.messages).toHaveLength(1);
});
