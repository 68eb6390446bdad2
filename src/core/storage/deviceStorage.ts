import { keyValue, secureKeyValue } from '@/platform/storage/keyValue';
import { secureFiles } from '@/platform/storage/secureFiles';

import { secureTexts } from './secureTexts';

const PREFIX = '$ZOV_STORAGE_';

// Stored in the phone's secure storage; all other keys in the plain one.
const places = new Map([
  ['auth', secureKeyValue],
  // Names the customer, and reopens their chat.
  ['chatInformations', secureKeyValue],
  // The photos of identity documents.
  ['frontDocumentPhoto', secureFiles],
  ['backDocumentPhoto', secureFiles],
  ['selfieWithDocumentPhoto', secureFiles],
  // A credit card's proposal: CPF, income, the mother's name.
  ['DATA_NUR_FORM', secureTexts],
]);
/** The key with the app's prefix. */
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
