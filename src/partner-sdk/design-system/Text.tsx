import { StyleSheet, Text as NativeText, type TextProps, type TextStyle } from 'react-native';

import { maxLines } from '@/platform/screen/maxLines';

import { letters } from './letters';
import { type OrbyTheme, OrbyThemeDefault, type TextType } from './theme';

const { colorsOrby, fontsOrby, typography } = OrbyThemeDefault;
const colors = { ...colorsOrby.status, ...colorsOrby.brands, ...colorsOrby.greys };
type Colors = OrbyTheme['colorsOrby'];

export type ColorName = keyof Colors['greys'] | keyof Colors['brands'] | keyof Colors['status'];

export interface ITextProps extends TextProps {
  type?: TextType | undefined;
  bold?: boolean | undefined;
  align?: TextStyle['textAlign'] | undefined;
  colorName?: ColorName | undefined;
}

/** Maximum font size of enlarged texts. Words in larger letters would break on narrow phones. */
const MAX_SIZE = 48;

const isSectionTitle = (type: TextType) => type === 'h4' || type === 'body1';

/** Text in the programme's fonts. Headings in large types, and the title of `Header`, are page titles. */
export const Text = ({ type = 'body1', bold = false, align, colorName = 'grey8', style, ...others }: ITextProps) => (
  <NativeText
    maxFontSizeMultiplier={MAX_SIZE / typography[type].size}
    aria-level={others.role === 'heading' && isSectionTitle(type) ? 2 : undefined}
    {...others}
    numberOfLines={maxLines(others)}
    style={[
      styles.text,
      bold && styles.bold,
      align && { textAlign: align },
      types[type],
      { color: colors[colorName] },
      style,
    ]}
  />
);

const styles = StyleSheet.create({
  // Digits of equal width keep amounts aligned and steady while they change.
  text: { fontFamily: fontsOrby.regular, fontVariant: ['tabular-nums'] },
  bold: { fontFamily: fontsOrby.bold },
});

const types = StyleSheet.create(
  Object.fromEntries(Object.keys(typography).map((type) => [type, letters(type as TextType)])) as Record<
    TextType,
    TextStyle
  >,
);
