// Pictures of the app's drawings and components in dist/sheets/<brand>/<page>.png: sheets.ts [ru|ke] [page]...
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { chromium } from '@playwright/test';

import { startSandbox } from '../sandbox/server.ts';
import { chromiumOptions } from './chromium.ts';
import { pages } from './sheets/pages.ts';

const words = process.argv.slice(2);
/**
 * The order of the words doesn't matter: "icons ke" gives the brand ke and the page name icons.
 * Whatever isn't a brand counts as a page name.
 */
const brands = ['ru', 'ke'].filter((brand) => words.includes(brand));
const names = words.filter((word) => !brands.includes(word));
// Checked before the browser starts and the app is exported, so a mistyped name fails at once.
for (const name of names) if (!pages[name]) throw new Error(`no page "${name}", only ${Object.keys(pages).join(', ')}`);

const browser = await chromium.launch(chromiumOptions());
for (const brand of brands.length > 0 ? brands : ['ru', 'ke']) {
  // A new folder for each run, so that runs at the same time don't overwrite each other.
  const folder = mkdtempSync(join(tmpdir(), 'sheets-'));
  // BRAND and APP follow process.env, so the loop's brand wins over one set in the shell.
  const { status, stderr } = spawnSync('expo', ['export', '-p', 'web', '--output-dir', folder], {
    env: {
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      ...process.env,
      BRAND: brand,
      APP: 'scripts/sheets/App',
    },
  });
  if (status !== 0) throw new Error(`could not export the sheets:\n${String(stderr)}`);
  const server = await startSandbox(0, folder, { brand: brand as 'ru' | 'ke' });
  const { accounts } = server.world;
  // One sign-in serves the brand's pages: the same token goes into the address of each.
  const token = accounts.signIn(accounts.byCpf('52998224725')!).access_token;

  for (const [name, { width }] of Object.entries(pages)) {
    if (names.length > 0 && !names.includes(name)) continue;
    const page = await browser.newPage({
      viewport: { width, height: 844 },
      deviceScaleFactor: 2,
      reducedMotion: 'reduce',
    });
    page.on('console', (message) => message.type() === 'error' && console.error(`${name}: ${message.text()}`));
    // An uncaught error in a page makes the script exit with 1 but doesn't stop it, so the
    // remaining pictures are still taken. Console errors are just printed.
    page.on('pageerror', (error) => {
      console.error(`${name}: ${String(error)}`);
      process.exitCode = 1;
    });
    await page.goto(`${server.url}/?page=${name}&token=${token}`);
    const sheet = page.getByTestId('sheet');
    // The screenshot covers the viewport alone, so the viewport first grows to the sheet's height.
    // A sheet with no height still gets 1. With the scale of 2, a sheet 390 wide and 1000 high
    // becomes a picture of 780 by 2000 pixels.
    const height = await sheet.evaluate((element) => element.scrollHeight);
    await page.setViewportSize({ width, height: Math.max(height, 1) });
    // When several frames request the same font at once, the browser never reports some of these requests as finished.
    await page.waitForLoadState('networkidle', { timeout: 5000 }).catch(() => {});
    // Text drawn before its font has loaded would show in a fallback font. The result is dropped
    // because evaluate would otherwise try to send the font set back.
    await page.evaluate(() => document.fonts.ready.then(() => undefined));
    const path = `dist/sheets/${brand}/${name}.png`;
    await page.screenshot({ path });
    await page.close();
    console.log(path);
  }
  await server.stop();
  // The server was started on this folder, so it stops before the folder goes.
  rmSync(folder, { recursive: true });
}
await browser.close();
