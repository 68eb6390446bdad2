/*
 * Draws a box with an icon while it is checked, and optionally a row with content beside it.
 * Neither keeps any state: a press only calls the parent, and the box changes when the parent
 * passes a new `checked`.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import type { IconName } from '@/theme/icons/iconList';
import { createStoreStyles } from '@/theme/storeColors';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { type IconStyle, ZOVIcon } from '../text/ZOVIcon';

export interface ZOVCheckBoxProps {
  checked?: boolean;
  /**
   * Gets no value, so the parent has to flip its own state. The box and the row around it share
   * this handler.
   */
  onPress?: () => void;
  /**
   * Shown only while the box is checked; an unchecked box is empty.
   */
  iconName?: IconName;
  checkboxStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after `checkboxStyle`, so it wins while the box is checked and has no effect
   * otherwise.
   */
  containerCheckedStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<IconStyle>;
  iconCheckedStyle?: StyleProp<IconStyle>;
  /** Text key or text. */
  accessibilityLabel?: string;
  testID?: string;
  /** Text beside the box. It toggles the box, except for its links. */
  children?: ReactNode;
  /** Style of the row with box and text. */
  style?: StyleProp<ViewStyle>;
}

/** Controlled by the parent. */
export function ZOVCheckBox({
  checked = false,
  onPress,
  iconName = 'check',
  checkboxStyle,
  containerCheckedStyle,
  iconStyle,
  iconCheckedStyle,
  accessibilityLabel,
  testID,
  children,
  style,
}: ZOVCheckBoxProps) {
  // A hook, so it has to stay above the early return for a box without text.
  const styles = useStyles();
  const box = (
    <ZOVTouchable
      activeOpacity={0.6}
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="checkbox"
      accessibilityState={{ checked }}
      testID={testID}
      style={[styles.box, checkboxStyle, checked && [styles.checked, containerCheckedStyle]]}
    >
      {checked && <ZOVIcon name={iconName} size={18} style={[styles.icon, iconStyle, iconCheckedStyle]} />}
    </ZOVTouchable>
  );
  // Without content there is no row, and `style` is not used.
  if (!children) return box;
  // Screen readers and keyboards reach only the box, not the text beside it.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={[styles.row, style]}>
      {box}
      {children}
    </Pressable>
  );
}

/**
 * The row is at least 44 high although the box measures only 22, which gives a larger area to
 * press when there is text.
 */
const useStyles = createStoreStyles({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, cursor: 'pointer' },
  box: {
    width: 22,
    height: 22,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: '$primaryColor',
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: { backgroundColor: '$primaryColor' },
  icon: { color: '$tertiaryFontColor' },
});
