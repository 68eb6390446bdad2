/*
 * Visits product pages by link: a coffee for its photos, a wine for its video, details and
 * sellers, and an id that doesn't exist. It runs for more than one brand, and the project's name
 * decides which discount and instalment texts are expected. The amounts put into the cart add up
 * over the sellers, so the order of the clicks matters.
 */
import type { Page } from '@playwright/test';

import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

const MALBEC = 8001;
const COFFEE = 5021;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/** Opens a product by a link, which asks for the delivery option first. */
async function follow(page: Page, id: number) {
  await page.goto(`/produto/${id}`);
  await button(page, 'CONTINUAR').click();
}
const plus = (page: Page) => page.getByTestId('checkout:product:product-detail:icon-plus');

test('Ana looks closely at a coffee, compares the sellers of a wine and takes it from both @brands', async ({
  page,
  sandbox,
}, { project }) => {
  test.slow();
  const isRu = project.name === 'ru';
  await openSignedIn(page, sandbox);

  await follow(page, COFFEE);
  await expect(page.getByRole('heading', { name: /^Café Torrado e Moído/ })).toBeVisible();
  await expect(page.getByText('LEVE 3 PAGUE 2')).toBeVisible();

  await button(page, 'Fotos do produto').click();
  const viewer = page.getByRole('group', { name: 'Fotos do produto' });
  await expect(page.getByText('1 / 3')).toBeVisible();
  await viewer.focus();
  // Focus has to be on the viewer, because the arrow key goes to the focused element.
  await page.keyboard.press('ArrowRight');
  await expect(page.getByText('2 / 3')).toBeVisible();
  await button(page, 'Fechar').last().click();
  await expect(viewer).toBeHidden();

  await follow(page, MALBEC);
  await expect(page.getByRole('heading', { name: /^Vinho Tinto Malbec/ })).toBeVisible();
  await button(page, 'Assistir ao vídeo').click();
  // The pattern ends with the product's id, so the video of another product would fail.
  await expect(page.locator('iframe')).toHaveAttribute('src', new RegExp(`/embed/${MALBEC}$`));
  await button(page, 'Fechar').last().click();
  await expect(page.locator('iframe')).toBeHidden();
  await button(page, 'ver zure informações').click();
  await expect(button(page, 'ver menos informações')).toBeVisible();
  await expect(page.getByText(isRu ? '20% de desconto' : '+20% de desconto', { exact: true })).toBeVisible();
  // The instalment text is expected once for "ru" and nowhere for the others.
  await expect(page.getByText(/s\/ juros$/)).toHaveCount(isRu ? 1 : 0);

  await plus(page).click();
  await page.getByRole('radio', { name: 'Casa & Cozinha R$ 94,90' }).click();
  await plus(page).click();
  await plus(page).click();
  // One bottle from the seller selected at first and two from Casa & Cozinha make 3 items.
  await expect(page.getByTestId('checkout:home:cartFooter').last()).toHaveAccessibleName(/, 3 itens, /);
  await expect(page.getByText(/^Até \d+ dias úteis$/).first()).toBeVisible();
  // This postal code lies outside the area of one seller, and the message must name that one.
  await page.getByRole('textbox', { name: 'CEP' }).fill('70040010');
  await button(page, 'OK').click();
  await expect(page.getByText(/fora da área de entrega do Casa & Cozinha/)).toBeVisible();
  await expect(page.getByText('Sommelière da Adega')).toBeVisible();

  // Even for an unknown product the delivery option is asked first, so the same helper works.
  await follow(page, 99999);
  await expect(page.getByText('Não encontramos esse produto em nossa base de dados.')).toBeVisible();
});
