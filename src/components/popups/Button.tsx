/*
 * Draws an alert's button in one of two looks: a truthy `v4` hands all remaining props to
 * `ZOVButton`, otherwise `OldButton` builds it from a touchable and a text. The looks read
 * different style props, so a caller that supports both fills `containerStyle` as well as
 * `wrapperStyle` and `textStyles`.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { ZOVButton, type ZOVButtonProps } from '../buttons/ZOVButton';
import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText } from '../text/ZOVText';

export interface AlertButtonProps extends Omit<ZOVButtonProps, 'text'> {
  text: string;
  /** Style of the box in the newer theme. */
  containerStyle?: StyleProp<ViewStyle> | undefined;
  /** Styles of box and text in the older theme. */
  wrapperStyle?: StyleProp<ViewStyle> | undefined;
  textStyles?: StyleProp<TextStyle> | undefined;
  /**
   * Undefined counts as the older theme.
   */
  v4?: boolean | undefined;
}

/** Button of an alert. */
export const Button = ({ v4, wrapperStyle, textStyles, ...others }: AlertButtonProps) =>
  v4 ? (
    <ZOVButton {...others} />
  ) : (
    <OldButton
      onPress={others.onPress}
      text={others.text}
      testID={others.testID}
      wrapperStyle={wrapperStyle}
      textStyles={textStyles}
    />
  );

/**
 * May stand below `Button`, which reads it only while rendering, after the module has run.
 */
const OldButton = ({
  onPress,
  text,
  testID,
  wrapperStyle,
  textStyles,
}: Pick<AlertButtonProps, 'onPress' | 'text' | 'testID' | 'wrapperStyle' | 'textStyles'>) => (
  <ZOVTouchable onPress={onPress} style={wrapperStyle} testID={testID} accessibilityLabel={text}>
    <ZOVText textKey={text} style={textStyles} />
  </ZOVTouchable>
);
