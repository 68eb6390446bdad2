import { brandTexts } from '#texts';
import { joinTables } from '@/utils/joinTables';

import { normalizeTextEmojis } from './normalizeTextEmojis';
import { common } from './texts/common';
import type { ke } from './texts/ke';
import type { ru } from './texts/ru';

export type TextParams = Readonly<Record<string, string | number | null | undefined>>;

/** A key of either brand's text tables. */
export type TextKey = keyof typeof common | keyof typeof ru | keyof typeof ke;

/**
 * For what takes a key or a finished text: a literal like "cart:free" must be a key, so that a mistyped one doesn't
 * compile. Texts with a space or a colon at their end pass.
 */
export type KeyOrText<K> = K extends `${string} ${string}` | `${string}:`
  ? K
  : K extends `${string}:${string}`
    ? TextKey
    : K;

const table: Readonly<Record<string, string | undefined>> = joinTables(common, brandTexts);

declare global {
  /** Tests and journeys listen here, to fail for a key without a text. Customers see the key, and nothing is logged. */
  var onTextNotFound: ((name: string) => void) | undefined;
}

/**
 * The text of a key in the build's brand, with its placeholders filled. What is no key comes back as it is, so that
 * callers may pass a key or a finished text.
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
