/*
 * Draws the bar below the cart, with the total and number of items above the button that leads to
 * payment. It holds no state: the parent formats the amount, counts the items and handles the
 * press. With large text the upper row may wrap, so that the amount and the count don't squeeze
 * each other.
 */
import { View } from 'react-native';

import { FootBar } from '@/components/layout/FootBar';
import { ZOVText } from '@/components/text/ZOVText';
import { MainButton } from '@/features/scan/frame/MainButton';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** Formatted amount. */
  readonly total: string;
  /**
   * Also selects the wording: 2 or more takes the plural key, 1 and 0 the singular.
   */
  readonly items: number;
  readonly onContinueToCheckout: () => void;
  /** The last changes are still being saved. */
  readonly isBusy?: boolean;
  readonly isAboveTabBar?: boolean;
}

/** The cart's total, with the button to pay. */
export const ContinueToCheckout = ({ total, items, onContinueToCheckout, isBusy, isAboveTabBar = false }: Props) => (
  <FootBar isAboveTabBar={isAboveTabBar}>
    <View style={[styles.row, useHasLargeText() && styles.wrapped]}>
      <View style={styles.sum}>
        <ZOVText v4 textKey="scan-and-go:cart:order-total" style={styles.label} />
        <ZOVText v4 semiBold numberOfLines={1} textKey={total} style={styles.total} />
      </View>
      <ZOVText
        v4
        semiBold
        textKey={items > 1 ? 'common:amount-items' : 'common:amount-item'}
        textParams={{ amount: items }}
        style={styles.items}
      />
    </View>
    <MainButton text="scan:finish" loading={isBusy} onPress={onContinueToCheckout} />
  </FootBar>
);

/**
 * The wrapped style follows row in the array, so its rowGap of 0 overrides the gap of 16 between
 * wrapped lines. Tabular digits keep the total's width steady when a digit changes.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 16, marginBottom: 12 },
  wrapped: { flexWrap: 'wrap', rowGap: 0 },
  sum: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  label: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  total: { fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
  items: { flexShrink: 0, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
});
