import { brandTexts } from '#texts';
import { joinTables } from '@/utils/joinTables';

import { normalizeTextEmojis } from './normalizeTextEmojis';
import { common } from './texts/common';

export type TextParams = Readonly<Record<string, string | number | null | undefined>>;

const table = joinTables(common, brandTexts);

declare global {
  /** Tests and journeys listen here, to fail for a key without a text. Customers see the key, and nothing is logged. */
  var onTextNotFound: ((name: string) => void) | undefined;
}

/**
 * The text of a key in the build's brand, with its placeholders filled. What is no key comes back as it is, so that
 * callers may pass a key or a finished text.
 */
export function getText(key?: unknown, params?: TextParams) {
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
