/*
 * Lays out a payment section: a heading, then a coin picture beside the points, the detail lines
 * and whatever the caller nests below them. The points go through the thousands formatter; the
 * details are shown as they come.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { formatToThousand } from '../utils/formatToThousand';
import { ValuePx } from '../utils/ValuePx';

interface PaymentProps {
  /**
   * A plain number; the unit is added after formatting.
   */
  readonly points: number;
  /**
   * Each string is also the key of its line, so two equal details would clash. An empty array
   * shows the points alone.
   */
  readonly details: readonly string[];
  /** Shown below the details. */
  readonly children?: ReactNode;
}

/** Points and other means of payment of an exchange. */
export const Payment = ({ points, details, children }: PaymentProps) => (
  <View style={styles.section}>
    <Text bold type="h4" colorName="secondary" role="heading">
      Pagamento
    </Text>
    <View style={styles.row}>
      <Images.paymentCoins width={ValuePx(48)} height={ValuePx(48)} />
      <View style={styles.texts}>
        <Text bold type="h4">{`${formatToThousand(points)} orby`}</Text>
        {details.map((detail) => (
          <Text key={detail} type="body2" colorName="grey5">
            {detail}
          </Text>
        ))}
        {children}
      </View>
    </View>
  </View>
);

/**
 * The vertical padding overrides the general one, giving 24 above and below and 16 at the sides.
 */
const styles = StyleSheet.create({
  section: { gap: 12, padding: 16, paddingVertical: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
});
