import { expect as plainExpect, test as base } from '@playwright/test';

import { startSandbox } from '../../sandbox/server.ts';
import { cameraOn } from '../camera.ts';

const test = base.extend<{ read: (state: string) => Promise<void> }>({
  /** Opens a code reader of the component sheets. */
  read: async ({ page }, give) => {
    const sandbox = await startSandbox(0, 'dist/sheets-app');
    const outside: string[] = [];
    page.on('request', (request) => {
      if (!request.url().startsWith(sandbox.url)) outside.push(request.url());
    });
    await give(async (state) => {
      await page.goto(`${sandbox.url}/?page=camera&state=${state}`);
    });
    plainExpect(outside).toEqual([]);
    await sandbox.stop();
  },
});

// At 390 by 844 points the reader's frame is 292 points wide and centred; for barcodes it is 195 points high.
const [x, y, dot] = [195, 422, 2];
const below = { text: 'BELOW', format: 'Code128', x, y: 700, dot } as const;
test.use(
  await cameraOn('codes', [
    [{ text: '7891000100103', format: 'EAN-13', x, y, dot }, below],
    [{ text: '78912342', format: 'EAN-8', x, y, dot }, below],
    [{ text: 'AB-12', format: 'Code128', x, y, dot }, below],
    [{ text: '12345670', format: 'EAN-8', x: 300, y, dot }],
    [{ text: 'a QR code', format: 'QRCode', x, y, dot: 6 }],
    [{ text: 'on the edge', format: 'QRCode', x, y: 290, dot: 6 }],
  ]),
);
const FILM_MS = 6000;
const expect = plainExpect.configure({ timeout: 5 * FILM_MS });
test.setTimeout(10 * FILM_MS);

for (const [reader, expected] of Object.entries({
  'bar-code': ['7891000100103', '78912342', 'AB-12'],
  'qr-code': ['a QR code'],
})) {
  test(`the ${reader} reader accepts its types of codes, and only inside its frame`, async ({ page, read }) => {
    await read(reader);
    const codes = page.getByRole('listitem');
    await expect(codes).toHaveCount(expected.length);
    await page.waitForTimeout(FILM_MS);
    expect((await codes.allTextContents()).toSorted()).toEqual(expected);
  });
}

test.describe('without permission', () => {
  test.use({ permissions: [] });
  test('the reader offers to request the permission, and starts once it is granted', async ({
    page,
    read,
    context,
  }) => {
    await read('bar-code');
    await expect(page.getByText('Câmera desativada')).toBeVisible();
    await context.grantPermissions(['camera']);
    await page.getByRole('button', { name: 'Ativar' }).click();
    await expect(page.getByRole('listitem').first()).toBeVisible();
  });
});
