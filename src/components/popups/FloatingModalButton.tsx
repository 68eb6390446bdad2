/*
 * Shows either a loader or a text between two icon slots inside `ZOVButtonFooter`. Loading also
 * disables the button and marks it as busy for screen readers, so callers needn't set `disabled`
 * for it. Sizes come from the window's width and font scale, which the hook keeps current when the
 * device turns or its settings change.
 */
import { type StyleProp, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { styleText } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { ZOVButtonFooter } from '../buttons/ZOVButtonFooter';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { generalStyles } from './floatingModalStyles';

export interface FloatingModalButtonProps {
  textButton: string;
  onPress: () => void;
  /**
   * Replaces text and icons by the loader and blocks presses, whatever `disabled` says.
   */
  isLoading?: boolean | undefined;
  disabled?: boolean | undefined;
  leftIconButton?: IconName | null | undefined;
  rightIconButton?: IconName | null | undefined;
  buttonStyle?: StyleProp<ViewStyle> | undefined;
  buttonWrapperDisabledStyle?: StyleProp<ViewStyle> | undefined;
  textButtonStyle?: StyleProp<TextStyle> | undefined;
  textButtonV4?: boolean | undefined;
  textButtonSemiBold?: boolean | undefined;
}

/** Button at the bottom of a sheet. Its text always has space for an icon on both sides. */
export function FloatingModalButton({
  textButton,
  onPress,
  isLoading = false,
  disabled = false,
  leftIconButton,
  rightIconButton,
  buttonStyle,
  buttonWrapperDisabledStyle,
  textButtonStyle,
  textButtonV4,
  textButtonSemiBold,
}: FloatingModalButtonProps) {
  const { width, fontScale } = useWindowDimensions();
  // A window 370 wide gets padding 10 and font size 16, one 375 wide keeps the style's padding and
  // gets size 20.
  const isSmall = width <= 370;
  const color = styleText('$tertiaryFontColor');
  // The box is rendered for null and undefined as well. Without it, a single icon would push the
  // text off centre.
  const slot = (icon: IconName | null | undefined) => (
    <View style={generalStyles.buttonIcon}>{icon && <ZOVIcon name={icon} size={24} color={color} />}</View>
  );
  // Later styles win, so `buttonStyle` can override the low height and the narrow padding, and
  // `textButtonStyle` the font size chosen here.
  return (
    <ZOVButtonFooter
      onPress={onPress}
      disabled={disabled || isLoading}
      accessibilityLabel={textButton}
      accessibilityState={{ busy: isLoading }}
      // Grows with large text.
      style={[generalStyles.button, fontScale <= 1 && generalStyles.lowButton, isSmall && { padding: 10 }, buttonStyle]}
      wrapperDisabledStyle={buttonWrapperDisabledStyle}
    >
      {isLoading ? (
        <ZOVLoader color="$tertiaryFontColor" size="small" style={generalStyles.loader} />
      ) : (
        <>
          {slot(leftIconButton)}
          <ZOVText
            textKey={textButton}
            v4={textButtonV4}
            semiBold={textButtonSemiBold}
            style={[generalStyles.buttonText, { fontSize: isSmall ? 16 : 20 }, textButtonStyle]}
          />
          {slot(rightIconButton)}
        </>
      )}
    </ZOVButtonFooter>
  );
}
