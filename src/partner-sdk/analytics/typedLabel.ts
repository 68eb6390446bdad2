/** Masks e-mail addresses, CPFs and phone numbers in entered text. */
export const typedLabel = (text: string) =>
  text
    .split(/\s+/)
    .map((word) => (word.includes('@') ? '***' : word))
    .join(' ')
    .replace(/\(?\d(?:[ .()-]*\d){7,}/g, '***');
