import type { Page } from '@playwright/test';

import { openSignedIn } from '../signedIn';
import { atHome, expect, test } from '../test';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function openMenu(page: Page) {
  await page.getByRole('link', { name: 'acessar menu de opções' }).click();
  await expect(heading(page, 'Olá Ana')).toBeVisible();
}

test('Ana saves her preferences for the tills, which survive a sign-out @brands', async ({ page, sandbox }) => {
  const answer = (option: string) =>
    page.getByRole('radiogroup', { name: 'Costuma realizar recarga de celular?' }).getByRole('radio', { name: option });

  await openSignedIn(page, sandbox);
  await openMenu(page);
  sandbox.world.faults.push({ path: 'GET /api/mob/checkout-ruvix/:brand/:cpf', status: 503, times: 1 });
  await button(page, 'Minhas Preferências').focus();
  await page.keyboard.press('Enter');
  await button(page, 'Tente novamente').click();
  await expect(answer('NÃO')).toBeChecked();

  const save = button(page, 'SALVAR ALTERAÇÕES');
  await expect(save).toBeDisabled();
  await answer('SIM').focus();
  await page.keyboard.press('Space');
  await expect(answer('SIM')).toBeChecked();
  await button(page, 'Informação: Deseja CPF na nota?').click();
  await expect(page.getByText('Nota Fiscal Eletrônica')).toBeVisible();
  await button(page, 'OK').click();
  await save.click();
  await expect(page.getByText('Suas preferências foram salvas.')).toBeVisible();
  await expect(atHome(page)).toBeVisible();

  await openMenu(page);
  await button(page, 'Sair').click();
  await page.getByRole('button', { name: 'Entre ou cadastre-se' }).click();
  await page.getByTestId('initialAuthFormCredentialInput').fill('52998224725');
  await button(page, 'Entrar').click();
  await page.getByTestId('password').fill('Senha@123');
  await page.getByTestId('signin:submit:button').click();
  await openMenu(page);
  await button(page, 'Minhas Preferências').click();
  await expect(answer('SIM')).toBeChecked();
});

test('Ana reads the documents of the programme, and only its own page can start her cancellation @brands', async ({
  page,
  sandbox,
}) => {
  test.slow();
  const isRu = test.info().project.name === 'ru';
  const programme = isRu ? 'Ruvix' : 'Clube Kelmar';
  const policyName = 'Política de Privacidade e Segurança';
  const document = page.frameLocator('iframe');
  const cancel = document.getByRole('link', { name: `Cancelar ${programme}` });
  const openPolicy = async () => {
    await button(page, policyName).click();
    await expect(document.getByText('Seus direitos')).toBeVisible();
    // The app changes the page after the load event.
    await document.locator('body').evaluate(
      () =>
        new Promise((resolve) => {
          if (window.document.readyState === 'complete') setTimeout(resolve, 50);
          else window.addEventListener('load', () => setTimeout(resolve, 50));
        }),
    );
  };
  const openAbout = async () => {
    await openMenu(page);
    await button(page, programme).click();
  };

  const { features } = sandbox.world.settings;
  features.deleteUserData = { isActive: false };
  await openSignedIn(page, sandbox);
  await openAbout();
  await openPolicy();
  await expect(cancel).toHaveCount(0);
  await button(page, 'Voltar').click();
  await expect(heading(page, `Sobre o ${programme}`)).toBeVisible();
  await expect(button(page, 'Regulamento Cardápio Virtual')).toHaveCount(isRu ? 1 : 0);
  sandbox.world.faults.push({ path: 'GET /web/documentos/regulamento', status: 502, times: 1 });
  await button(page, 'Regulamento do Programa').click();
  await button(page, 'Tente novamente').click();
  await expect(document.getByText('Participar é gratuito')).toBeVisible();

  features.deleteUserData = { isActive: true };
  await page.goto('/');
  await openAbout();
  await openPolicy();
  await expect(cancel).toBeVisible();
  await document.locator('body').evaluate(() => {
    const { ReactNativeWebView: app } = window as unknown as {
      ReactNativeWebView: { postMessage: (text: string) => void };
    };
    app.postMessage('1');
  });
  await expect(heading(page, policyName)).toBeVisible();
  await cancel.click();
  await expect(heading(page, `Cancelar ${programme}`)).toBeVisible();
  await button(page, 'Voltar').click();
  await button(page, 'Voltar').click();
  await button(page, 'Voltar').click();

  await openMenu(page);
  await page.getByRole('link', { name: 'Compre Online' }).click();
  await expect(heading(page, 'Olá Ana, seja bem-vindo(a)!')).toBeVisible();
  await openMenu(page);
  await button(page, `Peça já seu cartão ${isRu ? 'Ruvena' : 'Kelmar'}`).click();
  await expect(heading(page, `Cartão ${isRu ? 'Ruvena' : 'Kelmar'}`)).toBeVisible();
  await button(page, 'Voltar').click();

  // Guests see the same documents, without the link to leave the programme.
  await openMenu(page);
  await button(page, 'Sair').click();
  await page.getByText('Sobre o Programa Fidelidade').click();
  await openPolicy();
  await expect(cancel).toHaveCount(0);
});
