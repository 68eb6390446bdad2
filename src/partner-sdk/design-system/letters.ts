import type { TextStyle } from 'react-native';

import { ValuePx } from '../utils/ValuePx';
import { OrbyThemeDefault, type TextType } from './theme';

/** Size and line height of a style of the type scale on this screen. */
export function letters(type: TextType): TextStyle {
  const { size, lineHeight } = OrbyThemeDefault.typography[type];
  return { fontSize: ValuePx(size), lineHeight: ValuePx(lineHeight) };
}

/** The same as it is written, for the few places that don't fit the screen. */
export function getFixedTextStyle(type: TextType): TextStyle {
  const { size, lineHeight } = OrbyThemeDefault.typography[type];
  return { fontSize: size, lineHeight };
}
