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
/** What an entry is called on the device. */
export const storedName = (key: string) => PREFIX + key;
const placeOf = (key: string) => places.get(key) ?? keyValue;

export const deviceStorage = {
  get: (key: string) => placeOf(key).getItem(storedName(key)),
  set: (key: string, text: string) => placeOf(key).setItem(storedName(key), text),
  remove: (key: string) => placeOf(key).removeItem(storedName(key)),
};

export const refuseConstruction = () => {
  throw new Error("StoreService can't be instantiate.");
};
