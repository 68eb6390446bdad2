import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';

import { ZOVText, type ZOVTextProps } from './ZOVText';

export interface ZOVTextBlockProps extends Omit<ZOVTextProps, 'textKey' | 'style'> {
  /** The runs of the paragraph; empty ones are left out. */
  texts: readonly (ZOVTextProps | false | null | undefined)[];
  textContainerStyle?: StyleProp<TextStyle>;
  textContainerProps?: TextProps;
  commonTextStyle?: StyleProp<TextStyle>;
}

/** One paragraph of differently styled texts. */
export const ZOVTextBlock = ({
  texts,
  textContainerStyle,
  textContainerProps,
  commonTextStyle,
  ...common
}: ZOVTextBlockProps) => (
  <Text style={textContainerStyle} {...textContainerProps}>
    {texts.map(
      (text, at) =>
        text && <ZOVText key={`${at} ${text.textKey}`} {...common} {...text} style={[commonTextStyle, text.style]} />,
    )}
  </Text>
);
