/*
 * Connects a bank's credit card to the app, then goes through its number, invoices, help and
 * benefits, and finally disconnects it. Accessibility scans are placed between these steps, since
 * each covers only the current screen. Every detour returns to the card's screen, where the next
 * one starts.
 */
import { findBarriers } from '../findBarriers';
import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

test('Ana sees her credit card after a visit to the bank, and gets help with it @brands', async ({ page, sandbox }) => {
  test.slow();
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const heading = (name: string | RegExp) => page.getByRole('heading', { name });

  await openSignedIn(page, sandbox);
  await button('Acessar').click();
  await button('Continuar').click();
  // The bank opens in the app's own tab, and its link restarts the app.
  await page.getByRole('link', { name: 'Autorizar' }).click();
  await expect(page.getByText('Limite utilizado')).toBeVisible();
  await button('Acessar').click();
  await button('Ocultar o número do cartão').click();
  await expect(page.getByText(/4821/)).toBeHidden();
  expect(await findBarriers(page)).toEqual([]);

  await page.getByRole('link', { name: 'Minha Fatura' }).click();
  await expect(page.getByText('-R$ 39,90')).toBeVisible();
  // The name ends with the invoice's status; several may be paid, so the first is taken.
  await button(/, Paga$/)
    .first()
    .click();
  await expect(page.getByText('Nenhum lançamento encontrado')).toBeVisible();
  await expect(button('Pagar')).toBeHidden();
  await button(/, Fechada$/).click();
  expect(await findBarriers(page)).toEqual([]);
  await button('Pagar').click();
  await expect(page.getByText(/^99990\.00009/)).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.goBack();
  await page.goBack();

  await button('Atendimento').click();
  // Typed without the accent, it must still find the question with "cartão".
  await page.getByLabel('Pesquisar...').fill('cartao');
  // The answer contains these words too, so it must still be closed.
  await expect(page.getByText('Central Vezi')).toBeHidden();
  await button('Perdi meu cartão, o que faço?').click();
  await expect(page.getByText(/^Ligue para a Central Vezi/)).toBeVisible();
  await page.goBack();
  await page.goBack();
  await button('Benefícios').click();
  await expect(heading('Internacional')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.goBack();

  await button('Menu').last().click();
  await button('Encerrar sessão do cartão').click();
  // "Encerrar" is also part of the previous button's name, so the last match is the confirmation.
  await button('Encerrar').last().click();
  // The app offers the card anew, as it is no longer connected.
  await expect(button('Conhecer')).toBeVisible();
});
