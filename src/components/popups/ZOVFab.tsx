/*
 * Draws a round main button that opens and closes a column of small buttons above it. One state,
 * `isOpen`, drives the column's position, opacity, touch handling and screen reader visibility, as
 * well as the main button's colour and icon. The small buttons stay mounted while closed, so
 * `Glide` can move them both ways. Pressing one runs its own handler and leaves the column open.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVFabColorEnum } from '@/core/enums/ZOVFabColorEnum';
import { Glide } from '@/platform/glide/Glide';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { ZOVOldButton } from '../buttons/ZOVOldButton';
import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { type IconStyle, ZOVIcon } from '../text/ZOVIcon';

interface FabButton {
  readonly onPress: () => void;
  /**
   * Also the React key, so each icon may appear once per column.
   */
  readonly icon: IconName;
  readonly style?: StyleProp<ViewStyle>;
  readonly accessibilityLabel?: string;
}

export interface ZOVFabProps {
  icon: IconName;
  activeIcon?: IconName | undefined;
  /** From top to bottom. */
  buttons: readonly FabButton[];
  /** Called when the column opens. */
  onPress?: (() => void) | undefined;
  /** One of `ZOVFabColorEnum`. */
  color?: string | undefined;
  /** Null keeps `color`; `activeIconStyle` works the same way. */
  activeColor?: string | null | undefined;
  iconStyle?: StyleProp<IconStyle>;
  /**
   * Null falls back to `iconStyle`. Leaving it out gives an empty style, so `iconStyle` doesn't
   * apply while the column is open.
   */
  activeIconStyle?: StyleProp<IconStyle> | null;
  accessibilityLabel?: string | undefined;
}

/**
 * Distance per place that a small button travels. With three buttons the closed offsets are 180,
 * 120 and 60 from top to bottom, which gathers them towards the main button.
 */
const DISTANCE = 60;

/** Round button in the corner of a screen that opens a column of smaller ones. */
export function ZOVFab({
  icon,
  activeIcon,
  buttons,
  onPress,
  color = ZOVFabColorEnum.GREEN,
  activeColor = ZOVFabColorEnum.GREEN,
  iconStyle,
  activeIconStyle = {},
  accessibilityLabel = 'accessibility:menu',
}: ZOVFabProps) {
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => {
    // Runs before the state changes and only on the way to open; closing is silent.
    if (!isOpen) onPress?.();
    setIsOpen(!isOpen);
  };
  return (
    <View style={styles.corner}>
      {buttons.map((button, at) => (
        <Glide
          key={button.icon}
          y={isOpen ? 0 : DISTANCE * (buttons.length - at)}
          opacity={isOpen ? 1 : 0}
          pointerEvents={isOpen ? 'auto' : 'none'}
          importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
        >
          <ZOVOldButton
            onPress={button.onPress}
            accessibilityLabel={button.accessibilityLabel}
            style={[styles.small, button.style]}
          >
            <ZOVIcon name={button.icon} size={15} style={styles.smallIcon} />
          </ZOVOldButton>
        </Glide>
      ))}
      <ZOVTouchable
        onPress={toggle}
        accessibilityLabel={accessibilityLabel}
        accessibilityState={{ expanded: isOpen }}
        style={[styles.main, { backgroundColor: (isOpen && activeColor) || color }]}
      >
        <ZOVIcon
          name={(isOpen && activeIcon) || icon}
          style={[styles.mainIcon, isOpen ? (activeIconStyle ?? iconStyle) : iconStyle]}
        />
      </ZOVTouchable>
    </View>
  );
}

/**
 * `elevation` draws the shadow on Android, while offset, opacity and radius draw it on iOS.
 */
const shadow = {
  shadowColor: '$shadowColor',
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.25,
  shadowRadius: 6,
  elevation: 6,
} as const;

/**
 * The hidden column still takes up its space. `box-none` lets touches there reach the screen
 * below, while the buttons themselves stay pressable.
 */
const styles = createStyles({
  corner: {
    position: 'absolute',
    right: 15,
    bottom: 15,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  small: {
    width: 46,
    height: 46,
    padding: 0,
    marginBottom: 10,
    borderRadius: 23,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$primaryColor',
    ...shadow,
  },
  smallIcon: { color: '$tertiaryFontColor' },
  main: { width: 60, height: 60, borderRadius: 30, alignItems: 'center', justifyContent: 'center', ...shadow },
  mainIcon: { color: '$tertiaryFontColor' },
});
