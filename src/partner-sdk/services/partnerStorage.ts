/*
 * Routes each key to plain or secure storage, so that callers needn't know where a value lies. The
 * tokens and the fingerprint go to the secure store, the other keys to the plain one. Moving a key
 * to the other store would hide values already saved under it.
 */
import { keyValue, secureKeyValue } from '@/platform/storage/keyValue';

export const firstAccessKey = '@FIRST_ACCESS';
export const tourKey = '@TOUR';
export const tourKeyEmbedded = '@TOUR_EMBEDDED';
/** Followed by the member's number, since several members may use one device. */
export const zovoZiveAgreeTermsOfUseKey = '@AGREE_QUON_COIN_TERMS_OF_USE_';

/** Storage for each key. Values are text, booleans are "true" and "false". */
const places = {
  '@memberNumber': keyValue,
  '@isLogged': keyValue,
  '@accessTokenVirla': secureKeyValue,
  '@refreshTokenVirla': secureKeyValue,
  '@fingerprint': secureKeyValue,
  '@embTokenExpired': keyValue,
  '@allowmeIDUrl': keyValue,
  '@MSGSDEFAULT': keyValue,
  '@clientInstallId': keyValue,
  '@configFeature': keyValue,
  '@facebookPolicy': keyValue,
  '@SearchabledTexts': keyValue,
  '@EXPIRED-ORBY-ALERT': keyValue,
  '@notification-permission-v2': keyValue,
  '@evaluationStore': keyValue,
  [firstAccessKey]: keyValue,
  [tourKey]: keyValue,
  [tourKeyEmbedded]: keyValue,
} as const;

type StoredKey = keyof typeof places | `${typeof zovoZiveAgreeTermsOfUseKey}${string}`;

const placeOf = (key: StoredKey) => places[key as keyof typeof places] ?? keyValue;

export const partnerStorage = {
  get: (key: StoredKey) => placeOf(key).getItem(key),
  set: (key: StoredKey, text: string) => placeOf(key).setItem(key, text),
  remove: (key: StoredKey) => placeOf(key).removeItem(key),
};
