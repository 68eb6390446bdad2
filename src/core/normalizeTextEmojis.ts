/** Whether the number is outside the range of Unicode code points. */
export const invalidCodePoint = (value: number) => !Number.isInteger(value) || value < 0 || value > 0x10ffff;

/** Returns the character for a hexadecimal code point, with or without a leading "U+". */
export const parseEmoji = (code: string) => {
  const digits = code.replace(/^U\+/, '');
  return digits ? String.fromCodePoint(Number.parseInt(digits, 16)) : '';
};

/** Replaces notations such as "U+1F389" in texts from servers with their characters. */
export function normalizeTextEmojis(text = '') {
  if (!text.includes('U+')) return text;
  return text.replace(/U\+((?:(?!U\+)[^ ])*)/g, (notation, run: string) => {
    const value = Number.parseInt(run, 16);
    return invalidCodePoint(value) ? notation : String.fromCodePoint(value);
  });
}
