/** Whether the number names no character. */
export const invalidCodePoint = (value: number) => !Number.isInteger(value) || value < 0 || value > 0x10ffff;

/** The character that the hexadecimal code names, with or without a leading "U+". */
export const parseEmoji = (code: string) => {
  const digits = code.replace(/^U\+/, '');
  return digits ? String.fromCodePoint(Number.parseInt(digits, 16)) : '';
};

/** Turns notations such as "U+1F389", which come in texts from servers, into the characters that they name. */
export function normalizeTextEmojis(text = '') {
  if (!text.includes('U+')) return text;
  return text.replace(/U\+((?:(?!U\+)[^ ])*)/g, (notation, run: string) => {
    const value = Number.parseInt(run, 16);
    return invalidCodePoint(value) ? notation : String.fromCodePoint(value);
  });
}
