/*
 * Puts two nodes at opposite ends of a row; the caller's style comes last and so overrides the
 * row's own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { sheet } from '@/theme/sheet';

interface Props {
  readonly left?: ReactNode;
  readonly right?: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
}

/** Label and amount. With large text, the amount stands below a long label. */
export const SellerPricingRow = ({ left, right, style }: Props) => (
  <View style={[styles.row, useHasLargeText() && styles.wrapped, style]}>
    <View style={styles.left}>{left}</View>
    <View style={styles.right}>{right}</View>
  </View>
);

/**
 * A long label shrinks first. Once the amount wraps to a line of its own, the automatic margin
 * keeps it at the right edge.
 */
const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 12 },
  wrapped: { flexWrap: 'wrap' },
  left: { flexShrink: 1 },
  right: { marginLeft: 'auto' },
});
