/*
 * Draws a left chevron that goes back, either through the navigator or through the caller's
 * handler.
 */
import type { Ref } from 'react';
import type { GestureResponderEvent, HostInstance, StyleProp } from 'react-native';

import { goBack } from '@/core/navigation/navigate';
import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { type IconStyle, ZOVIcon } from '../text/ZOVIcon';

export interface ZOVAccessibleHeaderBackButtonProps {
  /** Not called by the chevron, which navigates back itself. */
  onPress: (event: GestureResponderEvent) => void;
  /**
   * Attached to the touchable, not to the icon inside it.
   */
  getRef?: Ref<HostInstance> | undefined;
  /**
   * Switches two things at once: the press calls `goBack` instead of `onPress`, and the icon takes
   * the theme's colour instead of `buttonColor`. The icon's shape is the same either way.
   */
  chevron?: boolean | undefined;
  size?: number | undefined;
  iconStyle?: StyleProp<IconStyle> | undefined;
  /**
   * Ignored with `chevron`. A colour in `iconStyle` overrides it, since that style comes last.
   */
  buttonColor?: string | undefined;
}

export const ZOVAccessibleHeaderBackButton = ({
  onPress,
  getRef,
  chevron = false,
  size = 24,
  iconStyle,
  buttonColor,
}: ZOVAccessibleHeaderBackButtonProps) => (
  <ZOVTouchable
    getRef={getRef}
    onPress={chevron ? goBack : onPress}
    accessibilityLabel="accessibility:back-button"
    importantForAccessibility="yes"
  >
    <ZOVIcon
      name="chevron-left"
      size={size}
      style={[styles.icon, chevron ? styles.chevron : { color: buttonColor }, iconStyle]}
    />
  </ZOVTouchable>
);

const styles = createStyles({
  icon: { marginHorizontal: 16 },
  chevron: { color: '$secondaryColor' },
});
