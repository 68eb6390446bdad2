import { keyValue, secureKeyValue } from '@/platform/storage/keyValue';
import { secureFiles } from '@/platform/storage/secureFiles';

const PREFIX = '$ZOV_STORAGE_';

// Everything else is no secret.
const places = new Map([
  ['auth', secureKeyValue],
  // The photos of identity documents.
  ['frontDocumentPhoto', secureFiles],
  ['backDocumentPhoto', secureFiles],
  ['selfieWithDocumentPhoto', secureFiles],
]);
const placeOf = (key: string) => places.get(key) ?? keyValue;

export const deviceStorage = {
  get: (key: string) => placeOf(key).getItem(PREFIX + key),
  set: (key: string, text: string) => placeOf(key).setItem(PREFIX + key, text),
  remove: (key: string) => placeOf(key).removeItem(PREFIX + key),
};

export const refuseConstruction = () => {
  throw new Error("StoreService can't be instantiate.");
};
