import { Platform } from 'react-native';

import { getText } from '@/core/getText';
import { getAccessibleWordsText } from '@/utils/accessibleText';

import { spokenText } from '../text/spokenText';

interface SpokenField {
  /** Text keys; the first that says something names the field. */
  names: readonly (string | undefined)[];
  isDisabled: boolean;
  field?: string;
  value?: unknown;
  /** Screen readers must not read the typed text aloud, such as a password. */
  isSecret: boolean;
}

/** What a screen reader says for a field. On Android the label takes the place of the content, which so goes into it. */
export function spokenField({ names, isDisabled, field, value, isSecret }: SpokenField) {
  const name = getText(names.find((key) => getText(key)));
  const content = Platform.OS === 'android' && !isSecret && typeof value === 'string' && value;
  const spoken = content && (field === 'cpf' ? `. ${getAccessibleWordsText(content, ['.', '-'])}` : ` ${content}`);
  return spokenText([name, isDisabled && getText('accessibility:disabled'), spoken].filter(Boolean).join(' '));
}
