import { brandTexts } from '#texts';
import { joinTables } from '@/utils/joinTables';

import { normalizeTextEmojis } from './normalizeTextEmojis';
import { common } from './texts/common';

export type TextParams = Readonly<Record<string, string | number | null | undefined>>;

const table = joinTables(common, brandTexts);

/**
 * The text of a key in the build's brand, with its placeholders filled. What is no key comes back as it is, so that
 * callers may pass a key or a finished text.
 */
export function getText(key?: unknown, params?: TextParams) {
  const name = typeof key === 'string' || typeof key === 'number' ? String(key) : '';
  let text = normalizeTextEmojis(table[name] || name);
  for (const param in params) {
    const placeholder = `{{${param}}}`;
    const at = text.indexOf(placeholder);
    if (at >= 0) text = text.slice(0, at) + (params[param] ?? '') + text.slice(at + placeholder.length);
  }
  return text;
}
