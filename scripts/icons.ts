// Writes the app's icons: family.ts and art.ts in src/theme/icons/<table>/, the icon font with
// its glyph table, and the partner programme's icons.
import { spawnSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';

import { art } from './icons/art.ts';
import { familyIcon, familyNames } from './icons/family.ts';
import { fontFile, selection } from './icons/font.ts';
import { partnerIcons } from './icons/partner.ts';

const folder = 'src/theme/icons';
/**
 * Quotes names that can't be bare keys: cart3 stays as it is, while red-heart becomes 'red-heart'.
 */
const key = (name: string) => (/^\w+$/.test(name) ? name : `'${name}'`);

for (const [table, names] of Object.entries(familyNames)) {
  const lines = Object.entries(names).map(([name, theirs]) => {
    const { d, hasLines } = familyIcon(theirs);
    // The form of the entry tells how to draw it: a plain string is a path to stroke, a pair with
    // an empty first item is a path to fill.
    return `  ${key(name)}: ${hasLines ? `'${d}'` : `['', '${d}']`},\n`;
  });
  const head = '// Written by scripts/icons.ts from Tabler Icons; see LICENSE-tabler.txt.\n';
  writeFileSync(`${folder}/${table}/family.ts`, `${head}export const family = {\n${lines.join('')}} as const;\n`);
}

for (const [table, drawings] of Object.entries(art)) {
  const lines = Object.entries(drawings).map(([name, { grid, fill, markup }]) => {
    const defaults = fill ? `    fill: '${fill}',\n` : '';
    // The markup lands between single quotes on one line of the generated module, so a drawing
    // must contain neither a single quote nor a line break.
    return `  ${key(name)}: drawing(() => ({\n    grid: [${grid.join(', ')}],\n${defaults}    markup:\n      '${markup}',\n  })),\n`;
  });
  const head = "// Written by scripts/icons.ts.\nimport { drawing } from '@/platform/vector/drawing';\n\n";
  writeFileSync(`${folder}/${table}/art.ts`, `${head}export const art = {\n${lines.join('')}};\n`);
}

const partnerFolder = 'src/partner-sdk/design-system/icons';
/**
 * A thickness of 0 or none leaves a one-item entry, which means a filled icon.
 */
const partnerLines = Object.entries(partnerIcons).map(
  ([name, [theirs, thickness]]) => `  ${key(name)}: ['${familyIcon(theirs).d}'${thickness ? `, ${thickness}` : ''}],\n`,
);
writeFileSync(
  `${partnerFolder}/family.ts`,
  `// Written by scripts/icons.ts from Tabler Icons (MIT).\n\n/** Path on a 24 × 24 grid. Filled, or stroked if a width follows. */\nexport const family = {\n${partnerLines.join('')}} as const;\n`,
);

writeFileSync(`${folder}/font/selection.json`, JSON.stringify(selection));
writeFileSync(`${folder}/font/${selection.metadata.name}.ttf`, fontFile());

// Runs last and waits for the formatter, because it has to find all the generated files in both
// folders.
spawnSync('oxfmt', [folder, partnerFolder], { stdio: 'inherit' });
