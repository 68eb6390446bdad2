/*
 * Draws a partner's name in one of two shapes: a rounded pill reading "por" and the name, or a
 * green corner label with the text alone. Other view props go to the outer view in both cases, and
 * the caller's style is applied last.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { getFixedTextStyle } from './letters';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';

const { greys, status } = OrbyThemeDefault.colorsOrby;

export interface TagProps extends Omit<ViewProps, 'children'> {
  text?: string | undefined;
  small?: boolean | undefined;
  /** Draws a corner label with the text alone, without "por" and the partner. */
  promotional?: boolean | undefined;
}

/** Names the partner that offers something. */
export function Tag({ text, small = false, promotional = false, style, ...others }: TagProps) {
  // Leaves before `small` is looked at, so that prop has no effect on a corner label.
  if (promotional) {
    return (
      <View {...others} style={[styles.corner, style]}>
        <Text bold align="center" style={styles.cornerText}>
          {text}
        </Text>
      </View>
    );
  }
  // The inner text repeats the outer style because `Text` sets its own default letters, which
  // would otherwise replace the inherited size in a small tag. The line limit on the outer text
  // covers prefix and name together.
  return (
    <View {...others} style={[styles.pill, small && styles.smallPill, style]}>
      <Text numberOfLines={1} style={small ? styles.smallText : styles.text}>
        {'por '}
        <Text bold style={small ? styles.smallText : styles.text}>
          {text}
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: '100%',
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 35,
    backgroundColor: greys.grey2,
  },
  smallPill: { minHeight: 24 },
  text: getFixedTextStyle('body1'),
  smallText: getFixedTextStyle('cap1'),
  corner: {
    minWidth: 72,
    minHeight: 23,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: status.success,
  },
  cornerText: { ...getFixedTextStyle('cap2'), paddingVertical: 4, paddingHorizontal: 8 },
});
