import type { MenuEntry } from '@/features/home/homeModules/HomeModulesService';

/** What the table knows of the list, in the list's order: a server may name entries that came later than this version. */
export const knownEntries = <T>(list: readonly MenuEntry[], table: Readonly<Partial<Record<string, T>>>) =>
  list.flatMap(({ id }, index) =>
    Object.hasOwn(table, id) && table[id] ? [{ key: `${id} ${index}`, entry: table[id] }] : [],
  );
