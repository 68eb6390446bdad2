/*
 * Renders the figures of a conversion as lines of text: one component shows the net value and the
 * fee, the other what is given and what is received. Neither calculates an amount; the numbers
 * arrive as props and are only formatted and given the unit that fits the direction. The cost line
 * also reads from the coin context whether the fees are still loading.
 */
import { StyleSheet, View } from 'react-native';

import { useHasLargeText } from '@/platform/screen/useHasLargeText';

import { Text } from '../design-system/Text';
import { formatToThousand } from '../utils/formatToThousand';
import { CONVERSION_TYPE, type ConversionType } from './conversion';
import { Skeleton } from './Skeleton';
import { useZovoZive } from './ZovoZiveProvider';

interface CostLineProps {
  readonly type: ConversionType;
  readonly net: number;
  readonly fee: number;
}

/** Converted amount and fee. */
export function CostLine({ type, net, fee }: CostLineProps) {
  const { loadingRates } = useZovoZive();
  // Net and fee are both shown in the currency that is given: points when orby is converted, QUON
  // in the other direction.
  const unit = type === CONVERSION_TYPE.ORBY_TO_QUON_COIN ? 'pts' : 'QUON';
  // The placeholder fills its parent, so the box around it needs its own fixed height.
  if (loadingRates) {
    return (
      <View role="progressbar" aria-label="Carregando" style={styles.waiting}>
        <Skeleton />
      </View>
    );
  }
  return (
    <Text type="body2" colorName="grey5">
      {`Valor da conversão = ${formatToThousand(net)} ${unit} + Taxa ${formatToThousand(fee)} ${unit}`}
    </Text>
  );
}

interface ConversionSummaryProps {
  readonly type: ConversionType;
  readonly amount: number;
  readonly receivable: string | number;
}

export function ConversionSummary({ type, amount, receivable }: ConversionSummaryProps) {
  const [given, received] = [formatToThousand(amount), formatToThousand(receivable)];
  return type === CONVERSION_TYPE.ORBY_TO_QUON_COIN ? (
    <View style={styles.lines}>
      <Line label="Você vai converter orby" value={`${given} pts`} />
      <Line label="Você receberá em Dididirid" value={`QUON ${received}`} />
    </View>
  ) : (
    <View style={styles.lines}>
      <Line label="Você vai converter Dididirid" value={`QUON ${given}`} />
      <Line label="Você receberá em orby" value={`${received} pts`} />
    </View>
  );
}

/**
 * The hook stands before the && so that it runs on each render, as React requires. With large text
 * the value may move to a second row, where its automatic left margin keeps it at the right edge.
 */
const Line = ({ label, value }: { readonly label: string; readonly value: string }) => (
  <View style={[styles.line, useHasLargeText() && styles.wrapped]}>
    <Text style={styles.label}>{label}</Text>
    <Text bold align="right" style={styles.value}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  waiting: { height: 20 },
  lines: { gap: 12 },
  line: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 12 },
  wrapped: { flexWrap: 'wrap' },
  label: { flexShrink: 1 },
  // Amounts never wrap.
  value: { flexShrink: 0, marginLeft: 'auto' },
});
