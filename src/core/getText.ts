import { brandTexts } from '#texts';
import { joinTables } from '@/utils/joinTables';

import { normalizeTextEmojis } from './normalizeTextEmojis';
import { common } from './texts/common';
import type { ke } from './texts/ke';
import type { ru } from './texts/ru';

export type TextParams = Readonly<Record<string, string | number | null | undefined>>;

/** A text key of either brand. */
export type TextKey = keyof typeof common | keyof typeof ru | keyof typeof ke;

/**
 * For parameters that accept a text key or a plain text. Literals such as "cart:free" must be existing keys, so that
 * typos don't compile; texts with a space or a trailing colon are accepted.
 */
export type KeyOrText<K> = K extends `${string} ${string}` | `${string}:`
  ? K
  : K extends `${string}:${string}`
    ? TextKey
    : K;

const table: Readonly<Record<string, string | undefined>> = joinTables(common, brandTexts);

declare global {
  /** Set by tests and journeys, to fail when a text key doesn't exist. Customers see the key itself. */
  var onTextNotFound: ((name: string) => void) | undefined;
}

/**
 * Returns the text for a key in the build's brand, with its placeholders replaced. Other strings are returned
 * unchanged, so that callers may pass a key or a plain text.
 */
export function getText<const K>(key?: KeyOrText<K> | number | null, params?: TextParams) {
  const name = typeof key === 'string' || typeof key === 'number' ? String(key) : '';
  const found = table[name];
  if (!found) globalThis.onTextNotFound?.(name);
  let text = normalizeTextEmojis(found || name);
  for (const param in params) {
    const placeholder = `{{${param}}}`;
    const at = text.indexOf(placeholder);
    if (at >= 0) text = text.slice(0, at) + (params[param] ?? '') + text.slice(at + placeholder.length);
  }
  return text;
}
