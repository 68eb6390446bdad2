import { getRandomValues } from 'expo-crypto';

const CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
// Discards larger bytes, which would make the first characters more likely.
const LARGEST = 256 - (256 % CHARACTERS.length);

/** Returns cryptographically random letters and digits. */
export function randomText(length: number) {
  let text = '';
  while (text.length < length) {
    for (const byte of getRandomValues(new Uint8Array(length))) {
      if (byte < LARGEST && text.length < length) text += CHARACTERS[byte % CHARACTERS.length];
    }
  }
  return text;
}
