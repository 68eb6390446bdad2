import { expect, test as base } from '@playwright/test';

import { startSandbox } from '../sandbox/server.ts';

const { DIST = 'dist' } = process.env;

/** Pages of the kit's sheets, for what only shows in a layout. */
const test = base.extend<{ open: (page: string) => Promise<void> }>({
  open: async ({ page }, give) => {
    const sandbox = await startSandbox(0, `${DIST}/sheets-app`);
    await give(async (name) => {
      await page.goto(`${sandbox.url}/?page=${name}`);
    });
    await sandbox.stop();
  },
});

test('a box to type in takes a press anywhere in it', async ({ page, open }) => {
  await open('forms');
  const box = page.getByRole('textbox', { name: 'Digite uma loja ou localidade' });
  await box.locator('..').click({ position: { x: 30, y: 4 } });
  await expect(box).toBeFocused();
});
