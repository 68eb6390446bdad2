import { aesDecryptAsync, aesEncryptAsync, AESEncryptionKey, AESSealedData } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';

import { type KeyValue, secureKeyValue } from './keyValue';

// Backups exclude this folder.
const fileOf = (key: string) => new File(Paths.cache, `${key.replace(/\W/g, '_')}.sealed`);

/** Encrypts each file with a key of its own, kept in the secure storage. Without the key the file can't be read. */
export const secureFiles: KeyValue = {
  async getItem(key) {
    const [secret, file] = [await secureKeyValue.getItem(key), fileOf(key)];
    if (!secret || !file.exists) return null;
    const sealed = AESSealedData.fromCombined(await file.bytes());
    return aesDecryptAsync(sealed, await AESEncryptionKey.import(secret, 'base64'), { output: 'base64' });
  },

  async setItem(key, value) {
    await secureFiles.removeItem(key);
    const secret = await AESEncryptionKey.generate();
    const sealed = await aesEncryptAsync(value, secret);
    await fileOf(key).write(await sealed.combined());
    await secureKeyValue.setItem(key, await secret.encoded('base64'));
  },

  async removeItem(key) {
    await secureKeyValue.removeItem(key);
    const file = fileOf(key);
    if (file.exists) file.delete();
  },
};
