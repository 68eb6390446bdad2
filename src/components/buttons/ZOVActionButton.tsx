/*
 * Draws a button as an icon on a coloured tile above a caption. `title` serves twice: as the
 * visible caption and as the spoken label on ZOVOldButton, which handles the press, the disabled
 * state and the breadcrumb. The remaining props are spread after that label, so a caller's own
 * `accessibilityLabel` wins, while `style` is merged with the button's own.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { type IconStyle, ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { ZOVOldButton, type ZOVOldButtonProps } from './ZOVOldButton';

export interface ZOVActionButtonProps extends Omit<ZOVOldButtonProps, 'children'> {
  /** Text key or text. */
  title: string;
  iconName: IconName;
  iconStyle?: StyleProp<IconStyle>;
  /**
   * Replaces the theme's primary colour on the tile. An empty string counts as unset.
   */
  buttonColor?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** Icon on a coloured tile, with its name below. */
export const ZOVActionButton = ({
  title,
  iconName,
  iconStyle,
  buttonColor,
  textStyle,
  style,
  ...others
}: ZOVActionButtonProps) => (
  <ZOVOldButton accessibilityLabel={title} {...others} style={[styles.button, style]}>
    <View style={[styles.tile, buttonColor ? { backgroundColor: buttonColor } : undefined]}>
      <ZOVIcon name={iconName} size={28} style={[styles.icon, iconStyle]} />
    </View>
    <ZOVText
      center
      // Two of them stand side by side on narrow phones.
      maxFontSizeMultiplier={maxFontScale.word}
      accessible={false}
      textKey={title}
      style={[styles.title, textStyle]}
    />
  </ZOVOldButton>
);

/**
 * `padding: 0` cancels the 15 of the old button's inner box, which these styles follow in its
 * style list.
 */
const styles = createStyles({
  button: { flex: 1, padding: 0, alignItems: 'center', justifyContent: 'center' },
  tile: {
    width: 58,
    height: 58,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$defaultBorderRadius',
    backgroundColor: '$primaryColor',
  },
  icon: { color: '$tertiaryFontColor' },
  title: { marginTop: 10, fontSize: 15 },
});
