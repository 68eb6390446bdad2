/*
 * Builds the signed token of a login: header and claims become base64url JSON, and an HMAC over
 * both, joined by a dot, forms the third part.
 */
import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';

import { encode } from '@/utils/base64';

/**
 * Uses the URL-safe alphabet without padding, as JWT requires: the bytes 251 and 255 give `+/8=`
 * in plain base64 and `-_8` here.
 */
const base64Url = (bytes: Uint8Array) =>
  encode(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

/** Returns a JSON Web Token with these claims, signed with HS256. */
export function signLogin(claims: object, secret: string) {
  const [header, body] = [{ alg: 'HS256', typ: 'JWT' }, claims].map((part) =>
    base64Url(utf8ToBytes(JSON.stringify(part))),
  );
  // Signs the encoded text, not the objects, so exactly these strings must be returned.
  const signature = hmac(sha256, utf8ToBytes(secret), utf8ToBytes(`${header}.${body}`));
  return `${header}.${body}.${base64Url(signature)}`;
}
