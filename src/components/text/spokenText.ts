import { getText } from '@/core/getText';
import { replaceDoubleSpacesForSingleSpace, stripTagFromTextRegex } from '@/utils/patterns';

/** Returns the text for screen readers: without markup, and with the mark of a required field as a word. */
export function spokenText(text: string) {
  if (!/[<*]| {2}/.test(text)) return text;
  return text
    .replace(stripTagFromTextRegex, ' ')
    .replace(replaceDoubleSpacesForSingleSpace, ' ')
    .replaceAll('*', () => ` ${getText('common:asterisk')} `);
}
