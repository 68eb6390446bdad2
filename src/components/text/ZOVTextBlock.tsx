/*
 * Nests several texts in one outer text, so that they flow and wrap together as a single
 * paragraph.
 */
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';

import { ZOVText, type ZOVTextProps } from './ZOVText';

/**
 * Props beyond those declared here go to each text, whose own props win.
 */
export interface ZOVTextBlockProps extends Omit<ZOVTextProps, 'textKey' | 'style'> {
  /** Texts of the paragraph; empty ones are skipped. */
  texts: readonly (ZOVTextProps | false | null | undefined)[];
  textContainerStyle?: StyleProp<TextStyle>;
  /**
   * Spread after the container's style, so a `style` in here replaces that one.
   */
  textContainerProps?: TextProps;
  /**
   * Base style of each text, which the text's own style overrides.
   */
  commonTextStyle?: StyleProp<TextStyle>;
}

/** Paragraph of texts with different styles. */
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
