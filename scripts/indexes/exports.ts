import { globSync, readFileSync } from 'node:fs';
import { basename, dirname } from 'node:path';

export interface ExportedName {
  readonly name: string;
  readonly file: string;
  readonly isType: boolean;
}

/** The layers under src/, lowest first: a file may import from its own and from those before it. */
const layers = [
  ['environments'],
  ['platform'],
  ['core', 'utils', 'theme', 'models'],
  ['analytics', 'components'],
  ['features'],
  ['app'],
];
const layerOf = (file: string) => layers.findIndex((folders) => folders.includes(file.split('/')[1]!));
const isNamedAfter = ({ name, file }: ExportedName) => basename(file).split('.', 1)[0] === name;

const declared = /^export (?:async |abstract )*(?:const|let|function\*?|class|(interface|type)) (\w+)/gm;
/** Lists in braces or brackets: `export { a, b }`, `export const [a, b] = …`. */
const listed = /^export (?:\{|const \[)([^}\]]*)[}\]]/gm;

function exportsOf(file: string): ExportedName[] {
  const source = readFileSync(file, 'utf8');
  return [
    ...Array.from(source.matchAll(declared), ([, type, name]) => ({ name: name!, file, isType: !!type })),
    ...Array.from(source.matchAll(listed), ([, list]) => list!.match(/\w+(?=\s*(?:,|$))/g) ?? [])
      .flat()
      .map((name) => ({ name, file, isType: false })),
  ];
}

const partnerFolder = 'src/partner-sdk/';
export const isPartner = (file: string) => file.startsWith(partnerFolder);

/** Returns look-ups for what the files under src/, or those of the partner SDK, export. Indexes are left out. */
export function findExports(indexes: readonly string[], ofPartner = false) {
  const all = globSync(`${ofPartner ? partnerFolder : 'src/'}**/*.{ts,tsx}`)
    .filter((file) => isPartner(file) === ofPartner)
    .filter((file) => !/\.(test|d|native)\.|\/index\./.test(file) && !indexes.includes(file))
    .toSorted()
    .flatMap(exportsOf);
  const byName = Map.groupBy(all, ({ name }) => name);

  return {
    /** Returns the values, but not the types, that a folder's files export. */
    of: (folder: string) => all.filter(({ file, isType }) => dirname(file) === folder && !isType),

    /**
     * Resolves "Name", "folder/Name" or "file/Name" for an index. Of several matches it prefers a value, then a file
     * named after it, then the lowest layer; layers above the index are left out.
     */
    find(index: string, entry: string, from = '') {
      const rank = (found: ExportedName) =>
        (found.isType ? 100 : 0) + (isNamedAfter(found) ? 0 : 10) + layerOf(found.file);
      const folder = entry.slice(0, entry.lastIndexOf('/') + 1);
      const [first, ...others] = (byName.get(basename(entry)) ?? [])
        .filter(({ file }) => layerOf(file) <= layerOf(index) && file.replace(/\.tsx?$/, '/').includes(`/${folder}`))
        .filter(({ file }) => !from || basename(file) === from)
        .toSorted((a, b) => rank(a) - rank(b));
      const rival = others.find(({ file }) => file !== first?.file);
      if (first && rival && rank(first) === rank(rival)) {
        throw new Error(
          `${first.file} and ${rival.file} both export ${first.name}: ${index} must name "folder/${first.name}"`,
        );
      }
      return first;
    },
  };
}
