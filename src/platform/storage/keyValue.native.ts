import * as SecureStore from 'expo-secure-store';
import { AsyncStorage } from 'expo-sqlite/kv-store';

import type { KeyValue } from './keyValue';

export const keyValue: KeyValue = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
};

// The secure storage takes letters, digits, ".", "-" and "_" only.
const plain = (key: string) => key.replace(/[^\w.-]/g, '_');

export const secureKeyValue: KeyValue = {
  getItem: (key) => SecureStore.getItemAsync(plain(key)),
  setItem: (key, value) => SecureStore.setItemAsync(plain(key), value),
  removeItem: (key) => SecureStore.deleteItemAsync(plain(key)),
};
