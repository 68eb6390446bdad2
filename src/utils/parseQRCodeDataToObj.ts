/** "a:1;b:2" becomes `{ a: '1', b: '2' }`. Of a value that contains ":" only the part before it is kept. */
export const parseQRCodeDataToObj = (text: string, separator = ';'): Record<string, string | undefined> =>
  Object.fromEntries(text.split(separator).map((piece) => piece.split(':') as [string, string?]));
