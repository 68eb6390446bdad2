import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import type { IconName } from '@/theme/icons/iconList';
import { storeSheet } from '@/theme/storeColors';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { type IconStyle, ZOVIcon } from '../text/ZOVIcon';

export interface ZOVCheckBoxProps {
  checked?: boolean;
  onPress?: () => void;
  iconName?: IconName;
  checkboxStyle?: StyleProp<ViewStyle>;
  containerCheckedStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<IconStyle>;
  iconCheckedStyle?: StyleProp<IconStyle>;
  /** Text key of what is agreed to or chosen. */
  accessibilityLabel?: string;
  testID?: string;
  /** The words beside the box. They toggle it too, but for the links among them. */
  children?: ReactNode;
  /** The row of box and words. */
  style?: StyleProp<ViewStyle>;
}

/** A mark for yes. Controlled: the parent holds `checked`. */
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
  if (!children) return box;
  // Only the box is a control for screen readers and keyboards; the words beside it are not.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={[styles.row, style]}>
      {box}
      {children}
    </Pressable>
  );
}

const useStyles = storeSheet({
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
