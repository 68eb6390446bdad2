import type { KeyValue } from '@/platform/storage/keyValue';
import { secureFiles } from '@/platform/storage/secureFiles';
import { decode, encode } from '@/utils/base64';

/** For secrets of any length: the secure files take base64, which has no letters beyond Latin ones. */
export const secureTexts: KeyValue = {
  async getItem(key) {
    const sealed = await secureFiles.getItem(key);
    return sealed && decodeURIComponent(decode(sealed));
  },
  setItem: (key, value) => secureFiles.setItem(key, encode(encodeURIComponent(value))),
  removeItem: (key) => secureFiles.removeItem(key),
};
