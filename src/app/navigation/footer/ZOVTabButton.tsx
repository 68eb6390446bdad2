/*
 * Draws one button of the tab bar, with an icon above a label and an optional dot. Colour comes
 * from the caller through `style`, which is placed last in both style lists and so overrides the
 * default. Labels adapt to the window's width, because all buttons share a single row.
 */
import { type AccessibilityState, type StyleProp, type TextStyle, useWindowDimensions, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

interface ZOVTabButtonProps {
  readonly onPress?: () => void;
  readonly onLongPress?: () => void;
  readonly label?: TextKey | '';
  readonly iconName?: IconName;
  /** Its colour applies to the icon and the label. */
  readonly style?: StyleProp<TextStyle>;
  readonly testID?: string;
  readonly accessibilityLabel?: TextKey | '';
  /**
   * `selected` ends up as `aria-current="page"` on the web, which the navigation test looks for.
   */
  readonly accessibilityState?: AccessibilityState;
  /**
   * Shows the dot only; the accessibility label doesn't change with it.
   */
  readonly hasNotification?: boolean;
}

/**
 * Default for `onPress`, so the touchable has a function to call even without a handler.
 */
const nothing = () => {};

export function ZOVTabButton({
  onPress = nothing,
  onLongPress,
  label = '',
  iconName = 'home',
  style,
  testID,
  accessibilityLabel = '',
  accessibilityState = {},
  hasNotification = false,
}: ZOVTabButtonProps) {
  // Up to and including 370 the label has size 11 and ignores the system's font scale. At 390 it
  // has size 12 and grows up to `maxFontScale.label`.
  const { width } = useWindowDimensions();
  return (
    <ZOVTouchable
      onPress={onPress}
      onLongPress={onLongPress}
      accessibilityRole="link"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={accessibilityState}
      style={styles.button}
      testID={testID}
    >
      <ZOVIcon name={iconName} size={24} style={[styles.icon, style]} />
      <ZOVText
        v4
        textKey={label}
        numberOfLines={1}
        // Five labels share the width: on narrow phones they would overlap if they grew.
        allowFontScaling={width > 370}
        maxFontSizeMultiplier={maxFontScale.label}
        accessible={false}
        style={[width <= 370 ? styles.smallLabel : styles.label, style]}
      />
      {hasNotification && <View style={styles.dot} />}
    </ZOVTouchable>
  );
}

/**
 * The dot is positioned from the button's top right corner and takes no space, so icon and label
 * don't move when it appears.
 */
const styles = createStyles({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$leadV2Colors', marginBottom: 3 },
  label: { color: '$leadV2Colors', fontSize: 12, marginTop: 2 },
  smallLabel: { color: '$leadV2Colors', fontSize: 11, marginTop: 2 },
  dot: {
    position: 'absolute',
    top: 12,
    right: 22,
    width: 5,
    height: 5,
    borderRadius: 2.5,
    backgroundColor: '$supportColorNegativeV2Colors',
  },
});
