/*
 * Checks the browser history between the prizes page and the partner programme inside it, first
 * with a working back-end and then with a failing one. In both cases going back must end at the
 * link that opened the programme.
 */
import { openProgramme } from '../openProgramme.ts';
import { expect, test } from '../test.ts';

test("the partner programme opens from my prizes, and the browser's back button returns page by page", async ({
  page,
  sandbox,
}) => {
  await openProgramme(page, sandbox);
  const prizes = page.getByRole('link', { name: 'Minhas Trocas' });
  const button = (name: string) => page.getByRole('button', { name }).last();
  await button('Voltar').click();
  await expect(button('Seu saldo é 12.345 orby')).toBeVisible();

  await button('Trocar orby').click();
  // A locator is looked up anew at each use, so this one serves for both the visible and the
  // hidden check.
  const catalogue = page.getByRole('heading', { name: 'Prêmios para trocar' });
  await expect(catalogue).toBeVisible();
  await page.goBack();
  await expect(catalogue).toBeHidden();
  await page.goBack();
  await expect(prizes).toBeVisible();

  // Opens the programme again while its back-end is down.
  sandbox.world.faults.push({ path: 'GET /api/orby/app/v3/orby/members/:cpf', status: 503 });
  // The fault has no `times`, so it also meets the second attempt below.
  await prizes.click();
  await expect(page.getByText('Voltamos já!')).toBeVisible();
  await button('Voltar').click();
  await expect(prizes).toBeVisible();
  await prizes.click();
  await expect(page.getByText('Voltamos já!')).toBeVisible();
});
