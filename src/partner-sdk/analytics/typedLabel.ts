/** What members type may be an e-mail address, a CPF or a telephone, which no report may hold. */
export const typedLabel = (text: string) =>
  text
    .split(/\s+/)
    .map((word) => (word.includes('@') ? '***' : word))
    .join(' ')
    .replace(/\(?\d(?:[ .()-]*\d){7,}/g, '***');
