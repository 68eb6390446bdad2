/*
 * Lays out a label and an amount side by side, and lets them wrap when large text is on.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly label: ReactNode;
  readonly amount: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
}

/** Label and amount. With large text, the amount stands below a long label. */
export const AmountRow = ({ label, amount, style }: Props) => (
  <View style={[styles.row, useHasLargeText() && styles.wrapped, style]}>
    <View style={styles.label}>{label}</View>
    <View style={styles.amount}>{amount}</View>
  </View>
);

/**
 * The automatic left margin keeps the amount at the right edge even on a line of its own, where
 * `space-between` would put a single item at the start.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 12 },
  wrapped: { flexWrap: 'wrap' },
  label: { flexShrink: 1 },
  amount: { marginLeft: 'auto' },
});
