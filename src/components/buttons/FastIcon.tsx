/*
 * Sizes a square from the window width and sets an icon in it, with up to two lines of label
 * below. Square and label form one touch target, announced as a link; the label itself isn't
 * accessible separately, as the touchable already carries it.
 */
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { brandSelect } from '@/environments/brand';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { ZOVTouchable } from './ZOVTouchable';

export interface FastIconProps {
  readonly iconName: IconName;
  /**
   * Serves both as the text key below the square and, unchanged, as the accessibility label.
   */
  readonly label: string;
  readonly onPress: () => void;
  /** Style of the square around the icon. */
  readonly style?: StyleProp<ViewStyle>;
  /**
   * Independent of the square, which follows the window; the default is 34.
   */
  readonly iconSize?: number;
}

/** Limit for tablets, where a fifth of the width would be far too large. */
const LARGEST = 96;

/** Shortcut to an area: an icon on a raised square, with its name below. */
export function FastIcon({ iconName, label, onPress, style, iconSize = 34 }: FastIconProps) {
  // A width of 390 gives 78; from 480 on the limit of 96 applies, so 800 doesn't give 160.
  const side = Math.min(useWindowDimensions().width / 5, LARGEST);
  return (
    <ZOVTouchable onPress={onPress} accessibilityLabel={label} accessibilityRole="link" style={styles.cell}>
      <View style={[styles.square, { width: side, height: side }, style]}>
        <ZOVIcon name={iconName} size={iconSize} style={styles.icon} />
      </View>
      <ZOVText
        center
        textKey={label}
        numberOfLines={2}
        maxFontSizeMultiplier={maxFontScale.line}
        accessible={false}
        style={styles.label}
      />
    </ZOVTouchable>
  );
}

/**
 * Values with `$` are names from the theme, so these styles need `createStyles` rather than a
 * plain `StyleSheet`.
 */
const styles = createStyles({
  cell: { alignItems: 'center' },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.1)',
  },
  icon: { color: '$primaryColorV2Colors' },
  label: {
    marginTop: 8,
    fontSize: 13,
    lineHeight: 17,
    color: '$leadV2Colors',
    fontFamily: brandSelect({ ru: '$primaryFontMediumV2Fonts', ke: '$primaryFontRegularV2Fonts' }),
  },
});
