/*
 * Draws a round mark, alone or as a button of its own. Both forms share one stack of styles: the
 * base, the checked look and the caller's border style.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { TextKey } from '@/core/getText';
import { createStoreStyles } from '@/theme/storeColors';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { spokenRadio } from './spokenRadio';

export interface ZOVRadioProps {
  checked?: boolean;
  onPress?: () => void;
  /** Renders only the mark, for use inside a larger touchable. */
  touchableOff?: boolean;
  /** Uses the secondary colour. */
  secundary?: boolean;
  borderStyle?: StyleProp<ViewStyle>;
  /** Replaces the style of the checked mark. */
  borderCheckedStyle?: StyleProp<ViewStyle>;
  accessible?: boolean;
  /** Text key of the option. */
  accessibilityText?: TextKey;
  testID?: string;
}

/** Radio mark. */
export function ZOVRadio({
  checked = false,
  onPress,
  touchableOff = false,
  secundary = false,
  borderStyle,
  borderCheckedStyle,
  accessible = true,
  accessibilityText,
  testID,
}: ZOVRadioProps) {
  const styles = useStyles();
  // A given `borderCheckedStyle` replaces the thick border and the `secundary` colour together.
  const checkedStyle = borderCheckedStyle ?? [styles.checked, secundary && styles.secondary];
  // `borderStyle` comes last, so it overrides the checked look too.
  const mark = [styles.mark, checked && checkedStyle, borderStyle];
  // In this form `onPress` and the accessibility props have no effect; the touchable around the
  // mark has to handle both.
  if (touchableOff) return <View testID={testID} style={mark} />;
  return (
    <ZOVTouchable
      activeOpacity={1}
      onPress={onPress}
      {...(accessible && spokenRadio(accessibilityText, checked))}
      testID={testID}
      style={mark}
    />
  );
}

/**
 * Borders grow inwards, so the mark keeps its size of 16 when checked. The opening shrinks from 16
 * - 2 × 1 = 14 to 16 - 2 × 4 = 8.
 */
const useStyles = createStoreStyles({
  mark: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: '$uncheckedRadioBorderColor',
  },
  checked: { borderWidth: 4, borderColor: '$secondaryColor' },
  secondary: { borderColor: '$primaryColor' },
});
