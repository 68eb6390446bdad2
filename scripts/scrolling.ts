// Measures how smoothly the production web build scrolls the kit's list of 5,000 products, and whether it shows gaps.
import { spawnSync } from 'node:child_process';

import { chromium } from '@playwright/test';

import { startSandbox } from '../sandbox/server.ts';
import { chromiumOptions } from './chromium.ts';

const folder = 'dist/scrolling';
/**
 * What stands before process.env is a default that the caller's environment can override. APP
 * comes after it, so a value from the shell can't replace the sheets app.
 */
const { status } = spawnSync('expo', ['export', '-p', 'web', '--output-dir', folder], {
  env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...process.env, APP: 'scripts/sheets/App' },
});
if (status !== 0) throw new Error('could not export the sheets');

const server = await startSandbox(0, folder);
const browser = await chromium.launch(chromiumOptions());
const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
await page.goto(`${server.url}/?page=long-lists&state=flat`);
// The sheet first scrolls the list, to show the button back to its top.
await page.getByRole('button', { name: 'Voltar ao topo' }).waitFor();

const { times, gaps } = await page.evaluate(async () => {
  const [seconds, pointsPerSecond] = [10, 4000];
  const list = document.querySelector('[data-testid="products"]');
  const isRowAt = (y: number) => !!document.elementFromPoint(100, y)?.closest('[data-testid="row"]');
  const frame = () => new Promise<number>(requestAnimationFrame);
  const times: number[] = [];
  let gaps = 0;
  let before = await frame();
  const start = list?.scrollTop ?? 0;
  // Time is added up from the frames themselves, so the run ends after about 10 seconds at
  // whatever frame rate.
  for (let passed = 0; list && passed < seconds * 1000;) {
    const now = await frame();
    times.push(now - before);
    passed += now - before;
    before = now;
    // Looks near the top, middle and bottom of the 844 high viewport, before the next scroll step.
    // A frame counts once, even if all three points miss a row.
    if (![20, 400, 820].every(isRowAt)) gaps++;
    // The position follows elapsed time and not the number of frames, so a slow frame makes a
    // longer jump: 500 ms into the run the list stands 2000 beyond its start.
    list.scrollTop = start + (passed / 1000) * pointsPerSecond;
  }
  return { times, gaps };
});
await browser.close();
await server.stop();

const total = times.reduce((sum, time) => sum + time, 0);
// 600 frames that took 10,000 ms together print as 60.0.
console.log(
  `${((times.length * 1000) / total).toFixed(1)} frames a second, the longest ${Math.max(...times).toFixed(0)} ms`,
);
console.log(`${gaps} of ${times.length} frames with a gap`);
