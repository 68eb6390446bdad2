import type { StyleProp, ViewStyle } from 'react-native';

import type { IconName } from '@/theme/icons/iconList';
import { sheet } from '@/theme/sheet';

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
}

/** A mark for yes. Whoever shows it keeps what it says. */
export const ZOVCheckBox = ({
  checked = false,
  onPress,
  iconName = 'check',
  checkboxStyle,
  containerCheckedStyle,
  iconStyle,
  iconCheckedStyle,
  accessibilityLabel,
  testID,
}: ZOVCheckBoxProps) => (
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

const styles = sheet({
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
