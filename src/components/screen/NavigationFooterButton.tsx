/*
 * Draws one footer button: an icon, flat or in a raised circle, above a label of one line. Later
 * entries in the style arrays win, so the caller's colours override the selected and default ones.
 * A missing `onPress` both blocks presses and is announced as disabled.
 */
import { View } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

interface NavigationFooterButtonProps {
  icon: IconName;
  label: string;
  /**
   * Set on the touchable, while the visible text is not accessible itself, so that a screen reader
   * doesn't read the label twice.
   */
  accessibilityLabel?: string;
  /** The button is disabled without it. */
  onPress: (() => void) | undefined;
  isSelected?: boolean;
  /** Shows the icon in a raised circle. */
  isRound?: boolean;
  /**
   * Colours the icon in either state, but the label only while selected.
   */
  color: string | undefined;
  /** Colour of the circle. */
  ground?: string | undefined;
  testID?: string;
}

export function NavigationFooterButton({
  icon,
  label,
  accessibilityLabel = label,
  onPress,
  isSelected = false,
  isRound = false,
  color,
  ground,
  testID,
}: NavigationFooterButtonProps) {
  const disabled = !onPress;
  // Stays undefined without a colour, so the theme colours earlier in the arrays remain in force.
  const own = color ? { color } : undefined;
  return (
    <ZOVTouchable
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ selected: isSelected, disabled }}
      style={styles.button}
      testID={testID}
    >
      {isRound ? (
        <View style={[styles.circle, !!ground && { backgroundColor: ground }, disabled && styles.disabled]}>
          <ZOVIcon name={icon} size={20} style={[styles.roundIcon, own]} />
        </View>
      ) : (
        <ZOVIcon name={icon} size={22} style={[styles.icon, isSelected && styles.selected, own]} />
      )}
      <ZOVText
        textKey={label}
        accessible={false}
        numberOfLines={1}
        maxFontSizeMultiplier={maxFontScale.label}
        style={[styles.label, isSelected && [styles.selected, own]]}
      />
    </ZOVTouchable>
  );
}

/**
 * The circle is out of the flow: from -18 with a height of 44, it ends 26 below the button's top,
 * and the label keeps its place at the bottom. `disabled` follows `ground` in the array, so its
 * muted background replaces the caller's.
 */
const styles = createStyles({
  button: { width: 60, height: 50, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 6 },
  icon: { marginBottom: 2, color: '$secondaryFontColor' },
  label: { fontSize: 12, color: '$secondaryFontColor' },
  selected: { color: '$secondaryAccent' },
  circle: {
    position: 'absolute',
    top: -18,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$secondaryAccent',
  },
  roundIcon: { color: '$tertiaryFontColor' },
  disabled: { backgroundColor: '$mutedFontColor', opacity: 0.25 },
});
