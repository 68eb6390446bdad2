/*
 * Draws a rounded track with a filled part and reports the progress to assistive technology. One
 * `progress` value serves both: it is the width of the fill as it stands, and a string is also
 * parsed into the announced number.
 */
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';

import { brandSelect } from '@/environments/brand';
import { createStyles, styleText } from '@/theme/createStyles';
import type { ColorName } from '@/theme/styleVariables';

export interface ZOVProgressBarProps {
  /** Width as a percentage ("40%") or in points. */
  progress?: DimensionValue;
  colorBar?: ColorName;
  style?: StyleProp<ViewStyle>;
  styleForegroundBar?: StyleProp<ViewStyle>;
}

export function ZOVProgressBar({ progress = 0, colorBar, style, styleForegroundBar }: ZOVProgressBarProps) {
  const color = colorBar || brandSelect({ ru: '$primaryColorV2Colors', ke: '$secondaryColorV2Colors' });
  // The colour goes into an inline style below, so a theme name starting with "$" is resolved
  // here; other colours pass unchanged.
  const backgroundColor = color.startsWith('$') ? styleText(color) : color;
  // "40%" gives 40 and "120%" is announced as 100. A width in points says nothing about the share,
  // so no current value is announced.
  const percent = typeof progress === 'string' ? Number.parseFloat(progress) : undefined;
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent === undefined ? undefined : Math.min(percent, 100)}
      style={[styles.bar, style]}
    >
      <View style={[styles.filled, { width: progress, backgroundColor }, styleForegroundBar]} />
    </View>
  );
}

const styles = createStyles({
  bar: {
    width: '100%',
    height: 14,
    paddingVertical: 3,
    paddingHorizontal: 4,
    borderRadius: 50,
    overflow: 'hidden',
    backgroundColor: '$backgroundColor',
  },
  filled: { height: '100%', borderRadius: 50 },
});
