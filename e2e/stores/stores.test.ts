import type { Page } from '@playwright/test';

import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test.use({ geolocation: { latitude: -23.562, longitude: -46.6555 }, permissions: ['geolocation'] });

test('a guest finds the way to the nearest store, Ana also those with digital receipts @brands', async ({
  page,
  sandbox,
  context,
}) => {
  test.slow();
  await page.goto('/');
  await page.getByRole('link', { name: /^Lojas do/ }).click();
  const map = page.getByRole('region', { name: 'Mapa' });
  await map.getByRole('button', { name: 'Jardins' }).click();
  await expect(map.getByText('Jardins')).toBeVisible();
  const [nearest, far] = ['Paulista, 0.68Km', 'Cambuí'];
  await expect(button(page, /Km,/).first()).toHaveAccessibleName(new RegExp(`^${nearest}`));
  await button(page, new RegExp(`^${far}, `)).scrollIntoViewIfNeeded();
  await button(page, new RegExp(`^${nearest}`)).click();
  await expect(page.getByRole('heading', { name: 'Detalhe da loja' })).toBeVisible();
  await expect(page.getByText('0.68Km').last()).toBeVisible();
  const opened = context.waitForEvent('page');
  await button(page, 'ABRIR NO MAPA').click();
  const webMap = await opened;
  await expect(webMap.getByText('Avenida Paulista, 2064 - Bela Vista, São Paulo')).toBeVisible();
  await webMap.close();

  sandbox.world.faults.push({ path: 'GET /api/store/:brand/stores/nearest', status: 503, times: 1 });
  await openSignedIn(page, sandbox);
  await page.goto('/lojas-fisicas');
  await button(page, 'Tente novamente').click();
  await expect(button(page, new RegExp(`^${nearest}`))).toBeVisible();

  await page.goto('/');
  await page.getByRole('link', { name: 'acessar menu de opções' }).click();
  await button(page, 'Minhas Preferências').click();
  await page.getByRole('link', { name: 'Consultar lista de lojas habilitadas' }).click();
  await expect(button(page, /^Pinheiros, /)).toBeVisible();
  // This store prints its receipts.
  await expect(button(page, /^Jardins, /)).toHaveCount(0);
  await button(page, /^Pinheiros, /).click();
  await expect(page.getByText('Rua Teodoro Sampaio, 1933 - Pinheiros, São Paulo')).toBeVisible();
});
