import type { TextStyle } from 'react-native';

import { ValuePx } from '../utils/ValuePx';
import { OrbyThemeDefault, type TextType } from './theme';

/** Returns font size and line height of a text type, scaled to the window. */
export function letters(type: TextType): TextStyle {
  const { size, lineHeight } = OrbyThemeDefault.typography[type];
  return { fontSize: ValuePx(size), lineHeight: ValuePx(lineHeight) };
}

/** Returns the unscaled font size and line height. */
export function getFixedTextStyle(type: TextType): TextStyle {
  const { size, lineHeight } = OrbyThemeDefault.typography[type];
  return { fontSize: size, lineHeight };
}
