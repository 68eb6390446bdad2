/*
 * Renders a pressable pill with an optional icon before an optional text. Being selected is only
 * reported to screen readers and changes no colours, so the parent has to pass styles for a
 * visible difference.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText } from '../text/ZOVText';

export interface ZOVChipProps {
  /** Text key or text. */
  text?: string;
  icon?: ReactNode;
  onPress?: () => void;
  /**
   * Applied after the default styles, so they win. Renamed to `own` inside the component, where
   * `styles` means the defaults.
   */
  styles?: { content?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> };
  /**
   * Falls back to the text. A chip with only an icon has no such fallback and needs a label here.
   */
  accessibilityLabel?: string;
  /** Set only for chips that can be selected. */
  isSelected?: boolean;
}

/** Small pill for a filter or a variant. */
export const ZOVChip = ({
  text,
  icon,
  onPress,
  styles: own = {},
  accessibilityLabel = text,
  isSelected,
}: ZOVChipProps) => (
  <ZOVTouchable
    onPress={onPress}
    accessibilityLabel={accessibilityLabel}
    accessibilityState={{ selected: isSelected }}
    style={[styles.pill, own.content]}
  >
    {icon}
    {!!text && <ZOVText v4 accessible={false} textKey={text} style={[styles.text, own.text]} />}
  </ZOVTouchable>
);

/**
 * The radius of 50 is more than half the height of a pill with one line of text, so its ends are
 * fully round.
 */
const styles = createStyles({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginHorizontal: 2,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 50,
    borderWidth: 1,
    borderColor: '$tertiaryBackgroundColor',
    backgroundColor: '$cardBoxBackground',
  },
  text: { fontSize: 14 },
});
