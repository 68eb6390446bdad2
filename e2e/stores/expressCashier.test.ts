import type { Page } from '@playwright/test';

import { findBarriers } from '../findBarriers';
import { openSignedIn } from '../signedIn';
import { atHome, expect, test } from '../test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

test.use({ geolocation: { latitude: -23.562, longitude: -46.6555 }, permissions: ['geolocation'] });

test('Ana pays at a fixed time, and finds each phase again after a restart @brands', async ({ page, sandbox }) => {
  test.slow();
  const { expressCashier } = sandbox.world;
  const restart = async () => {
    await page.goto('/');
    await page.getByRole('link', { name: 'acessar menu de opções' }).click();
    await button(page, /^(Zoriz Izirore|River Azar Odiri)$/).click();
  };
  await openSignedIn(page, sandbox);
  await restart();
  await expect(page.getByText('0.68Km')).toBeVisible();
  await button(page, 'ALTERAR').click();
  await button(page, 'Pesquisar').click();
  await page.getByPlaceholder('Pesquisar...').fill('HIGIEN');
  await button(page, /^Higienópolis, /).click();

  // The next steps use only the keyboard.
  await button(page, 'AGENDAR').press('Enter');
  const soon = button(page, /^\d\d:\d\d$/).nth(1);
  await soon.press('Enter');
  await expect(soon).toHaveAttribute('aria-pressed', 'true');
  await button(page, 'AGENDAR').press('Enter');

  const clock = page.getByText(/^00:\d\d:\d\d$/);
  const first = await clock.innerText();
  await expect(clock).not.toHaveText(first);
  await restart();
  await expect(page.getByText('Higienópolis')).toBeVisible();
  await expect(clock).toBeVisible();
  await expect(page.getByText('A042')).toBeVisible();

  await button(page, 'Estou pronto, quero ir agora').click();
  await expect(button(page, 'SIM')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await button(page, 'SIM').click();
  await expect(page.getByText(/(Zoriz Izirore|River Azar Odiri) 4,/)).toBeVisible();
  await restart();
  await expect(page.getByText(/(Zoriz Izirore|River Azar Odiri) 4,/)).toBeVisible();

  await button(page, 'FUI ATENDIDO').click();
  await button(page, 'SIM').click();
  await expect(page.getByText('Pronto!')).toBeVisible();
  await restart();
  await button(page, 'AVALIAR').click();
  await page.getByRole('radio', { name: '4 estrelas' }).click();
  await button(page, 'AVALIAR').click();
  await expect(atHome(page)).toBeVisible();
  expect(expressCashier.appointments).toEqual([expect.objectContaining({ storeNum: 109, rating: 4 })]);
});
