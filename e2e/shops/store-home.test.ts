import type { Page } from '@playwright/test';

import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const products = (page: Page) => page.getByTestId(/^store:home:product:/);

test('Ana looks round in the shop, whose back-end has a bad minute @brands', async ({ page, sandbox }) => {
  test.slow();
  const { world } = sandbox;
  const fail = (path: string, times = 1) => world.faults.push({ path, status: 503, times });

  fail('GET /api/ecommerce/:brand/catalog-page/:page/*');
  fail('GET /api/ecommerce/:brand/v3/products/categories/:department');
  await openSignedIn(page, sandbox);
  await page.getByTestId('home:footer-tab:ecom').click();
  await page.getByRole('radio', { name: /^Agendada/ }).click();
  await button(page, 'CONTINUAR').click();

  // Without its page the home shows the built-in layout; the departments load on retry.
  await expect(button(page, 'Já comprei')).toBeVisible();
  await button(page, 'Tente novamente').click();
  await expect(button(page, 'Hortifrúti')).toBeVisible();
  await expect(page.getByText('Rua dos Pinheiros, 870 - 05422030')).toBeVisible();
  await expect(button(page, /^Despensa cheia/)).toBeHidden();

  // Closing the search returns to the home, which now loads its page.
  await page.getByTestId('checkout:home:input:search').click();
  await expect(page.getByTestId('checkout:home:input:search:enabled')).toBeFocused();
  await page.getByTestId('topBar:back-button').filter({ visible: true }).last().click();
  await expect(button(page, /^Despensa cheia/).first()).toBeVisible();
  await expect(button(page, 'Lanches')).toBeVisible();
  const isSeen = () => JSON.stringify(world.tracked).includes('mob:slide-banner:destaques:1');
  await expect.poll(isSeen, 'the banners are reported as seen').toBe(true);

  // Further down the departments load one after another, or offer a retry.
  fail('GET /api/ecommerce/:brand/categoria/:department/*', 2);
  await page.mouse.move(195, 500);
  const retry = page.getByRole('link', { name: 'Tente novamente' });
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(retry).toBeVisible({ timeout: 300 });
  }).toPass({ intervals: [300] });
  await expect(async () => {
    if (await retry.isVisible()) await retry.click({ timeout: 500 });
    await page.mouse.wheel(0, 1500);
    expect(await products(page).count()).toBeGreaterThan(9);
  }).toPass({ intervals: [300] });
  await button(page, 'Adicionar').first().click();
  await expect(page.getByText('1', { exact: true }).last()).toBeVisible();
  await expect.poll(() => world.requests.some((one) => /^POST .*\/products$/.test(one))).toBe(true);

  // The line with the delivery option leads back to the choice.
  await button(page, 'Agendada, Rua dos Pinheiros, 870 - 05422030. Trocar').click();
  // With the keyboard the focus starts at the top of the home, not at the first heading further down.
  await button(page, 'CONTINUAR').press('Enter');
  await expect(button(page, 'Já comprei')).toBeVisible();
  await expect(button(page, 'Voltar')).toBeFocused();
});
