/*
 * Renders the pressable row of an accordion item. It doesn't open or close anything itself: a
 * press hands its extra props to `onPress`, and the parent then changes what the body receives.
 * The body reports its state to the item's context, from where it comes back here as the expanded
 * state.
 */
import { type ReactNode, use } from 'react';
import type { AccessibilityRole, StyleProp, ViewStyle } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ItemContext } from './ZOVAccordionItem';

interface OwnProps<Others> {
  /** Receives the header's other props, so that several headers can share one handler. */
  onPress: (others: Others) => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Text key or text. */
  accessibilityLabel?: string;
}

/**
 * `accessibilityRole` stays among the other props, so the press handler receives it too.
 */
export type ZOVAccordionItemHeaderProps<Others extends object> = OwnProps<Others> &
  Others & { accessibilityRole?: AccessibilityRole };

export function ZOVAccordionItemHeader<Others extends object = object>({
  onPress,
  children,
  style,
  accessibilityLabel,
  ...others
}: ZOVAccordionItemHeaderProps<Others>) {
  // Undefined outside an item or before the body has reported; then no expanded state is
  // announced, rather than a wrong one.
  const collapsed = use(ItemContext)?.collapsed;
  return (
    <ZOVTouchable
      onPress={() => onPress(others as unknown as Others)}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={others.accessibilityRole}
      accessibilityState={{ expanded: collapsed === undefined ? undefined : !collapsed }}
      style={[styles.row, style]}
    >
      {children}
    </ZOVTouchable>
  );
}

const styles = createStyles({
  row: {
    width: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 5,
    borderBottomWidth: 0.5,
    borderColor: '$accordionBorder',
  },
});
