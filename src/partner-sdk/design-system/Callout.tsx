/*
 * Draws a coloured message box inside `Pointed`, which adds the arrow, with up to two small
 * buttons in a row under the text. It holds no state: showing, hiding and what the buttons do are
 * left to the parent.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Button, type ButtonProps } from './Button';
import { getFixedTextStyle } from './letters';
import { type ArrowPosition, Pointed } from './Pointed';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';

const { brands } = OrbyThemeDefault.colorsOrby;

export interface CalloutProps {
  text?: string | undefined;
  bold?: boolean | undefined;
  arrowPosition?: ArrowPosition | undefined;
  /**
   * Goes to both the box and the arrow, so the two look like one shape.
   */
  color?: string | undefined;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * The button appears only when this is a non-empty text; a handler alone doesn't show it.
   */
  firstButtonText?: string | undefined;
  firstButtonOnPress?: ButtonProps['onPress'];
  /**
   * Replaces the default fill instead of adding to it. Without a background of its own, the button
   * falls back to `primary`, which is also the default colour of the box.
   */
  firstButtonStyle?: StyleProp<ViewStyle>;
  secondButtonText?: string | undefined;
  secondButtonOnPress?: ButtonProps['onPress'];
  seconButtonStyle?: StyleProp<ViewStyle>;
}

/** Message box with an arrow and up to two small buttons. */
export const Callout = ({
  text,
  bold,
  arrowPosition = 'up',
  color = brands.primary,
  style,
  textStyle,
  firstButtonText,
  firstButtonOnPress,
  firstButtonStyle = styles.buttonFill,
  secondButtonText,
  secondButtonOnPress,
  seconButtonStyle = styles.buttonFill,
}: CalloutProps) => (
  <Pointed arrowPosition={arrowPosition} color={color} style={style}>
    <View style={[styles.box, { backgroundColor: color }]}>
      <Text bold={bold} colorName="secondary" style={[styles.text, textStyle]}>
        {text}
      </Text>
      <View style={styles.buttons}>
        {firstButtonText ? (
          <View style={styles.button}>
            <Button small text={firstButtonText} onPress={firstButtonOnPress} style={firstButtonStyle} />
          </View>
        ) : null}
        {secondButtonText ? (
          <View style={styles.button}>
            <Button small text={secondButtonText} onPress={secondButtonOnPress} style={seconButtonStyle} />
          </View>
        ) : null}
      </View>
    </View>
  </Pointed>
);

/**
 * Each button takes 100 plus a gap of 8, so two need 216, or 248 with the side margins of 16; a
 * narrower box has no room for both.
 */
const styles = StyleSheet.create({
  box: { width: '100%', justifyContent: 'center', borderRadius: 8 },
  text: { ...getFixedTextStyle('body2'), marginTop: 16, marginHorizontal: 16 },
  buttons: { flexDirection: 'row', marginTop: 10, marginHorizontal: 16, marginBottom: 16 },
  button: { width: 100, marginRight: 8 },
  buttonFill: { backgroundColor: brands.primaryLight },
});
