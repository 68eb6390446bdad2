/*
 * Builds the header of a titled screen on top of `ZOVHeader`: a back arrow on the left, the title
 * in the centre and an optional icon on the right. Going back is fixed to the shared navigation
 * function, so the caller decides only about the right side.
 */
import type { GestureResponderEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { TextKey } from '@/core/getText';
import { goBack } from '@/core/navigation/navigate';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { ZOVHeader } from './ZOVHeader';

export interface ZOVHeaderTitleProps {
  title: string;
  /**
   * Without it the right zone is empty and can't be pressed, even if `onRightPress` is set.
   */
  rightIcon?: IconName | undefined;
  onRightPress?: ((event: GestureResponderEvent) => void) | undefined;
  /** Text key that describes the right icon's action. */
  rightLabel?: TextKey | undefined;
  containerStyle?: StyleProp<ViewStyle> | undefined;
  /**
   * Applied last to the title only, while the icons keep the default style.
   */
  titleStyle?: StyleProp<TextStyle> | undefined;
}

export const ZOVHeaderTitle = ({
  title,
  rightIcon,
  onRightPress,
  rightLabel,
  containerStyle,
  titleStyle,
}: ZOVHeaderTitleProps) => (
  <ZOVHeader
    left={<ZOVIcon name="chevron-left" style={styles.text} />}
    leftLabel="accessibility:back-button"
    onLeftPress={goBack}
    right={rightIcon && <ZOVIcon name={rightIcon} style={styles.text} />}
    rightLabel={rightLabel}
    onRightPress={onRightPress}
    containerStyle={[styles.bar, containerStyle]}
  >
    <ZOVText
      medium
      center
      // Two lines fit into the bar at this maximum size.
      numberOfLines={2}
      maxFontSizeMultiplier={maxFontScale.line}
      textKey={title}
      accessibilityRole="header"
      isPageTitle
      style={[styles.text, titleStyle]}
    />
  </ZOVHeader>
);

/**
 * The icons share the `text` style with the title, so a change of the font size here resizes all
 * of them.
 */
const styles = createStyles({
  bar: {
    borderBottomWidth: 1,
    borderBottomColor: '$lightLineSeparator',
    backgroundColor: '$secondaryBackgroundColor',
  },
  text: { fontSize: '$defaultFontSize' },
});
