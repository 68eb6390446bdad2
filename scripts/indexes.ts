// Writes the indexes, which re-export names from other files, so that adding a file needs no edit of a shared one. With
// --check it only compares them.
import { existsSync, globSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, dirname, relative } from 'node:path';

import { findExports, type ExportedName, isPartner } from './indexes/exports.ts';
import { type Index, indexes } from './indexes/names.ts';

/**
 * The paths of the indexes are passed in so that they are skipped as sources; otherwise an index
 * could re-export from itself or from another index.
 */
const exportedByApp = findExports(Object.keys(indexes));
/**
 * Kept apart because app and partner files must not resolve to each other: an index sees just the
 * exports of its own side.
 */
const exportedByPartner = findExports(Object.keys(indexes), true);

/**
 * Drops the extension, and .web with it. A file in or below the index's folder gets a path with ./
 * in front. For others a partner index keeps the relative path, while an app index turns
 * src/utils/delay.ts into @/utils/delay.
 */
function importPath(from: string, file: string) {
  const path = file.replace(/(\.web)?\.tsx?$/, '');
  const near = relative(dirname(from), path);
  if (!near.startsWith('.')) return `./${near}`;
  return isPartner(from) ? near : path.replace(/^src/, '@');
}

/** Returns the text of an index. */
function lookUp(index: string, { about, loads, hasFolder, names, firstFrom }: Index) {
  const exported = isPartner(index) ? exportedByPartner : exportedByApp;
  // Keyed by source file, so that names from one file share a single export statement.
  const lines = new Map<string, string[]>();
  const add = ({ name, file, isType }: ExportedName, alias = name) => {
    // The type keyword stands before the single name, which lets types and values of one file
    // share a statement.
    const line = `${isType ? 'type ' : ''}${name}${alias === name ? '' : ` as ${alias}`}`;
    lines.set(file, [...(lines.get(file) ?? []), line]);
  };
  if (hasFolder) for (const found of exported.of(dirname(index))) add(found);
  // Without trim, the line break that opens most of the lists would yield an empty first entry.
  for (const entry of names.trim().split(/\s+/)) {
    // Reversing puts the exported name first in both forms: A=B gives B with alias A, and a plain
    // A gives A with no alias, so add falls back to the name itself.
    const [original = '', alias] = entry.split('=').toReversed();
    const found = (firstFrom && exported.find(index, original, firstFrom)) || exported.find(index, original);
    if (found) add(found, alias);
  }
  // An index without any names still needs an export statement to count as a module.
  return [
    `// ${about} For looking a name up; code inside the app takes the file itself.\n`,
    loads ? `import '${loads}';\n\n` : '',
    ...Array.from(lines, ([file, list]) => `export { ${list.join(', ')} } from '${importPath(index, file)}';\n`),
    lines.size ? '' : 'export {};\n',
  ].join('');
}

/** Returns the files beside an index, without their extension. */
const beside = (index: string) =>
  globSync(`${dirname(index)}/*.ts`)
    .map((file) => basename(file, '.ts'))
    .filter((name) => !/^index$|\.test$/.test(name))
    .toSorted();

/** Returns the text of an index that joins a folder's text tables. */
function textTables(index: string) {
  const areas = beside(index);
  // The brand is the fourth part of src/core/texts/<brand>/old/index.ts, so this depends on the
  // depth of the folders.
  const brand = index.split('/')[3]!;
  const name = `oldTexts${brand === 'common' ? '' : brand[0]!.toUpperCase() + brand.slice(1)}`;
  return [
    `import { joinTables } from '@/utils/joinTables';\n\n`,
    ...areas.map((area) => `import { ${area}OldTexts } from './${area}';\n`),
    `\nexport const ${name} = joinTables(${areas.map((area) => `${area}OldTexts`).join(', ')});\n`,
  ].join('');
}

/** Returns the text of the index of the local back-end's features. */
function sandboxFeatures(index: string) {
  const folder = dirname(index);
  const files = globSync(`${folder}/*/*.ts`)
    .filter((file) => !file.endsWith('.test.ts'))
    .toSorted();
  // These names become identifiers, so each feature file must export a constant called like the
  // file, and no two folders may hold files of the same name.
  const names = files.map((file) => basename(file, '.ts'));
  return [
    `import type { Feature } from '../routes.ts';\n`,
    ...files.map((file, i) => `import { ${names[i]} } from './${relative(folder, file)}';\n`),
    `\n/** Every feature of the back-end. */\nexport const features: readonly Feature[] = [${names.join(', ')}];\n`,
  ].join('');
}

/**
 * The text tables are found by their existing index.ts, so a new brand needs that file, even an
 * empty one, before it is filled here.
 */
const written = {
  ...Object.fromEntries(Object.entries(indexes).map(([file, index]) => [file, lookUp(file, index)])),
  ...Object.fromEntries(globSync('src/core/texts/*/old/index.ts').map((file) => [file, textTables(file)])),
  'sandbox/features/index.ts': sandboxFeatures('sandbox/features/index.ts'),
};

/** Removes line breaks, comments and order, which the formatter may change. */
const meaning = (text: string) =>
  text
    .replace(/\/[/*].*/g, '')
    .split(';')
    .map((statement) => statement.replace(/[\s,]+/g, ''))
    .toSorted()
    .join(';');

/**
 * A missing file counts as empty and is therefore stale. Statements are sorted before comparing
 * but the names within one are not, so moving an entry can make its index stale.
 */
const stale = Object.entries(written).filter(
  ([file, text]) => meaning(existsSync(file) ? readFileSync(file, 'utf8') : '') !== meaning(text),
);
if (process.argv.includes('--check')) {
  for (const [file] of stale) console.error(`${file} is out of date: npm run fix writes it.`);
  // Setting the exit code instead of exiting lets the messages above finish first.
  process.exitCode = stale.length ? 1 : 0;
} else for (const [file, text] of stale) writeFileSync(file, text);
