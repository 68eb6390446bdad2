import { keyValue, secureKeyValue } from '@/platform/storage/keyValue';
import { secureFiles } from '@/platform/storage/secureFiles';

import { secureTexts } from './secureTexts';

const PREFIX = '$ZOV_STORAGE_';

// Keys that use the phone's secure storage; all others use the plain one.
const places = new Map([
  ['auth', secureKeyValue],
  // Identifies the customer and gives access to their chat.
  ['chatInformations', secureKeyValue],
  // Photos of identity documents.
  ['frontDocumentPhoto', secureFiles],
  ['backDocumentPhoto', secureFiles],
  ['selfieWithDocumentPhoto', secureFiles],
  // Credit card proposal: CPF, income, mother's name.
  ['DATA_NUR_FORM', secureTexts],
]);
/** Returns the key with the app's prefix. */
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
