/*
 * Draws a pressable pill that holds one icon, or a spinner in its place while `loading`. The size
 * flags pick a pair from `sizes`, and `iconStyle` is split into the icon's colour and the rest of
 * its style. The button fills the width of its row, so the parent or `style` has to limit it.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ValuePx } from '../utils/ValuePx';
import { Icon, type IconSource } from './icons/Icon';
import { OrbyThemeDefault } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

const { brands, greys, types } = OrbyThemeDefault.colorsOrby;

export interface IconButtonProps extends Omit<TouchableProps, 'children'> {
  iconSource?: IconSource | undefined;
  loading?: boolean | undefined;
  /** Takes precedence over `big`. */
  small?: boolean | undefined;
  big?: boolean | undefined;
  buttonBackgroundColor?: string | undefined;
  /** `color` sets the colour of the icon. */
  iconStyle?: StyleProp<ViewStyle & { color?: string }>;
}

/**
 * Each pair is the button's height, then the icon's size: without a flag, 32 and 18.
 */
const sizes = { small: [24, 16], big: [40, 24], normal: [32, 18] } as const;

/** Pill-shaped button with only an icon. Needs an `accessibilityLabel`. */
export function IconButton({
  iconSource,
  disabled = false,
  loading = false,
  small = false,
  big = false,
  buttonBackgroundColor = brands.primary,
  style,
  iconStyle,
  ...others
}: IconButtonProps) {
  // The spinner replaces the whole button, so nothing can be pressed meanwhile; `style` and the
  // other props don't apply to it.
  if (loading) return <ActivityIndicator size="small" color={greys.white} aria-label="Carregando" />;

  const [height, iconSize] = sizes[small ? 'small' : big ? 'big' : 'normal'];
  // Flattening merges nested style arrays, so the last `color` counts. Without `iconStyle` it
  // returns undefined, hence the empty object.
  const { color = brands.secondary, ...iconBox } = StyleSheet.flatten(iconStyle) ?? {};
  return (
    <View style={styles.row}>
      <Touchable
        {...others}
        disabled={disabled}
        style={[
          styles.button,
          { height: ValuePx(height), backgroundColor: disabled ? types.disabled : buttonBackgroundColor },
          style,
        ]}
      >
        {iconSource && <Icon source={iconSource} size={ValuePx(iconSize)} color={color} style={iconBox} />}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ValuePx(35),
  },
});
