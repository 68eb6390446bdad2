/**
 * Converts between one-byte characters and Base64 digits. A digit's position in this string is its
 * six-bit value: `encode` looks digits up by position and `decode` finds the position again, so
 * the order must not change.
 */
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

/** Encodes a text as Base64; each character must be one byte. */
export function encode(text: string) {
  let result = '';
  for (let at = 0; at < text.length; at += 3) {
    // Past the end of the text `charCodeAt` gives NaN, which passes the range check and acts as 0
    // in the bit operations.
    const bytes = [0, 1, 2].map((offset) => text.charCodeAt(at + offset));
    if (bytes.some((byte) => byte > 0xff)) {
      throw new Error("'btoa' failed: The string to be encoded contains characters outside of the Latin1 range.");
    }
    const [first = 0, second = 0, third = 0] = bytes;
    const group = (first << 16) | (second << 8) | third;
    // One byte needs two digits, two need three and three need four; "=" fills the rest, so "M"
    // becomes "TQ==".
    const filled = Math.min(text.length - at, 3) + 1;
    for (let digit = 0; digit < 4; digit++) {
      result += digit < filled ? ALPHABET[(group >> (18 - 6 * digit)) & 63] : '=';
    }
  }
  return result;
}

/** Decodes Base64, with or without padding. */
export function decode(text: string) {
  const digits = text.replace(/=+$/, '');
  // A single digit left over holds six bits, too few for a byte.
  if (digits.length % 4 === 1) {
    throw new Error("'atob' failed: The string to be decoded is not correctly encoded.");
  }
  let result = '';
  let bits = 0;
  let count = 0;
  for (const character of digits) {
    const value = ALPHABET.indexOf(character);
    if (value < 0) continue;
    // At most 12 bits are pending, 6 left over and 6 new, so the mask drops only bits that have
    // been written.
    bits = ((bits << 6) | value) & 0xffff;
    count += 6;
    if (count >= 8) {
      count -= 8;
      result += String.fromCharCode((bits >> count) & 0xff);
    }
  }
  return result;
}
