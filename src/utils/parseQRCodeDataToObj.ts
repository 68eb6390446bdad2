/** "a:1;b:2" as an object; of a value that holds ":" the part before it. */
export const parseQRCodeDataToObj = (text: string, separator = ';'): Record<string, string | undefined> =>
  Object.fromEntries(text.split(separator).map((piece) => piece.split(':') as [string, string?]));
