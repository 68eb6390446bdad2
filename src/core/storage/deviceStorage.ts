import { keyValue, secureKeyValue } from '@/platform/storage/keyValue';

const PREFIX = '$ZOV_STORAGE_';

// The sign-in and the photos of identity documents.
const secrets = new Set(['auth', 'frontDocumentPhoto', 'backDocumentPhoto', 'selfieWithDocumentPhoto']);
const placeOf = (key: string) => (secrets.has(key) ? secureKeyValue : keyValue);

export const deviceStorage = {
  get: (key: string) => placeOf(key).getItem(PREFIX + key),
  set: (key: string, text: string) => placeOf(key).setItem(PREFIX + key, text),
  remove: (key: string) => placeOf(key).removeItem(PREFIX + key),
};

export const refuseConstruction = () => {
  throw new Error("StoreService can't be instantiate.");
};
