import type { Page } from '@playwright/test';

import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const field = (page: Page) => page.getByTestId('checkout:home:input:search:enabled');
const cards = (page: Page) => page.getByTestId(/^checkout:product-list:/);

async function search(page: Page, term: string) {
  await field(page).fill(term);
  await field(page).press('Enter');
}
/** Scrolls to the end and stores the text of each card by its index. */
async function readOn(page: Page, names: string[]) {
  await cards(page).first().hover();
  for (let still = 0; still < 8; still++) {
    const before = names.length;
    for (const card of await cards(page).all()) {
      const [place, name] = await card.evaluate((one) => [
        Number(one.dataset.testid?.split(':').at(-1)),
        [...one.querySelectorAll('[dir="auto"]')].map((text) => text.textContent).join(' '),
      ]);
      names[Number(place)] = String(name);
    }
    if (names.length > before) still = 0;
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(250);
  }
}

test('Ana finds what she means, in her order, to the last product', async ({ page, sandbox }) => {
  test.slow();
  const { faults } = sandbox.world;
  await openSignedIn(page, sandbox);
  await page.getByTestId('home:footer-tab:ecom').click();
  await page.getByRole('radio', { name: /^Agendada/ }).click();
  await button(page, 'CONTINUAR').click();
  await button(page, 'O que você busca?').click();

  // A typing error: the search corrects it, and she then searches for the right term.
  await search(page, 'leitte');
  await expect(page.getByText('Exibindo resultado para: leite')).toBeVisible();
  await button(page, 'leitte').click();
  await button(page, 'LIMPAR').click();
  await expect(button(page, 'Hortifrúti')).toBeVisible();
  await search(page, 'leite');
  await expect(cards(page).first()).toBeVisible();

  // The cheapest coffee first. The network fails while she scrolls down, and recovers.
  await button(page, 'leite').click();
  await search(page, 'café');
  await expect(cards(page).first()).toBeVisible();
  await button(page, 'Filtrar').click();
  await button(page, 'Menor Preço').click();
  await expect(cards(page).first()).toBeVisible();
  faults.push({ path: '/api/ecommerce/:brand/v3/products/:department/skuLivePrice', status: 503 });
  const names: string[] = [];
  await readOn(page, names);
  expect(names.length).toBeLessThanOrEqual(12);
  faults.length = 0;
  await page.getByRole('link', { name: 'Tente novamente' }).click();
  await readOn(page, names);
  expect(names.length).toBeGreaterThan(20);
  expect(names.filter(Boolean)).toHaveLength(names.length);
  expect(new Set(names).size).toBe(names.length);

  // Opens the last product and returns to the same place in the list.
  const last = page.getByTestId(`checkout:product-list:${names.length - 1}`);
  await last.click();
  await expect(last).toBeHidden();
  await page.getByTestId('topBar:back-button').filter({ visible: true }).last().click();
  await expect(last).toBeInViewport();

  // A term without results shows what others buy; she continues with the departments.
  await button(page, 'café').click();
  await search(page, 'xyzwxyzw');
  await expect(page.getByRole('heading', { name: 'Produtos zure procurados:' })).toBeVisible();
  await button(page, 'xyzwxyzw').click();
  await button(page, 'LIMPAR').click();
  await button(page, 'Carnes e Aves').click();
  await button(page, 'Aves').click();
  await expect(cards(page).first()).toContainText('Frango');
});
