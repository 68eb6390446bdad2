import type { KeyValue } from './keyValue';

const memory = new Map<string, string>();

export const secureFiles: KeyValue = {
  getItem: (key) => Promise.resolve(memory.get(key) ?? null),
  setItem: (key, value) => Promise.resolve(void memory.set(key, value)),
  removeItem: (key) => Promise.resolve(void memory.delete(key)),
};
