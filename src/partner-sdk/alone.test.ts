/*
 * Walks the imports of the programme's source files and fails if they reach a file outside the
 * permitted folders. `importsOf` resolves the paths that a file imports, and the test follows them
 * until no new ones appear.
 */
import { existsSync, globSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const ends = ['', '.ts', '.tsx', '.web.ts', '.web.tsx', '.d.ts'];

function importsOf(file: string) {
  const source = readFileSync(file, 'utf8');
  // Leaves out `import type`, since such imports are erased.
  const names = Array.from(
    source.matchAll(/^(?:import|export)(?! type)[^;='"]*?['"]([^'"]+)['"]/gm),
    ([, name]) => name!,
  );
  return names.map((name) => {
    const path = name.startsWith('@/')
      ? `src/${name.slice(2)}`
      : name.startsWith('.')
        ? join(dirname(file), name)
        : name;
    return (
      ends.map((end) => path + end).find((candidate) => /\.tsx?$/.test(candidate) && existsSync(candidate)) ?? path
    );
  });
}

test("the programme imports no file that reads the host's brand, texts or store, not even indirectly", () => {
  const cameFrom = new Map(globSync('src/partner-sdk/**/!(*.test).{ts,tsx}').map((file) => [file, '']));
  // Iterating over a Map also visits keys added during the loop, so indirect imports are followed;
  // `has` ends cycles.
  for (const file of cameFrom.keys()) {
    if (!/\.tsx?$/.test(file) || !existsSync(file)) continue;
    for (const next of importsOf(file)) if (!cameFrom.has(next)) cameFrom.set(next, file);
  }
  const foreign = Array.from(cameFrom).filter(([file]) =>
    /^src\/(?!partner-sdk|platform|utils|environments)|^#(?!settings)/.test(file),
  );
  expect(foreign).toEqual([]);
});
