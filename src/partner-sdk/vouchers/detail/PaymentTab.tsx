/*
 * Shows the cost of a prize and, if the paid points are known, the payment. The price is used for
 * the first line and for the total, with no arithmetic on the discount. Undefined points leave out
 * the whole payment section, including a status passed as children, whereas 0 points still show
 * it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Payment } from '../../components/Payment';
import { Separator } from '../../design-system/Separator';
import { Text } from '../../design-system/Text';
import { formatedStringDateShort } from '../../utils/dates';
import { formatToThousand } from '../../utils/formatToThousand';

interface PaymentTabProps {
  /** Points that the prize costs. */
  readonly price: number | undefined;
  /**
   * Only the leading whole number decides whether it is shown, and then it appears as received.
   * "10%" is read as 10 and shown, while "0.75" is read as 0 and becomes a dash, as do null and
   * undefined, which contain no number.
   */
  readonly discount?: number | string | null | undefined;
  /** Points paid, and the date; undefined if the back-end sent none. */
  readonly points: number | undefined;
  /**
   * Shown as the second detail line of the payment, so it has no effect when the points are
   * undefined.
   */
  readonly date: string | undefined;
  /** Payment status. */
  readonly children?: ReactNode;
}

/** The prize's cost and its payment. */
export const PaymentTab = ({ price, discount, points, date, children }: PaymentTabProps) => (
  <>
    <View style={styles.lines}>
      <View style={styles.line}>
        <Text>Valor do item em orby</Text>
        <Text>{formatToThousand(price)}</Text>
      </View>
      <View style={styles.line}>
        <Text colorName="grey5">Taxas</Text>
        <Text colorName="grey5">-</Text>
      </View>
      <View style={styles.line}>
        <Text>Desconto</Text>
        <Text bold colorName="greenDark">
          {Number.parseInt(String(discount), 10) ? discount : '-'}
        </Text>
      </View>
      <View style={styles.line}>
        <Text bold type="h4">
          Total
        </Text>
        <Text bold type="h4">{`${formatToThousand(price)} orby`}</Text>
      </View>
    </View>
    <Separator />
    {points === undefined ? null : (
      <>
        <Payment points={points} details={['Utilizando saldo orby', formatedStringDateShort(date)]}>
          {children}
        </Payment>
        <Separator />
      </>
    )}
  </>
);

const styles = StyleSheet.create({
  lines: { gap: 8, paddingHorizontal: 16, paddingVertical: 24 },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 16 },
});
