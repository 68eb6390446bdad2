/*
 * Shows text in a padded, rounded box inside `Pointed`. The box and `Pointed` get the same
 * `color`, so a caller changes both with one prop. `style` goes to the outer element and
 * `textStyle` to the text.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { getFixedTextStyle } from './letters';
import { type ArrowPosition, Pointed } from './Pointed';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';

export interface TooltipProps {
  text?: string | undefined;
  bold?: boolean | undefined;
  arrowPosition?: ArrowPosition | undefined;
  color?: string | undefined;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Text box with an arrow. */
export const Tooltip = ({
  text,
  bold,
  arrowPosition = 'up',
  color = OrbyThemeDefault.colorsOrby.brands.primary,
  style,
  textStyle,
}: TooltipProps) => (
  <Pointed arrowPosition={arrowPosition} color={color} style={style}>
    <View style={[styles.box, { backgroundColor: color }]}>
      <Text bold={bold} colorName="secondary" style={[styles.text, textStyle]}>
        {text}
      </Text>
    </View>
  </Pointed>
);

/**
 * The text has the unscaled size, so it doesn't follow the window as `letters` does. `textStyle`
 * comes after it and can override it.
 */
const styles = StyleSheet.create({
  box: { width: '100%', flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16, borderRadius: 8 },
  text: getFixedTextStyle('body2'),
});
