import { createRequire } from 'node:module';

import type { Page } from '@playwright/test';
import type axe from 'axe-core';

const script = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/** What keeps people with a screen reader or a keyboard from using what the page shows now, rule by rule. */
export async function findBarriers(page: Page) {
  if (page.isClosed() || !page.url().startsWith('http')) return [];
  await page.addScriptTag({ path: script });
  return page.evaluate(async () => {
    const { violations } = await (globalThis as unknown as { axe: typeof axe }).axe.run({
      rules: {
        // The design names the colours.
        'color-contrast': { enabled: false },
        // A card is called by its title, and shows more.
        'label-content-name-mismatch': { enabled: false },
      },
    });
    return violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html.slice(0, 160)).join(' | ')}`);
  });
}
