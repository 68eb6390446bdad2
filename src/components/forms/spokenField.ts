import { Platform } from 'react-native';

import { getAccessibleWordsText } from '@/core/accessibility/accessibleText';
import { getText } from '@/core/getText';

import { spokenText } from '../text/spokenText';

interface SpokenField {
  /** Text keys; the first one with a text is used. */
  names: readonly (string | undefined)[];
  isDisabled: boolean;
  field?: string;
  value?: unknown;
  /** Keeps screen readers from reading the value, such as a password. */
  isSecret: boolean;
}

/** Returns the accessibility label of a field. On Android the label replaces the content, so it includes the value. */
export function spokenField({ names, isDisabled, field, value, isSecret }: SpokenField) {
  const name = getText(names.find((key) => getText(key)));
  const content = Platform.OS === 'android' && !isSecret && typeof value === 'string' && value;
  const spoken = content && (field === 'cpf' ? `. ${getAccessibleWordsText(content, ['.', '-'])}` : ` ${content}`);
  return spokenText([name, isDisabled && getText('accessibility:disabled'), spoken].filter(Boolean).join(' '));
}
