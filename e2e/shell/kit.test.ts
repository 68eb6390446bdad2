import { expect, test as base } from '@playwright/test';

import { startSandbox } from '../../sandbox/server.ts';

const { DIST = 'dist' } = process.env;

/** Opens pages of the component sheets, to test layouts. */
const test = base.extend<{ open: (page: string) => Promise<void> }>({
  open: async ({ page }, give) => {
    const sandbox = await startSandbox(0, `${DIST}/sheets-app`);
    await give(async (name) => {
      await page.goto(`${sandbox.url}/?page=${name}`);
    });
    await sandbox.stop();
  },
});

test("pressing anywhere in a text field's box focuses it", async ({ page, open }) => {
  await open('forms');
  const box = page.getByRole('textbox', { name: 'Digite uma loja ou localidade' });
  await box.locator('..').click({ position: { x: 30, y: 4 } });
  await expect(box).toBeFocused();
});

test('an alert higher than the window scrolls between its title and its buttons', async ({ page, open }) => {
  await page.setViewportSize({ width: 390, height: 240 });
  await open('overlays&state=alert-old');
  await expect(page.getByRole('button', { name: 'Sim' })).toBeInViewport({ ratio: 1 });
  const text = page.getByText('Quer trocar por outro parecido?');
  await expect(text).not.toBeInViewport({ ratio: 1 });
  await text.scrollIntoViewIfNeeded();
  await expect(text).toBeInViewport({ ratio: 0.7 });
});

test('a row of cards snaps to a card', async ({ page, open }) => {
  await open('loyalty');
  const left = async (name: string) => (await page.getByText(name, { exact: true }).locator('..').boundingBox())?.x;
  const first = await left('Feira');
  await page.getByText('Feira', { exact: true }).evaluate((element) => {
    let row = element.parentElement;
    while (row && row.scrollWidth <= row.clientWidth) row = row.parentElement;
    row?.scrollBy({ left: 110 });
  });
  await expect.poll(() => left('Café')).toBe(first);
});
