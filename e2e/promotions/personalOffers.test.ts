import { expect, test as base } from '@playwright/test';

import { Products } from '../../sandbox/products.ts';
import { startSandbox } from '../../sandbox/server.ts';
import { cameraOn } from '../camera.ts';
import { openSignedIn } from '../signedIn.ts';

const { DIST = 'dist' } = process.env;

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;
const test = base.extend<{ sandbox: Sandbox }>({
  // oxlint-disable-next-line no-empty-pattern -- Playwright derives the needed fixtures from the pattern
  sandbox: async ({}, give) => {
    const sandbox = await startSandbox(0, `${DIST}/sheets-app`);
    await give(sandbox);
    await sandbox.stop();
  },
  baseURL: async ({ sandbox }, give) => give(sandbox.url),
});

/** Not on the first page of an offer for the whole shop. */
const last = new Products().all.findLast(({ offers }) => !offers[0]?.seller)!;
const UNKNOWN = '7891000100103';
const [x, y, dot] = [195, 422, 2];
test.use(
  await cameraOn('offer', [
    [{ text: UNKNOWN, format: 'EAN-13', x, y, dot }],
    [{ text: UNKNOWN, format: 'EAN-13', x, y, dot }],
    [{ text: last.ean, format: 'EAN-13', x, y, dot }],
    [{ text: last.ean, format: 'EAN-13', x, y, dot }],
  ]),
);
// The fake camera's video takes time to render.
test.setTimeout(90_000);

test('one press activates an offer, whose products can be listed, searched and scanned', async ({ page, sandbox }) => {
  const { personalOffers, accounts } = sandbox.world;
  const [first, second] = personalOffers.inStore(101).filter(({ kind }) => kind === 'SPECIAL');
  const card = (id: string) => page.getByTestId(`offer ${id}`);
  await openSignedIn(page, sandbox);
  await page.goto('/?page=personal-offers');

  const offline = 'POST /api/guided-purchase/:brand/promotion/:id/activate';
  sandbox.world.faults.push({ path: offline, drop: true, times: 1 });
  await card(second!.id).getByRole('button', { name: 'ATIVAR OFERTA' }).click();
  await expect(page.getByText('Houve um problema ao ativar a oferta.')).toBeVisible();
  // The back-end has activated the offer. The reload after the failure shows it.
  await expect(card(second!.id).getByText('Ativado')).toBeVisible();

  await card(first!.id).getByText('Detalhes').click();
  await expect(page.getByText('Detalhes da oferta')).toBeVisible();
  const rows = page.getByText(/^Cód: \d+$/);
  await expect(rows).toHaveCount(20);
  // Scrolling renders further rows, and then loads further pages.
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    expect(await rows.count()).toBeGreaterThan(100);
  }).toPass({ intervals: [100] });

  const search = page.getByPlaceholder('O que você procura?');
  await search.fill('azeite');
  await expect(page.getByText(/^Azeite/).last()).toBeVisible();
  await expect.poll(() => rows.count()).toBeLessThan(20);

  const scan = page.getByRole('button', { name: 'Leitor de código de barras' });
  const refused = page.getByText('O código de barras pesquisado não participa desta oferta.');
  const found = page.getByText(`Cód: ${last.sku}`);
  // The film loops through the codes independently of when the camera opens.
  await expect(async () => {
    await scan.click({ timeout: 500 }).catch(() => {});
    await expect(refused).toBeVisible({ timeout: 3000 });
  }).toPass();
  await expect(async () => {
    if (await refused.isVisible()) await page.getByRole('button', { name: 'Entendi' }).click();
    await expect(found).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(search).toHaveValue(last.ean);

  await page.getByRole('button', { name: 'ATIVAR OFERTA' }).last().click();
  await expect(page.getByText(/^em \d\d\/\d\d\/\d{4} às/)).toBeVisible();
  expect(personalOffers.activatedAt(accounts.byCpf('52998224725')!, first!)).toBeTruthy();
  await page.getByRole('link', { name: 'Voltar para página de descontos' }).click();
  await expect(card(first!.id).getByText('Ativado')).toBeVisible();
});
