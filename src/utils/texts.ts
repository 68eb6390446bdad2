import { hasAccents, removeAccents } from './accents';

/** Formats a text for an address: "Frutas & Verduras" becomes "frutas-verduras". */
export function formatSlug<T>(value: T) {
  if (typeof value !== 'string') return value;
  return (hasAccents(value) ? removeAccents(value) : value)
    .replace(/[^A-Za-z0-9 ]/g, '')
    .trim()
    .replace(/ +/g, '-')
    .toLowerCase();
}

const words = /[A-Z]{2,}(?=[A-Z][a-z]+\d*|\b)|[A-Z]?[a-z]+\d*|[A-Z]|\d+/g;

/** "myDiscountsTab" becomes "my-discounts-tab". */
export const toKebabCase = <T>(value: T) =>
  typeof value === 'string' && value ? (value.match(words) ?? []).join('-').toLowerCase() : value;

/** "SÃO JOSÉ DO RIO PRETO" becomes "São José do Rio Preto". Some back-ends send a name such as "51" as a number. */
export const textCapitalize = <T extends string | null | undefined>(text: T) =>
  text &&
  String(text)
    .toLowerCase()
    .split(' ')
    .map((word) => (word.length > 2 ? word.charAt(0).toUpperCase() + word.slice(1) : word))
    .join(' ');

export const plurify = <T>(isPlural: boolean, { singular, plural }: { readonly singular: T; readonly plural: T }) =>
  isPlural ? plural : singular;

/** Lets "11/03/2026 - 10:00 às 12:00" wrap only after the dash. */
export const keepHoursTogether = (text: string) => text.replace(' - ', '\u00a0- ').replace(/ às /, '\u00a0às\u00a0');

export const containsIgnoreCase = (text: string, part: string) => text.toLowerCase().includes(part.toLowerCase());

/** Removes HTML tags; an unclosed tag removes the rest of the text. */
export const normalizeHtmlText = (text: string, replacement = '') => text.replace(/<[^>]*>?/g, () => replacement);

const emojis = new RegExp(
  [
    String.raw`[#*\d]\uFE0F?\u20E3`,
    String.raw`\p{Regional_Indicator}`,
    String.raw`(?:(?![©®™])\p{Extended_Pictographic}|[©®™]\uFE0F)[\p{Emoji_Modifier}\uFE0F\u200D\u{E0020}-\u{E007F}]*`,
  ].join('|'),
  'gu',
);

export const removeEmojiFromText = (text?: string | null) => (text ? text.replace(emojis, '') : null);
