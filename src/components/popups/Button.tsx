import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { ZOVButton, type ZOVButtonProps } from '../buttons/ZOVButton';
import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText } from '../text/ZOVText';

export interface AlertButtonProps extends Omit<ZOVButtonProps, 'text'> {
  text: string;
  /** The box of the newer look. */
  containerStyle?: StyleProp<ViewStyle> | undefined;
  /** The box and the caption of the older one. */
  wrapperStyle?: StyleProp<ViewStyle> | undefined;
  textStyles?: StyleProp<TextStyle> | undefined;
  v4?: boolean | undefined;
}

/** One action of an alert. */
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
