/*
 * Renders a menu row as one Touchable: a line with an optional icon at each end and the texts
 * between them, then an optional separator. The presence of a label decides the minimum height of
 * the line. `disabled` and `disableTouch` are independent: the first changes only the look, the
 * second only takes away the press handler.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { useHasLargeText } from '@/platform/screen/useHasLargeText';

import { Icon, type IconSource } from './icons/Icon';
import { Separator } from './Separator';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

const { backgrounds, greys, types } = OrbyThemeDefault.colorsOrby;

export interface ListWithIconProps extends Omit<TouchableProps, 'children'> {
  /**
   * When empty, the row gets extra padding at the top.
   */
  title: string;
  /** Shown at the end of the title's line. */
  subtitle?: string | undefined;
  /** Shown below the title. */
  label?: string | undefined;
  /** Maximum lines of the label, unless the text is large. */
  numberOfLines?: number | undefined;
  labelStyle?: StyleProp<TextStyle>;
  /** Reduces the space between title and label. */
  labelCustomSpace?: boolean | undefined;
  /**
   * Needed together with `iconSourceLeft`; either one alone shows nothing. Without the icon its
   * column is left out, and the texts move to the left.
   */
  isIconLeft?: boolean | undefined;
  iconSourceLeft?: { icon: IconSource; color?: string | undefined } | undefined;
  /**
   * Needs `iconSourceRight` as well. Unlike the left one, the right column keeps its width of 30
   * without an icon, so that the texts of all rows end at the same place.
   */
  isIconRight?: boolean | undefined;
  iconSourceRight?: { icon: IconSource; size?: number | undefined; color?: string | undefined } | undefined;
  withSeparator?: boolean | undefined;
  /**
   * Drops `onPress` only; the other Touchable props are still passed on.
   */
  disableTouch?: boolean | undefined;
  /** Dims the title, but still accepts presses. */
  disabled?: boolean | undefined;
  titleStyle?: StyleProp<TextStyle>;
}

/** Menu row. */
export function ListWithIcon({
  title,
  subtitle,
  label,
  numberOfLines,
  labelStyle,
  labelCustomSpace = false,
  isIconLeft = false,
  iconSourceLeft,
  isIconRight = false,
  iconSourceRight,
  withSeparator = false,
  onPress,
  disableTouch = false,
  disabled = false,
  titleStyle,
  style,
  ...others
}: ListWithIconProps) {
  // With large text the label's line limit is dropped, so that enlarged words aren't cut off. The
  // row can grow with them, as its heights are minimums.
  const hasLargeText = useHasLargeText();
  return (
    <Touchable
      {...others}
      onPress={disableTouch ? undefined : onPress}
      style={[styles.row, !title && styles.rowWithoutTitle, style]}
    >
      <View style={[styles.line, label ? (labelCustomSpace ? styles.closeLines : styles.lines) : undefined]}>
        {isIconLeft && iconSourceLeft && (
          <View style={[styles.left, disabled && styles.dimmed]}>
            <Icon source={iconSourceLeft.icon} size={18} color={iconSourceLeft.color} />
          </View>
        )}
        <View style={styles.texts}>
          <View style={[styles.titles, disabled && styles.dimmed]}>
            <Text style={[styles.title, titleStyle]}>{title}</Text>
            {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
          </View>
          {label ? (
            <Text numberOfLines={hasLargeText ? undefined : numberOfLines} style={[styles.label, labelStyle]}>
              {label}
            </Text>
          ) : null}
        </View>
        <View style={[styles.right, disabled && styles.dimmed]}>
          {isIconRight && iconSourceRight && (
            <Icon
              source={iconSourceRight.icon}
              size={iconSourceRight.size ?? 24}
              color={iconSourceRight.color ?? greys.grey5}
            />
          )}
        </View>
      </View>
      {withSeparator && <Separator style={styles.separator} />}
    </Touchable>
  );
}

/**
 * The line is at least 44 high without a label, 88 with one, and 62 with a label and
 * `labelCustomSpace`; these styles must follow `line` in the list to override its height. With a
 * left icon the title starts at 36 + 16 = 52, otherwise at 16, which is also where the separator
 * starts. `flexShrink` lets a long title wrap instead of pushing the subtitle out.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: backgrounds.lightDefault },
  rowWithoutTitle: { paddingTop: 20 },
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  lines: { minHeight: 88 },
  closeLines: { minHeight: 62 },
  dimmed: { opacity: 0.5 },
  left: { width: 36, alignItems: 'flex-end' },
  texts: { flex: 1, gap: 4 },
  titles: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, marginLeft: 16, fontSize: 18, lineHeight: 24, color: types.primary },
  subtitle: { marginRight: 16, fontSize: 12, lineHeight: 16, color: greys.grey5 },
  label: { marginLeft: 16, lineHeight: 20, color: types.secondary },
  right: { width: 30, alignItems: 'flex-start' },
  separator: { marginLeft: 16 },
});
