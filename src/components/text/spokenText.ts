import { getText } from '@/core/getText';

/** What a screen reader says for a text: no markup, and the mark of a required field as a word. */
export function spokenText(text: string) {
  if (!/[<*]| {2}/.test(text)) return text;
  return text
    .replace(/<[^>]+>/g, ' ')
    .replace(/ {2,}/g, ' ')
    .replaceAll('*', () => ` ${getText('common:asterisk')} `);
}
