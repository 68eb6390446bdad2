/*
 * Renders the summary rows of the bag on a grey block, with the points as subtotal and as total.
 * The cash amount is handed on to CashLine, which decides whether a line appears.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { formatToThousand } from '../utils/formatToThousand';
import { CashLine } from './CashLine';

interface PriceResumeProps {
  /**
   * Takes text as well as numbers: "9990" gives "9.990 orby" in the total.
   */
  readonly cart: number | string;
  /** Amount in reais in addition to the points. */
  readonly cash?: number | undefined;
}

/** Totals of the bag. */
export const PriceResume = ({ cart, cash }: PriceResumeProps) => {
  // Formatted once for both rows, so they can't differ.
  const points = formatToThousand(cart);
  return (
    <View style={styles.block}>
      <Row>
        <Text>Subtotal</Text>
        <Text>{points}</Text>
      </Row>
      <Row>
        <Text colorName="grey5">Taxas</Text>
        <Text colorName="grey5">-</Text>
      </Row>
      <Row>
        <Text>Desconto</Text>
        <Text colorName="greenDark" />
      </Row>
      <Row>
        <Text bold type="h4">
          Total
        </Text>
        <Text type="h3">{`${points} orby`}</Text>
      </Row>
      <View style={styles.cash}>
        <CashLine cash={cash} />
      </View>
    </View>
  );
};

/**
 * Declared below its user, which works because it is read only when PriceResume renders, after the
 * module has run.
 */
const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * Baseline alignment keeps labels level with figures in larger type. The side margins sit on the
 * rows, so the grey background still spans the full width.
 */
const styles = StyleSheet.create({
  block: { gap: 8, paddingVertical: 25, backgroundColor: OrbyThemeDefault.colorsOrby.greys.grey1 },
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', marginHorizontal: 16 },
  cash: { marginHorizontal: 16 },
});
