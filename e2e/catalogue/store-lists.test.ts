/*
 * Walks a signed-in shopper through offers, a department, a banner's special and her past
 * purchases in one test. Faults pushed to the sandbox's world make chosen requests fail or lag.
 * The first three parts end by going back, because the next one starts from the screen that holds
 * its button.
 */
import type { Page } from '@playwright/test';

import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

/**
 * Playwright ignores `exact` for a regular expression, so /^Massas e Molhos/ also matches a longer
 * name.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
/**
 * Hidden back buttons are dropped before the last is taken; otherwise the click could wait for one
 * that never shows.
 */
const back = (page: Page) => page.getByTestId('topBar:back-button').filter({ visible: true }).last().click();
const listed = (page: Page, name: string) => page.getByTestId(/^checkout:product-list:/).filter({ hasText: name });
const filter = (page: Page) => button(page, 'Filtrar').click();

test('Ana plans the week from offers, a special, a department and what she always buys', async ({ page, sandbox }) => {
  test.slow();
  const { world } = sandbox;
  const fail = (path: string) => world.faults.push({ path, status: 503, times: 1 });
  await openSignedIn(page, sandbox);
  await page.getByTestId('home:footer-tab:ecom').click();
  await page.getByRole('radio', { name: /^Agendada/ }).click();
  await button(page, 'CONTINUAR').click();

  // Loading the offers fails at first. After sorting and clearing the filters, all offers are back.
  fail('GET /api/ecommerce/:brand/products/list/ofertas');
  await button(page, 'Ofertas').click();
  await button(page, 'Tente novamente').click();
  await expect(listed(page, 'Banana Prata')).toBeVisible();
  await filter(page);
  await button(page, 'Menor Preço').click();
  await expect(listed(page, 'Banana Prata')).toBeHidden();
  await filter(page);
  await button(page, 'LIMPAR FILTROS').click();
  await expect(listed(page, 'Banana Prata')).toBeVisible();
  await back(page);

  // A department's subcategories open below its name, and the breadcrumbs lead back up.
  world.faults.push({ path: 'GET /api/ecommerce/:brand/categoria/:department/*', delayMs: 1500, times: 1 });
  await button(page, 'Mercearia').click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(listed(page, 'Arroz Agulhinha Tipo 1 Campo Belo')).toBeVisible();
  await button(page, 'Mercearia').click();
  await button(page, /^Massas e Molhos/).click();
  await expect(listed(page, 'Macarrão Espaguete com Ovos Nonna Bela')).toBeVisible();
  // The locator is resolved anew at each click, so the same name now finds the breadcrumb.
  await button(page, 'Mercearia').click();
  await expect(listed(page, 'Arroz Agulhinha Tipo 1 Campo Belo')).toBeVisible();
  await back(page);

  // A banner opens its special, with tabs and tags.
  await button(page, 'Hoje tem churrasco').click();
  await page.getByRole('tab', { name: 'Bebidas' }).click();
  await button(page, 'Cervejas').click();
  // The space after "Cerveja" keeps the pattern from matching the tag "Cervejas".
  await expect(page.getByText(/^Cerveja /).first()).toBeVisible();
  await back(page);

  // Products that she always buys, by shelf.
  await button(page, 'Já comprei').click();
  await expect(page.getByRole('heading', { name: 'Frutas' })).toBeVisible();
  for (const at of [0, 1]) await page.getByRole('button', { name: 'Adicionar', exact: true }).nth(at).click();
  // Only a POST whose path ends in /products counts, one for each of the two presses.
  await expect.poll(() => world.requests.filter((one) => /^POST .*\/products$/.test(one)).length).toBe(2);
});
