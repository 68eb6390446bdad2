/** Formats a label for analytics: lower case, without accents, hyphens for spaces. */
export const sanitize = (text: unknown) =>
  String(text)
    .trim()
    .replace(/[!|?,.]/g, '')
    .replaceAll('&', 'e')
    .replaceAll('$', 's')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[\s_]/g, '-')
    .replaceAll('--', '-')
    .replace(/[()\u2019]/g, '')
    .toLowerCase();
