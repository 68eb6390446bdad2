/*
 * Draws a named icon inside a box that takes the caller's style. Colour and size start from the
 * props or their defaults, then the style may override them, and the result is passed to the
 * drawing as fill, width and height. With a label the box is announced under its role; without one
 * it is hidden from screen readers.
 */
import { memo } from 'react';
import {
  type AccessibilityRole,
  type ColorValue,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { getText, type TextParams } from '@/core/getText';
import { styleText } from '@/theme/createStyles';
import { type IconName, iconList } from '@/theme/icons/iconList';

/** Style of an icon's box. `color` and `fontSize` apply to the icon itself. */
export type IconStyle = ViewStyle & Pick<TextStyle, 'color' | 'fontSize'>;

export interface ZOVIconProps {
  name: IconName;
  size?: number | undefined;
  /** A resolved colour, not a style variable. */
  color?: ColorValue | undefined;
  style?: StyleProp<IconStyle> | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityLabelParams?: TextParams | undefined;
  accessibilityRole?: AccessibilityRole | undefined;
  /**
   * Replaces the calculated size in this direction only; 0 counts as not given.
   */
  width?: number | string | undefined;
  height?: number | string | undefined;
  testID?: string | undefined;
}

export const ZOVIcon = memo(function ZOVIcon({
  name,
  size = 24,
  color = styleText('$defaultIconColor'),
  style,
  accessibilityLabel,
  accessibilityLabelParams,
  accessibilityRole = 'image',
  width,
  height,
  testID,
}: ZOVIconProps) {
  const Drawing = iconList[name];
  // An unknown name still keeps the box and its style, so the layout holds, but its label is
  // dropped.
  if (!Drawing) return <View style={style} testID={testID} />;

  let fill = color;
  let fontSize = size;
  // Later entries win, as in React Native's own styles. Empty values and a font size of 0 are
  // skipped.
  for (const entry of entries(style)) {
    if (entry.color) fill = entry.color;
    if (entry.fontSize) fontSize = entry.fontSize;
  }
  // Draws 10% larger than the given size, rounded to two decimals: 24 becomes 26.4.
  const drawn = Math.round(fontSize * 110) / 100;
  const label = accessibilityLabel
    ? { accessible: true, accessibilityLabel: getText(accessibilityLabel, accessibilityLabelParams), accessibilityRole }
    : decorative;

  return (
    <View {...label} style={style} testID={testID}>
      <Drawing fill={String(fill)} width={width || drawn} height={height || drawn} />
    </View>
  );
});

/**
 * Flattens nested arrays in order and drops entries such as false, null and undefined.
 */
function entries(style: StyleProp<IconStyle>): IconStyle[] {
  if (Array.isArray(style)) return style.flatMap(entries);
  return style && typeof style === 'object' ? [style as IconStyle] : [];
}

const decorative = { 'aria-hidden': true };
