import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { logoGreens, logoReds } from './colors.ts';
import { clubeKelmarSquare, petals, ruvixSquare, sprout } from './logos.ts';
import { at, type Drawing } from './svg.ts';

const sign = (body: string): Drawing => ({ width: 24, height: 24, body });
const ruSign = (letters: string, leaf: string) => sign(at(1.3, 22.4, sprout(letters, leaf), 0.25));
const keSign = (bar: string, sun: string, sea: string) => sign(at(0.9, 22.9, petals(bar, sun, sea), 0.26));

const own = 'currentColor';
const logos: Record<string, Record<string, Drawing>> = {
  ru: {
    brand: ruSign(logoGreens.letters, logoGreens.leaf),
    'brand-simplified-logo': ruSign(own, own),
    'brand-with-label': ruvixSquare(logoGreens),
  },
  ke: { 'brand-simplified-logo': keSign(own, own, own), 'brand-with-label': clubeKelmarSquare(logoReds) },
};

/** Writes the logos among the app's icons to src/theme/icons/<brand>/logos.ts. */
export function writeLogoIcons() {
  for (const [brand, drawings] of Object.entries(logos)) {
    const entries = Object.entries(drawings).map(
      ([name, { width, height, body }]) =>
        `  ${name.includes('-') ? `'${name}'` : name}: drawing(() => ({\n    grid: [${width}, ${height}],\n    markup:\n      '${body}',\n  })),\n`,
    );
    writeFileSync(
      join(import.meta.dirname, `../../src/theme/icons/${brand}/logos.ts`),
      `// Written by scripts/pictures.ts.\nimport { drawing } from '@/platform/vector/drawing';\n\nexport const logos = {\n${entries.join('')}};\n`,
    );
  }
}
