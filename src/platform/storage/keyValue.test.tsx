/*
 * Runs the phone's storage against two maps in memory, one for the plain and one for the secure
 * store. Tests can therefore inspect or clear one side without the other.
 */
import { setItemAsync } from 'expo-secure-store';

import { secureKeyValue } from './keyValue.native';

/**
 * Vitest moves `vi.mock` above the imports, so the maps that its factories use must be hoisted as
 * well.
 */
const phone = vi.hoisted(() => {
  const storage = () => {
    const entries = new Map<string, string>();
    return {
      entries,
      get: (key: string) => Promise.resolve(entries.get(key) ?? null),
      set: (key: string, value: string) => Promise.resolve(void entries.set(key, value)),
      remove: (key: string) => Promise.resolve(void entries.delete(key)),
    };
  };
  return { plain: storage(), secrets: storage() };
});
vi.mock('expo-sqlite/kv-store', () => {
  const { get: getItem, set: setItem, remove: removeItem } = phone.plain;
  return { AsyncStorage: { getItem, setItem, removeItem } };
});
vi.mock('expo-secure-store', () => {
  const { get, set, remove } = phone.secrets;
  return {
    WHEN_UNLOCKED_THIS_DEVICE_ONLY: 'on this device',
    getItemAsync: get,
    setItemAsync: vi.fn(set),
    deleteItemAsync: remove,
  };
});

test('ignores secrets of a previous installation', async () => {
  await secureKeyValue.setItem('$auth', 'session');
  expect(await secureKeyValue.getItem('$auth')).toBe('session');
  // The plain store may hold the marker of a secret, but not its value.
  expect([...phone.plain.entries.values()]).not.toContain('session');

  // Imitates an uninstall on iOS: the secret stays, but its marker is gone, so reading gives null.
  phone.plain.entries.clear();
  expect(await secureKeyValue.getItem('$auth')).toBeNull();
  await secureKeyValue.setItem('$auth', 'new');
  expect(await secureKeyValue.getItem('$auth')).toBe('new');
  await secureKeyValue.removeItem('$auth');
  // Removing must delete both the secret and its marker.
  expect([phone.plain.entries.size, phone.secrets.entries.size]).toEqual([0, 0]);
});

test('excludes secrets from backups', async () => {
  await secureKeyValue.setItem('$auth', 'session');
  // The secure store doesn't accept "$" in keys, so "$auth" becomes "_auth".
  expect(setItemAsync).toHaveBeenLastCalledWith('_auth', 'session', { keychainAccessible: 'on this device' });
});
