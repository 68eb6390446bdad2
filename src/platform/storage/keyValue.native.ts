import * as SecureStore from 'expo-secure-store';
import { AsyncStorage } from 'expo-sqlite/kv-store';

import type { KeyValue } from './keyValue';

export const keyValue: KeyValue = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
};

// The secure storage only accepts letters, digits, ".", "-" and "_" in keys.
const plain = (key: string) => key.replace(/[^\w.-]/g, '_');

// The iOS keychain survives an uninstall. A marker in the plain storage tells this installation's secrets from old
// ones.
const markOf = (key: string) => `secret:${key}`;

export const secureKeyValue: KeyValue = {
  getItem: async (key) => ((await keyValue.getItem(markOf(key))) ? SecureStore.getItemAsync(plain(key)) : null),
  async setItem(key, value) {
    await SecureStore.setItemAsync(plain(key), value, {
      keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
    });
    await keyValue.setItem(markOf(key), 'own');
  },
  async removeItem(key) {
    await SecureStore.deleteItemAsync(plain(key));
    await keyValue.removeItem(markOf(key));
  },
};
