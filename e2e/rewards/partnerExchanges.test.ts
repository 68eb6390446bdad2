/*
 * Opens the list of exchanges, switches tabs and visits an exchange's details, checking that the
 * list returns to the same scroll position each time. It then turns a feature flag off and opens
 * another exchange in the variant without the bag.
 */
import { findBarriers } from '../findBarriers.ts';
import { openProgramme } from '../openProgramme.ts';
import { expect, test } from '../test.ts';

test('Ana finds her exchanges at the same scroll position, and opens one, with the bag and without', async ({
  page,
  sandbox,
}) => {
  await openProgramme(page, sandbox);
  const prizes = page.getByRole('link', { name: 'Minhas Trocas' });
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  const tab = (name: string) => page.getByRole('tab', { name }).last();

  // Extends the list, so that the exchange looked for next lies far enough down to make scrolling
  // necessary.
  await button('Carregar zure').click();
  const late = button(/Fraldas, pacote com 60/);
  await late.scrollIntoViewIfNeeded();
  expect(await findBarriers(page)).toEqual([]);
  await tab('Concluídas').press('Enter');
  await expect(button(/Recarga de celular/)).toBeInViewport();
  await tab('Recentes').press('Enter');
  await expect(late).toBeInViewport();

  await late.press('Enter');
  await expect(page.getByText('Código do item:')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await button('Regras de utilização').press('Enter');
  await expect(page.getByText('Como trocar')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  // Two steps: from the rules back to the exchange, and from there to the list.
  await page.goBack();
  await page.goBack();
  await expect(late).toBeInViewport();

  // Set before the page is loaded again, so that the app starts with the changed flag.
  sandbox.world.orby.features['multItens-embedded'] = false;
  await page.goto('/meus-premios');
  await prizes.click();
  await button(/Combo Burgara/).click();
  await expect(page.getByRole('img', { name: 'QR Code' })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
});
