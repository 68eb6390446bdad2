import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';

import { drawings } from './partner/drawings.ts';
import { gradientsOf } from './partner/shapes.ts';
import type { Drawing } from './svg.ts';

const folder = join(import.meta.dirname, '../../src/partner-sdk/design-system/images');

/** Drawings that belong into the registry of logos and earning pages; all others go into the other one. */
const illustrations =
  /^(onboarding(One|Two|Three|Four|Five)|coup(ons|om\w+)|phone(Ruvena|Kelmar|Farmavia|Saludra)?|computer|joinMoreOrby|prize|wallet|ruvena|kelmar|farmavia|saludra|orby|vezi|casalto)$/;

const logos = Object.fromEntries(
  globSync(join(import.meta.dirname, 'partner/logos/*.svg')).map((file): [string, Drawing] => {
    const [, width, height, body] = /viewBox="0 0 (\S+) (\S+)">(.*)<\/svg>/s.exec(readFileSync(file, 'utf8')) ?? [];
    return [basename(file, '.svg'), { width: Number(width), height: Number(height), body: body ?? '' }];
  }),
);

const camelCase = (name: string) => name.replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase());

function write(registry: string, about: string, entries: [string, Drawing][]) {
  const lines = entries.map(([name, { width, height, body }]) => {
    const markup = (gradientsOf(body) + body).replace(/\n\s*/g, '');
    return `  ${camelCase(name)}: drawing(() => ({\n    grid: [${width}, ${height}],\n    markup:\n      '${markup}',\n  })),\n`;
  });
  writeFileSync(
    `${folder}/${registry}.ts`,
    `// Written by scripts/pictures.ts.\nimport { drawing } from '@/platform/vector/drawing';\n\n/** ${about} */\nexport const ${registry} = {\n${lines.join('')}};\n`,
  );
}

/** Writes the partner programme's drawings as vectors, since they are shown in several sizes. */
export function writePartnerDrawings() {
  const all = Object.entries({ ...logos, ...drawings }).toSorted(([a], [b]) => (a < b ? -1 : 1));
  const isIllustration = ([name]: [string, Drawing]) => illustrations.test(name);
  write('Illustrations', 'Logos, and what explains how points are earned.', all.filter(isIllustration));
  write(
    'Images',
    "The programme's scenes and signs.",
    all.filter((entry) => !isIllustration(entry)),
  );
}
