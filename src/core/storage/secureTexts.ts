import type { KeyValue } from '@/platform/storage/keyValue';
import { secureFiles } from '@/platform/storage/secureFiles';
import { decode, encode } from '@/utils/base64';

/** Stores secret texts of any length and with any characters: `secureFiles` only takes base64. */
export const secureTexts: KeyValue = {
  async getItem(key) {
    const sealed = await secureFiles.getItem(key);
    return sealed && decodeURIComponent(decode(sealed));
  },
  setItem: (key, value) => secureFiles.setItem(key, encode(encodeURIComponent(value))),
  removeItem: (key) => secureFiles.removeItem(key),
};
