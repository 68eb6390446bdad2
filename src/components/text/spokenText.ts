import { getText } from '@/core/getText';
import { replaceDoubleSpacesForSingleSpace, stripTagFromTextRegex } from '@/utils/patterns';

/** What a screen reader says for a text: no markup, and the mark of a required field as a word. */
export function spokenText(text: string) {
  if (!/[<*]| {2}/.test(text)) return text;
  return text
    .replace(stripTagFromTextRegex, ' ')
    .replace(replaceDoubleSpacesForSingleSpace, ' ')
    .replaceAll('*', () => ` ${getText('common:asterisk')} `);
}
