import type { MenuEntry } from '@/features/home/homeModules/HomeModulesService';

/**
 * Returns the entries that the table contains, in the order of the list. The back-end may name entries that this
 * version doesn't know.
 */
export const knownEntries = <T>(list: readonly MenuEntry[], table: Readonly<Partial<Record<string, T>>>) =>
  list.flatMap(({ id }, index) =>
    Object.hasOwn(table, id) && table[id] ? [{ key: `${id} ${index}`, entry: table[id] }] : [],
  );
