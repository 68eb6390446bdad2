import { PixelRatio, type TextProps } from 'react-native';

/**
 * Returns how many lines a text may have. There is no limit while the phone enlarges its texts, since they would be cut.
 * Texts with a maximum size keep theirs: they stand where no more lines fit.
 */
export const maxLines = ({ numberOfLines, maxFontSizeMultiplier }: TextProps) =>
  numberOfLines && numberOfLines > 1 && !maxFontSizeMultiplier && PixelRatio.getFontScale() > 1
    ? undefined
    : numberOfLines;
