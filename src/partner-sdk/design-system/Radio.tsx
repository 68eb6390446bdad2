/*
 * Draws a ring, with a dot inside while checked, next to its children, and makes the whole row
 * pressable. It never changes `checked` itself: a press only reaches the handlers passed through
 * to `Touchable`, and the parent answers with a new value.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { OrbyThemeDefault } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

/**
 * `style` is left out because the row layout is fixed; only ring and dot can be restyled.
 */
export interface RadioProps extends Omit<TouchableProps, 'style'> {
  checked?: boolean | undefined;
  radioOuterStyle?: StyleProp<ViewStyle>;
  radioInnerStyle?: StyleProp<ViewStyle>;
}

/** Radio button with a label. Controlled by `checked`. */
export function Radio({
  checked = false,
  disabled = false,
  radioOuterStyle,
  radioInnerStyle,
  children,
  ...others
}: RadioProps) {
  // Disabled comes before checked, so a disabled, checked radio keeps its dot but in grey.
  const color = disabled ? greys.grey2 : checked ? brands.primary : greys.grey4;
  return (
    <Touchable accessibilityRole="radio" {...others} aria-checked={checked} disabled={disabled} style={styles.row}>
      <View style={[styles.ring, { borderColor: color }, radioOuterStyle]}>
        {checked && <View style={[styles.dot, { backgroundColor: color }, radioInnerStyle]} />}
      </View>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  ring: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 10 },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
