/*
 * Draws two columns joined by an equals sign: money on the left, points and the rate on the right.
 * Missing values get built-in examples, which go through the same size choice as given ones, and
 * both amounts share the resulting size.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { ValuePx } from '../utils/ValuePx';

interface SimulationCardProps {
  readonly orbyExample?: string | undefined;
  readonly moneyExample?: string | undefined;
  readonly info?: string | undefined;
}

/**
 * Longest amount, in characters, that keeps the largest type: 500 orby has 8 and fits, 1.000 orby
 * has 10 and doesn't.
 */
const LONG = 8;
/**
 * Window width, at normal font size, below which the smallest type is used.
 */
const NARROW = 360;

/** Returns a text type that keeps amounts on one line: smaller for long amounts, large fonts and narrow windows. */
function useAmountSize(...amounts: readonly string[]) {
  const { width, fontScale } = useWindowDimensions();
  // Larger fonts count as a narrower window: 390 at a scale of 1.2 gives 325, below 360, so h3 is
  // chosen whatever the length.
  const isNarrow = width / fontScale < NARROW;
  if (isNarrow) return 'h3';
  return amounts.some((amount) => amount.length > LONG) ? 'h2' : 'h1';
}

/** Compares an amount in reais with its price in points. */
export function SimulationCard({
  orbyExample = '500 orby',
  moneyExample = 'R$ 5,00',
  info = 'R$1,00 = 100',
}: SimulationCardProps) {
  const size = useAmountSize(moneyExample, orbyExample);
  return (
    <View style={styles.card}>
      <View style={styles.side}>
        <Text bold type={size} align="center" colorName="secondary" style={styles.amount}>
          {moneyExample}
        </Text>
      </View>
      <View accessible role="img" aria-label="igual a" style={styles.badge}>
        <View style={styles.bar} />
        <View style={styles.bar} />
      </View>
      <View style={styles.side}>
        <Text type={size} align="center" style={styles.amount}>
          {orbyExample}
        </Text>
        <Text type="body2" align="center" colorName="grey6">
          {info}
        </Text>
      </View>
    </View>
  );
}

const { backgrounds, brands, greys } = OrbyThemeDefault.colorsOrby;
/**
 * Used for width, height and, halved, the radius, so the badge stays round when it changes.
 */
const BADGE = ValuePx(42);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    padding: 12,
    borderWidth: 1,
    borderColor: greys.grey4,
    borderRadius: 6,
    backgroundColor: backgrounds.lightDefault,
  },
  side: { width: '42%', gap: 8 },
  amount: { paddingBottom: 8, borderBottomWidth: 1, borderColor: greys.grey4 },
  badge: {
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: BADGE / 2,
    backgroundColor: brands.secondary,
  },
  bar: { width: 18, height: 6, borderRadius: 14, backgroundColor: brands.primary },
});
