type NamesOf<T> = T extends unknown ? keyof T & string : never;
type ValuesOf<T> = T extends unknown ? T[keyof T] : never;

/**
 * Merges tables; later ones win. An object without a prototype accepts hundreds of names several times faster, and
 * doesn't find "constructor" in itself.
 */
export const joinTables = <T extends readonly object[]>(...tables: T) =>
  Object.assign(Object.create(null) as object, ...tables) as Record<NamesOf<T[number]>, ValuesOf<T[number]>>;
