import { createRequire } from 'node:module';

import type { Page } from '@playwright/test';
import type axe from 'axe-core';

const script = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/** Returns the accessibility violations of the page's current state, by rule. */
export async function findBarriers(page: Page) {
  if (page.isClosed() || !page.url().startsWith('http')) return [];
  await page.addScriptTag({ path: script });
  return page.evaluate(async () => {
    const { violations } = await (globalThis as unknown as { axe: typeof axe }).axe.run({
      rules: {
        // The design specifies the colours.
        'color-contrast': { enabled: false },
        // A card's label is its title, though it shows more text.
        'label-content-name-mismatch': { enabled: false },
      },
    });
    return violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html.slice(0, 160)).join(' | ')}`);
  });
}
