import type { Page } from '@playwright/test';

import { openSignedIn } from '../signedIn';
import { atHome, expect, test } from '../test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, label: string) => page.getByRole('textbox', { name: new RegExp(`^${label}`) });
const choice = (page: Page, name: RegExp) => page.getByRole('radio', { name });

test('Gabriela, new and without an address, finds her way to the delivery that she wants @brands', async ({
  page,
  sandbox,
}) => {
  test.slow();
  const { world } = sandbox;
  const fail = (path: string) => world.faults.push({ path, status: 503 });
  const heal = () => void (world.faults.length = 0);
  await openSignedIn(page, sandbox, '28625587887');
  await page.getByTestId('home:footer-tab:ecom').click();

  // The form opens automatically, also after she has left it. The postal code is unknown, so she enters the street.
  await button(page, 'Voltar').click();
  await page.getByTestId('home:footer-tab:ecom').click();
  await expect(page.getByRole('heading', { name: 'Novo Endereço' })).toBeVisible();
  await field(page, 'Nome do endereço').fill('Casa');
  await field(page, 'CEP').fill('01304001');
  await button(page, 'CONTINUAR').click();
  await field(page, 'Endereço').fill('Rua Augusta');
  await field(page, 'Número').fill('1578');
  await field(page, 'Bairro').fill('Consolação');
  await field(page, 'Cidade').fill('São Paulo');
  await field(page, 'Nome do destinatário').fill('Gabriela');
  await button(page, 'CADASTRAR').click();
  await expect(page.getByText('Campo obrigatório')).toBeVisible();
  await page.getByTestId('address:state').click();
  await page.getByText('SP', { exact: true }).click();
  fail('POST /api/ecommerce/:brand/client/addresses/saveAddress');
  await button(page, 'CADASTRAR').click();
  await expect(page.getByText('Ocorreu um erro ao salvar o endereço')).toBeVisible();
  heal();
  fail('GET /api/ecommerce/:brand/delivery/:department/:cep');
  await button(page, 'CADASTRAR').click();

  // Back on the delivery screen, the options can't be loaded at first.
  await expect(button(page, 'Tente novamente')).toBeVisible();
  heal();
  await button(page, 'Tente novamente').click();
  await expect(choice(page, /^Agendada/)).toBeVisible();
  await expect(page.getByText('Rua Augusta, 1578 Consolação - São Paulo/SP')).toBeVisible();

  // Nothing is delivered to her mother's address, but a store nearby offers pick-up.
  await button(page, 'Alterar endereço').click();
  await page.getByRole('link', { name: 'CADASTRAR NOVO ENDEREÇO' }).click();
  await field(page, 'Nome do endereço').fill('Mãe');
  await field(page, 'CEP').fill('37470000');
  await expect(field(page, 'Cidade')).toHaveValue('São Lourenço');
  await expect(field(page, 'Cidade')).not.toBeEditable();
  await field(page, 'Endereço').fill('Rua Um');
  await field(page, 'Número').fill('7');
  await field(page, 'Bairro').fill('Centro');
  await field(page, 'Nome do destinatário').fill('Lúcia');
  await button(page, 'CADASTRAR').click();
  await expect(page.getByText(/fora da nossa área|entregar neste endereço/)).toBeVisible();
  await expect(button(page, 'CONTINUAR')).toBeDisabled();
  await choice(page, /^Razovu/).click();
  await page.getByPlaceholder('Busque por nome da loja ou cidade').fill('santos');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: /Santos/ }).click();
  await expect(page.getByText('Avenida Ana Costa, 340 Santos/SP')).toBeVisible();

  // She selects a delivery to her home after all.
  await button(page, 'Alterar endereço').click();
  await choice(page, /^Casa/).click();
  await button(page, 'CONTINUAR').click();
  await choice(page, /^Express/).click();
  await expect(choice(page, /^Express/)).toBeChecked();
  await button(page, 'CONTINUAR').click();
  await expect(page.getByText('Escolha um modo de entrega:')).toBeHidden();

  // She selects another address but doesn't confirm its delivery: the cart still has the old one, and the shop must not
  // show the new one.
  await page.getByText('Trocar', { exact: true }).click();
  await button(page, 'Alterar endereço').click();
  await choice(page, /^Mãe/).click();
  await button(page, 'CONTINUAR').click();
  await expect(page.getByText(/fora da nossa área|entregar neste endereço/)).toBeVisible();
  await page.getByText('Início', { exact: true }).click();
  await page.getByTestId('home:footer-tab:ecom').click();
  await expect(page.getByText('Escolha um modo de entrega:')).toBeVisible();

  // The next day the network fails, which must not be shown as an address out of reach.
  await page.goto('/');
  await expect(atHome(page)).toBeVisible();
  fail('GET /api/ecommerce/*');
  await page.getByTestId('home:footer-tab:ecom').click();
  await expect(button(page, 'Tente novamente').last()).toBeVisible();
  await expect(page.getByText(/fora da nossa área/)).toBeHidden();
});
