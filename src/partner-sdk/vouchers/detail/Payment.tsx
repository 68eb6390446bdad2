/*
 * Lists what a prize cost and, below that, how many points were paid and when. The price fills
 * both the first line and the total: the discount is shown for information and isn't subtracted
 * here, and the fees are a fixed dash. The payment section is drawn even if points or date are
 * undefined, and a status passed as children appears below the date.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Images } from '../../design-system/images/Images';
import { Separator } from '../../design-system/Separator';
import { Text } from '../../design-system/Text';
import { formatedStringDateShort } from '../../utils/dates';
import { formatToThousand } from '../../utils/formatToThousand';

interface PaymentProps {
  /** What the prize costs, in points. */
  readonly price: number | undefined;
  /**
   * Shown as received if its whole part isn't zero, otherwise as a dash. So 12.5 and "150" appear
   * unchanged, while 0, 0.75, null and text that isn't a plain number, such as "10%", become a
   * dash.
   */
  readonly discount?: number | string | null | undefined;
  /** The points that were paid, and when. */
  readonly points: number | undefined;
  readonly date: string | undefined;
  /** How the payment stands. */
  readonly children?: ReactNode;
}

/** What a prize cost, and how it was paid. */
export const Payment = ({ price, discount, points, date, children }: PaymentProps) => (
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
          {Math.trunc(Number(discount)) ? discount : '-'}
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
    <View style={styles.paid}>
      <Text bold type="h4" role="heading" colorName="secondary">
        Pagamento
      </Text>
      <View style={styles.row}>
        <Images.payment width={40} height={40} />
        <View style={styles.texts}>
          <Text bold>{`${formatToThousand(points)} orby`}</Text>
          <Text colorName="grey5">Utilizando saldo orby</Text>
          <Text colorName="grey5">{formatedStringDateShort(date)}</Text>
          {children}
        </View>
      </View>
    </View>
    <Separator />
  </>
);

const styles = StyleSheet.create({
  lines: { gap: 8, paddingHorizontal: 16, paddingVertical: 24 },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 16 },
  paid: { gap: 16, paddingHorizontal: 16, paddingVertical: 24 },
  row: { flexDirection: 'row', gap: 16 },
  texts: { flex: 1 },
});
