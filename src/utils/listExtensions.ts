// Extends every array with more methods; import this file for its side effect.

type Key = string | number;

declare global {
  interface Array<T> {
    first(): T | undefined;
    last(): T | undefined;
    /** Groups the items by their value under the key. */
    groupBy(key: keyof T): Record<string, T[]>;
    /** Returns the first item, in the list's order, that is greater than the value. */
    getNextHigherNumber(value: number): T | undefined;
    /** Sorts in place; items with equal values keep their order. */
    orderBy(selector: (item: T) => Key): this;
    orderByDescendent(selector: (item: T) => Key): this;
    distinct(): T[];
    /** Splits the list into parts of at most the given size. */
    chunk(size: number): T[][];
  }
}

const compare = (a: Key, b: Key) => (a > b ? 1 : a < b ? -1 : 0);

const extensions = {
  first(this: unknown[]) {
    return this[0];
  },
  last(this: unknown[]) {
    return this.at(-1);
  },
  groupBy(this: Record<string, unknown>[], key: string) {
    const groups = new Map<string, unknown[]>();
    for (const item of this) {
      const name = String(item[key]);
      const group = groups.get(name);
      if (group) group.push(item);
      else groups.set(name, [item]);
    }
    return Object.fromEntries(groups);
  },
  getNextHigherNumber(this: number[], value: number) {
    return this.find((item) => item > value);
  },
  orderBy(this: unknown[], selector: (item: unknown) => Key) {
    return this.sort((a, b) => compare(selector(a), selector(b)));
  },
  orderByDescendent(this: unknown[], selector: (item: unknown) => Key) {
    return this.sort((a, b) => compare(selector(b), selector(a)));
  },
  distinct(this: unknown[]) {
    return [...new Set(this)];
  },
  chunk(this: unknown[], size: number) {
    if (this.length === 0 || size < 1) return this;
    return Array.from({ length: Math.ceil(this.length / size) }, (_, at) => this.slice(at * size, (at + 1) * size));
  },
};

// Not enumerable, so that `for … in` over an array doesn't visit them.
for (const [name, value] of Object.entries(extensions)) {
  Object.defineProperty(Array.prototype, name, { value, writable: true, configurable: true });
}
