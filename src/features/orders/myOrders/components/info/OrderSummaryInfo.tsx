/*
 * Renders the price box of an order: a heading, then rows for subtotal, saving, freight and total.
 * `OrderSummaryInfo` formats the amounts with `Money.reais` and hands label and value to `Row`,
 * which lays them side by side over the shared text styles. It keeps no state, so the figures
 * follow the `order` prop.
 */
import { View } from 'react-native';

import { ZOVText, type ZOVTextProps } from '@/components/text/ZOVText';
import type { OrderModel } from '@/core/models/OrderModel';
import { createStyles, styleText } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';
import { Money } from '@/utils/Money';

import { infoStyles } from './infoStyles';

interface Props {
  readonly order: OrderModel;
  readonly mainColor: StyleVariable;
}

/** Subtotal, discount, freight and total. */
export function OrderSummaryInfo({ order, mainColor }: Props) {
  const { subtotalPromotion, discountValue, freightPricePromotion, totalPricePromotion } = order;
  const main = { color: styleText(mainColor) };
  // The comparison is strict: a freight of 0 shows the "free" text in its own colour, while a
  // missing price doesn't count as free and goes to `Money.reais`.
  const isFree = freightPricePromotion === 0;
  // `!!discountValue` matters below: a plain 0 would be rendered as a child outside a text, which
  // React Native rejects.
  return (
    <>
      <ZOVText
        v4
        semiBold
        accessibilityRole="header"
        textKey="order-tracking:summary-info"
        style={infoStyles.heading}
      />
      <View style={styles.box}>
        <Row label={{ textKey: 'common:subtotal' }} value={{ textKey: Money.reais(subtotalPromotion) }} />
        {!!discountValue && (
          <Row
            label={{ textKey: 'common:saved', style: main }}
            value={{
              textKey: 'order-summary-info:label:discount-value',
              textParams: { value: Money.reais(discountValue) },
              style: main,
            }}
          />
        )}
        <Row
          label={{ textKey: 'common:freight' }}
          value={{
            semiBold: true,
            textKey: isFree ? 'common:free' : Money.reais(freightPricePromotion),
            style: isFree && styles.free,
          }}
        />
        <View style={styles.divider} />
        <Row
          label={{ textKey: 'common:total', style: styles.total }}
          value={{ bold: true, textKey: Money.reais(totalPricePromotion), style: styles.total }}
        />
      </View>
    </>
  );
}

/**
 * `style` comes after the spread and includes the caller's style last, so a row can override the
 * colour of `infoStyles.text` without losing its font size. A `false` style, as from a paid
 * freight, is ignored.
 */
const Row = ({ label, value }: { readonly label: ZOVTextProps; readonly value: ZOVTextProps }) => (
  <View style={styles.row}>
    <ZOVText v4 {...label} style={[infoStyles.text, styles.label, label.style]} />
    <ZOVText v4 {...value} style={[infoStyles.text, styles.value, value.style]} />
  </View>
);

const styles = createStyles({
  box: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: '$aluminumV2Colors',
    borderRadius: '$defaultBorderRadiusV2Borders',
  },
  row: { flexDirection: 'row', gap: 16 },
  label: { flex: 1 },
  value: { fontVariant: ['tabular-nums'] },
  free: { color: '$freeFreightColor' },
  divider: { height: 1, marginVertical: 4, backgroundColor: '$aluminumV2Colors' },
  total: { color: '$graphiteV2Colors' },
});
