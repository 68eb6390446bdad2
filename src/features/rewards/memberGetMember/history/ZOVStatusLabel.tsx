/*
 * Draws a small pill with a status text, filled with the given colour and light text, or outlined
 * with dark text if there is none.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles, styleText } from '@/theme/createStyles';

interface Props {
  text: TextKey;
  /** Style variable or colour; when empty, the label is only outlined. */
  color?: string;
}

export const ZOVStatusLabel = ({ text, color = '' }: Props) => (
  <View style={[styles.pill, color ? { backgroundColor: colorOf(color) } : styles.outlined]}>
    <ZOVText v4 medium textKey={text} style={[styles.text, color ? styles.light : styles.dark]} />
  </View>
);

/**
 * A leading "$" marks a style variable, which is looked up; other values pass unchanged. The cast
 * to '$white' only satisfies the parameter's type, the real name is still used.
 */
const colorOf = (color: string) => (color.startsWith('$') ? styleText(color as '$white') : color);

/**
 * The radius of 12 is half the line height of 24, which makes the ends round.
 */
const styles = createStyles({
  pill: { alignSelf: 'flex-start', marginBottom: 8, paddingHorizontal: 16, borderRadius: 12 },
  outlined: { borderWidth: 1, borderColor: '$gunPowderV2Colors' },
  text: { fontSize: 12, lineHeight: 24 },
  light: { color: '$tertiaryFontColor' },
  dark: { color: '$gunPowderV2Colors' },
});
