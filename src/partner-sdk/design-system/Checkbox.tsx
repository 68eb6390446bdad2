/*
 * Draws a square checkbox that keeps no state: a press only calls the handler, and the tick
 * changes once the parent passes a new `checked`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from './icons/Icon';
import { OrbyThemeDefault } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

export interface CheckboxProps extends Omit<TouchableProps, 'children' | 'style'> {
  checked?: boolean | undefined;
  /** Style of the frame. */
  borderStyle?: StyleProp<ViewStyle>;
  /** Style of the fill. */
  style?: StyleProp<ViewStyle>;
}

/** Controlled by `checked`. */
export function Checkbox({ checked = false, disabled = false, borderStyle, style, ...others }: CheckboxProps) {
  // `disabled` is tested first, so a ticked but disabled box is grey2 in frame and fill. Enabled,
  // it is primary when ticked and grey4 when not.
  const color = disabled ? greys.grey2 : checked ? brands.primary : greys.grey4;
  return (
    <Touchable
      accessibilityRole="checkbox"
      {...others}
      aria-checked={checked}
      disabled={disabled}
      style={[styles.frame, { borderColor: color }, borderStyle]}
    >
      {checked && (
        <View style={[styles.fill, { backgroundColor: color }, style]}>
          <Icon source="check" size={13} color="#FFF" />
        </View>
      )}
    </Touchable>
  );
}

/**
 * The border of 2 on each side leaves 16 of the 20 inside, enough for the tick of 13.
 */
const styles = StyleSheet.create({
  frame: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    borderWidth: 2,
    borderStyle: 'solid',
  },
  fill: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
});
