/*
 * Places a ZOVOldButton in a full-width band for the bottom of a screen and registers the band's
 * height, so that toasts appear above it. `style` and `containerStyle` go to the button, the
 * wrapper styles to the band.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { useFootButton } from './useFootButton';
import { ZOVOldButton, type ZOVOldButtonProps } from './ZOVOldButton';

export interface ZOVButtonFooterProps extends ZOVOldButtonProps {
  wrapperStyle?: StyleProp<ViewStyle> | undefined;
  wrapperDisabledStyle?: StyleProp<ViewStyle> | undefined;
}

/**
 * Also sizes the button: 86 less the band's padding of 16 above and below leaves it at least 54.
 */
const HEIGHT = 86;

export function ZOVButtonFooter({
  style,
  containerStyle,
  wrapperStyle,
  wrapperDisabledStyle,
  ...button
}: ZOVButtonFooterProps) {
  // Counts only while this screen is focused, and until the footer unmounts.
  useFootButton(HEIGHT);
  return (
    <View style={[styles.band, wrapperStyle, button.disabled && wrapperDisabledStyle]}>
      <ZOVOldButton {...button} containerStyle={[styles.fill, containerStyle]} style={[styles.button, style]} />
    </View>
  );
}

const styles = createStyles({
  band: {
    width: '100%',
    minHeight: HEIGHT,
    padding: 16,
    backgroundColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  },
  fill: { width: '100%' },
  button: {
    width: '100%',
    minHeight: HEIGHT - 32,
    padding: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: '$primaryColor',
  },
});
