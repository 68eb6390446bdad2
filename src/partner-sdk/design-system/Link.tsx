/*
 * Renders a text button with an optional icon after the label and tracks whether it is being
 * pressed. The press state changes only the look: the background takes the highlight colour or,
 * with `iconRight`, the label is underlined. The press-in and press-out handlers are set after the
 * caller's props and replace any passed in.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { ValuePx } from '../utils/ValuePx';
import { Icon, type IconSource } from './icons/Icon';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

const { backgrounds, brands, dividersBorders, greys } = OrbyThemeDefault.colorsOrby;

export interface LinkProps extends Omit<TouchableProps, 'children' | 'style'> {
  /**
   * An empty string still hides `children`, since only null and undefined fall through to them.
   */
  text?: string | undefined;
  /** Used as the label without `text`. */
  children?: ReactNode;
  loading?: boolean | undefined;
  /**
   * Adds a border and a light background. The idle background and `buttonStyle` come later in the
   * list and override it.
   */
  cancelButton?: boolean | undefined;
  /** Shows `icon` after the label. */
  iconRight?: boolean | undefined;
  /**
   * Has no effect without `iconRight`.
   */
  icon?: IconSource | undefined;
  size?: number | undefined;
  /** The background colour is also used while the link is pressed. */
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

/** Text button. Acts on release, so that a page can be scrolled with a finger on it. */
export function Link({
  text,
  children,
  disabled = false,
  loading = false,
  cancelButton = false,
  iconRight = false,
  icon,
  size = 12,
  buttonStyle,
  textStyle,
  iconStyle,
  ...others
}: LinkProps) {
  const [isPressed, setPressed] = useState(false);
  // Loading blocks presses just as `disabled` does, but the label keeps its normal colour, because
  // `color` depends on `disabled` alone.
  const isIdle = disabled || loading;
  // Flattened because `buttonStyle` may be a nested array. If it sets no background, the highlight
  // is undefined and doesn't fall back to the brand colour.
  const highlight = buttonStyle ? StyleSheet.flatten(buttonStyle)?.backgroundColor : brands.primary;
  const color = disabled ? greys.grey5 : brands.secondary;
  return (
    <Touchable
      {...others}
      activeOpacity={1}
      disabled={isIdle}
      aria-busy={loading}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[
        styles.link,
        cancelButton && styles.cancel,
        isIdle && !iconRight && styles.idle,
        buttonStyle,
        isPressed && !iconRight && { backgroundColor: highlight },
      ]}
    >
      <Text
        bold
        align="center"
        style={[styles.label, { color }, isPressed && iconRight && styles.underlined, textStyle]}
      >
        {text ?? children}
      </Text>
      {iconRight && icon && <Icon source={icon} size={size} color={color} style={[styles.icon, iconStyle]} />}
    </Touchable>
  );
}

/**
 * The icon's right margin cancels its left one: at size 12 it adds 12 to the centred content, not
 * 16.
 */
const styles = StyleSheet.create({
  link: {
    width: '100%',
    minHeight: ValuePx(42),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 35,
  },
  cancel: {
    minHeight: ValuePx(40),
    borderWidth: 2,
    borderColor: dividersBorders.inputBorder,
    backgroundColor: backgrounds.lightDefault,
  },
  idle: { backgroundColor: greys.grey2 },
  label: { fontSize: 16, lineHeight: ValuePx(20) },
  underlined: { textDecorationLine: 'underline' },
  icon: { marginLeft: 4, marginRight: -4 },
});
