type NamesOf<T> = T extends unknown ? keyof T & string : never;
type ValuesOf<T> = T extends unknown ? T[keyof T] : never;

/**
 * One table of several; a later one wins. Without a prototype an object takes hundreds of names several times faster, and
 * finds no "constructor" in itself.
 */
export const joinTables = <T extends readonly object[]>(...tables: T) =>
  Object.assign(Object.create(null) as object, ...tables) as Record<NamesOf<T[number]>, ValuesOf<T[number]>>;
