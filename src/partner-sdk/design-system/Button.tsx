/*
 * Draws the button that the dialogs and callouts here share, with a label, optional icons and a
 * loading state. The props choose entries in two style lists, one for the frame and one for the
 * label, where later entries override earlier ones. While loading, a turning spinner stands in for
 * the icons and presses are blocked.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Loop } from '@/platform/loop/Loop';

import { ValuePx } from '../utils/ValuePx';
import { Icon, type IconSource } from './icons/Icon';
import { Text } from './Text';
import { type BrandColor, OrbyThemeDefault } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

const { brands, backgrounds, dividersBorders, greys, status } = OrbyThemeDefault.colorsOrby;

/**
 * Other `Touchable` props pass through to the frame.
 */
export interface ButtonProps extends Omit<TouchableProps, 'children'> {
  text?: string | undefined;
  /** Used as the label without `text`. */
  children?: ReactNode;
  /**
   * Blocks presses like `disabled`, but keeps the button's colours.
   */
  loading?: boolean | undefined;
  /**
   * Outlined look with the label in the error colour; its background overrides
   * `buttonBackgroundColor`.
   */
  cancelButton?: boolean | undefined;
  small?: boolean | undefined;
  buttonBackgroundColor?: BrandColor | undefined;
  textStyle?: StyleProp<TextStyle>;
  /** Shows `iconSource` before the label; `iconRight` shows it after. */
  iconLeft?: boolean | undefined;
  iconRight?: boolean | undefined;
  iconSource?: IconSource | undefined;
  /**
   * Also colours the spinner.
   */
  iconColor?: string | undefined;
  iconRightStyle?: StyleProp<ViewStyle>;
  /**
   * Removes the horizontal padding only; the minimum height stays.
   */
  removePadding?: boolean | undefined;
}

export function Button({
  text,
  children,
  disabled = false,
  loading = false,
  cancelButton = false,
  small = false,
  buttonBackgroundColor = 'primary',
  style,
  textStyle,
  iconLeft = false,
  iconRight = false,
  iconSource,
  iconColor = brands.secondary,
  iconRightStyle,
  removePadding = false,
  ...others
}: ButtonProps) {
  // Built once and placed on either side, or on both when both flags are set.
  const icon = iconSource && <Icon source={iconSource} size={ValuePx(small ? 16 : 20)} color={iconColor} />;
  // `disabled` and `aria-busy` follow the spread, so a caller can't undo them, whereas
  // `activeOpacity` can be replaced. The caller's `style` beats the variants, but the disabled
  // grey beats the caller. The label's disabled colour appears twice: the last entry overrides
  // `textStyle`, yet is dropped while loading, so a button both disabled and loading keeps the
  // cancel or caller's colour. An empty `text` still hides `children`, since `??` passes over null
  // and undefined only.
  return (
    <Touchable
      activeOpacity={0.85}
      {...others}
      disabled={disabled || loading}
      aria-busy={loading}
      style={[
        styles.button,
        small && styles.small,
        { backgroundColor: brands[buttonBackgroundColor] },
        cancelButton && (small ? styles.smallCancel : styles.cancel),
        removePadding && styles.withoutPadding,
        style,
        disabled && styles.disabled,
      ]}
    >
      {loading && <Spinner small={small} color={iconColor} hasGap={!!children || !!text} />}
      {!loading && iconLeft && <View style={styles.iconLeft}>{icon}</View>}
      <Text
        bold
        align="center"
        type={small ? 'body2' : 'body1'}
        style={[
          styles.label,
          disabled && styles.disabledLabel,
          cancelButton && styles.cancelLabel,
          textStyle,
          disabled && !loading && styles.disabledLabel,
        ]}
      >
        {text ?? children}
      </Text>
      {!loading && iconRight && <View style={[styles.iconRight, iconRightStyle]}>{icon}</View>}
    </Touchable>
  );
}

/**
 * One full turn every two seconds. Declared outside the component, so each render passes the same
 * object.
 */
const turning = { durationMs: 2000, turn: [0, 360] };

interface SpinnerProps {
  readonly small: boolean;
  readonly color: string;
  /**
   * Set when there is a label to keep clear of; a spinner on its own gets no margin and stays
   * centred.
   */
  readonly hasGap: boolean;
}

const Spinner = ({ small, color, hasGap }: SpinnerProps) => (
  <Loop round={turning} style={hasGap && styles.spinner}>
    <Icon source="spinner" size={ValuePx(small ? 20 : 24)} color={color} />
  </Loop>
);

/**
 * The icons' margins of -15 and 15 cancel out: the icon moves into the padding without making the
 * row wider. `smallCancel` comes after `small` in the list, so a small cancel button has a minimum
 * height of 30, not 32. `flexShrink` lets a long label give way to the icons.
 */
const styles = StyleSheet.create({
  button: {
    width: '100%',
    minHeight: ValuePx(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: ValuePx(16),
    borderRadius: ValuePx(35),
  },
  small: { minHeight: ValuePx(32) },
  cancel: {
    minHeight: ValuePx(40),
    borderWidth: 2,
    borderColor: dividersBorders.inputBorder,
    backgroundColor: backgrounds.lightDefault,
  },
  smallCancel: {
    minHeight: ValuePx(30),
    borderWidth: 2,
    borderColor: dividersBorders.inputBorder,
    backgroundColor: backgrounds.lightDefault,
  },
  withoutPadding: { paddingHorizontal: 0 },
  disabled: { backgroundColor: greys.grey2 },
  label: { flexShrink: 1, color: brands.secondary },
  cancelLabel: { color: status.error },
  disabledLabel: { color: greys.grey5 },
  iconLeft: { marginLeft: -15, marginRight: 15 },
  iconRight: { marginLeft: 15, marginRight: -15 },
  spinner: { marginRight: 8 },
});
