/*
 * Turns the programme's banner carousel, opens a banner and a prize, and checks after each return
 * that the element used is in view again. At the end a banner that opens a new window is followed
 * to its address.
 */
import { openProgramme } from '../openProgramme.ts';
import { expect, test } from '../test.ts';

test("the partner programme's banners turn and open their links, and going back restores the page", async ({
  page,
  sandbox,
}) => {
  await openProgramme(page, sandbox);
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  await button('Voltar').click();

  const house = page.getByRole('button', { name: /^Casa nova com orby/ }).first();
  // Part of the next banner may already show at the edge, so the test asks for less than 90%
  // before the turn and at least half after it.
  await expect(house).not.toBeInViewport({ ratio: 0.9 });
  await button('próximo').click();
  await expect(house).toBeInViewport({ ratio: 0.5 });
  await house.click();
  await expect(page.getByRole('heading', { name: 'Prêmios para trocar' })).toBeVisible();
  await page.goBack();
  await expect(house).toBeInViewport({ ratio: 0.5 });

  // Focus by keyboard, which scrolls the list.
  const prize = page.getByRole('button', { name: /Celular 128 GB/ });
  await prize.focus();
  await expect(prize).toBeInViewport({ ratio: 0.9 });
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Celular 128 GB' })).toBeVisible();
  await page.goBack();
  await expect(prize).toBeInViewport({ ratio: 0.5 });

  const [opened] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('button', { name: 'Cafeteiras com até 20% menos orby' }).click(),
  ]);
  // Compares only the path, so the server's host and port do not matter.
  expect(new URL(opened.url()).pathname).toBe('/web/orby');
});
