import { type StyleProp, View, type ViewStyle } from 'react-native';

import { sheet } from '@/theme/sheet';

import { ZOVOldButton, type ZOVOldButtonProps } from './ZOVOldButton';

export interface ZOVButtonFooterProps extends ZOVOldButtonProps {
  wrapperStyle?: StyleProp<ViewStyle> | undefined;
  wrapperDisabledStyle?: StyleProp<ViewStyle> | undefined;
}

export const ZOVButtonFooter = ({
  style,
  containerStyle,
  wrapperStyle,
  wrapperDisabledStyle,
  ...button
}: ZOVButtonFooterProps) => (
  <View style={[styles.band, wrapperStyle, button.disabled && wrapperDisabledStyle]}>
    <ZOVOldButton {...button} containerStyle={[styles.fill, containerStyle]} style={[styles.button, style]} />
  </View>
);

const styles = sheet({
  band: {
    width: '100%',
    height: 86,
    padding: 16,
    backgroundColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  },
  fill: { width: '100%', height: '100%' },
  button: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: '$primaryColor',
  },
});
