/*
 * Draws a small rounded button with an icon before its text, and leaves the press handling to
 * Touchable. The colours default to the light brand look, and callers override them one by one.
 */
import { StyleSheet } from 'react-native';

import { Icon, type IconName } from '../design-system/icons/Icon';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';

const { brands } = OrbyThemeDefault.colorsOrby;

interface FilterButtonProps {
  readonly text: string;
  readonly icon: IconName;
  readonly onPress: () => void;
  /**
   * Background of the pill; the icon and the text have separate colours, so changing this one may
   * call for changing those too.
   */
  readonly color?: string;
  readonly colorIcon?: string;
  readonly textColor?: string;
  /**
   * Replaces the visible text for screen readers. It arrives in the spread after the default
   * label, so that order must stay. A chip showing "Azul" can thus be announced as "Remover Azul".
   */
  readonly accessibilityLabel?: string;
  readonly disabled?: boolean;
  readonly testID?: string;
}

/** Pill-shaped button with an icon. */
export const FilterButton = ({
  text,
  icon,
  color = brands.primaryLight,
  colorIcon = brands.secondary,
  textColor = brands.secondary,
  ...others
}: FilterButtonProps) => (
  <Touchable accessibilityLabel={text} {...others} style={[styles.pill, { backgroundColor: color }]}>
    <Icon source={icon} size={16} color={colorIcon} />
    <Text bold type="body2" style={{ color: textColor }}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    minWidth: 91,
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
});
