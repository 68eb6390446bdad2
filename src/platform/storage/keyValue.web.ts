/*
 * Stores in `localStorage` and falls back to a map in memory, so `setItem` never rejects.
 */
import type { KeyValue } from './keyValue';

// Fallback for private windows, full storage and tests, where browsers refuse to store.
const memory = new Map<string, string>();
/**
 * Merely accessing `localStorage` can throw, for example when the browser blocks site data.
 */
const browser = () => {
  try {
    return globalThis.localStorage as Storage | undefined;
  } catch {
    return undefined;
  }
};

export const keyValue: KeyValue = {
  // Memory comes first: it has an entry only if the latest write failed, while the browser may
  // still hold an older value.
  getItem: (key) => Promise.resolve(memory.get(key) ?? browser()?.getItem(key) ?? null),
  setItem(key, value) {
    try {
      const storage = browser();
      if (!storage) throw new Error('no storage');
      storage.setItem(key, value);
      // A leftover copy in memory would hide the value just stored.
      memory.delete(key);
    } catch {
      memory.set(key, value);
    }
    return Promise.resolve();
  },
  removeItem(key) {
    memory.delete(key);
    browser()?.removeItem(key);
    return Promise.resolve();
  },
};
export const secureKeyValue = keyValue;
