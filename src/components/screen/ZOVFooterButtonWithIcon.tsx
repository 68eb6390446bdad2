/*
 * Builds a footer button from the shared `ZOVButtonFooter`, with a row of icon, text and icon
 * inside it. While loading, a loader replaces the whole row, and the button is disabled and marked
 * as busy. The label is set apart from the content, so the name stays when the text is gone.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { ZOVButtonFooter, type ZOVButtonFooterProps } from '../buttons/ZOVButtonFooter';
import { type IconStyle, ZOVIcon } from '../text/ZOVIcon';
import { ZOVText, type ZOVTextProps } from '../text/ZOVText';

export interface ZOVFooterButtonWithIconProps extends Omit<ZOVButtonFooterProps, 'children' | 'style'> {
  text: string;
  leftIcon?: IconName | undefined;
  rightIcon?: IconName | undefined;
  containerStyle?: StyleProp<ViewStyle> | undefined;
  iconStyle?: StyleProp<IconStyle> | undefined;
  textStyle?: StyleProp<TextStyle> | undefined;
  /**
   * Spread after `center` and `textKey`, so these can be replaced from here. The style can't: it
   * is set last, from `textStyle`.
   */
  textProps?: ZOVTextProps | undefined;
  isLoading?: boolean | undefined;
}

/** Full-width button at the bottom of a screen. Its text always has space for an icon on both sides. */
export function ZOVFooterButtonWithIcon({
  text,
  leftIcon,
  rightIcon,
  containerStyle,
  iconStyle,
  textStyle,
  textProps,
  isLoading = false,
  disabled = false,
  accessibilityLabel,
  ...button
}: ZOVFooterButtonWithIconProps) {
  // Gives an empty view the same style as an icon. With only a right icon there are still 24
  // points on the left, so the text stays in the middle. `iconStyle` goes to both, so another
  // width keeps them equal too.
  const place = (icon: IconName | undefined) =>
    icon ? <ZOVIcon name={icon} style={[styles.icon, iconStyle]} /> : <View style={[styles.icon, iconStyle]} />;
  // The spread props come first, so that a caller can't undo the disabled state of a loading
  // button. An empty accessibility label also falls back to `text`.
  return (
    <ZOVButtonFooter
      {...button}
      disabled={disabled || isLoading}
      accessibilityLabel={accessibilityLabel || text}
      accessibilityState={{ busy: isLoading }}
      style={[isLoading ? styles.loading : styles.row, containerStyle]}
    >
      {isLoading ? (
        <ZOVLoader color="$tertiaryFontColor" />
      ) : (
        <>
          {place(leftIcon)}
          <ZOVText center textKey={text} {...textProps} style={[styles.text, textStyle]} />
          {place(rightIcon)}
        </>
      )}
    </ZOVButtonFooter>
  );
}

const styles = createStyles({
  loading: { alignItems: 'center', justifyContent: 'center', paddingVertical: 0 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  icon: { width: 24, fontSize: 24, color: '$tertiaryFontColor' },
  text: { flexShrink: 1, color: '$tertiaryFontColor' },
});
