/*
 * Lays out the price lines of an order: subtotal, coupon, discounts, freight and total, followed
 * by a centred note. The amounts are shown as they are given and nothing is added up here, so the
 * caller must pass figures that agree with each other. Optional lines depend on their figure, and
 * a missing or zero discount removes its line. Most lines go through one small row component,
 * which takes either a finished text or an element with its own style.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

/** All amounts are in reais. */
interface OrderFigures {
  /**
   * Struck through when a discount reduces it.
   */
  readonly subtotal: number;
  /**
   * Positive, as the minus sign is added on display. It also controls whether the subtotal after
   * the discount is shown.
   */
  readonly discount?: number;
  /**
   * Subtotal after the discount, so it is needed whenever there is a discount.
   */
  readonly subtotalPromotion?: number;
  readonly subscriptionPricePromotion?: number;
  readonly freightPrice?: number;
  /**
   * Read only to detect free delivery, which is exactly 0. If it is undefined, the freight price
   * is shown instead.
   */
  readonly freightPricePromotion?: number;
  readonly total: number;
  /**
   * Null and undefined both leave out the coupon line.
   */
  readonly coupon?: { readonly cuponName: string; readonly cuponValue?: number } | null;
}

interface Props {
  readonly order: OrderFigures;
  readonly appExclusive?: { readonly name: string };
  /**
   * Without it the coupon is shown but cannot be removed.
   */
  readonly onCouponPress?: () => void;
  /**
   * Applies to the freight value only when delivery is free.
   */
  readonly deliveryTextStyle?: StyleProp<TextStyle>;
  /**
   * Comes after the row's own style and so can override it.
   */
  readonly couponStyle?: StyleProp<ViewStyle>;
}

interface RowProps {
  readonly title: TextKey;
  /**
   * A string gets the row's text styles; anything else is rendered as it is and must bring its
   * own.
   */
  readonly value: ReactNode;
  readonly style?: StyleProp<TextStyle>;
}

/**
 * The style reaches the title and a string value, but not an element. The subtotal relies on this
 * to strike through its amount while the title only turns grey, and the freight to colour just its
 * value.
 */
const Row = ({ title, value, style }: RowProps) => (
  <View style={styles.row}>
    <ZOVText v4 textKey={title} style={[styles.text, style]} />
    {typeof value === 'string' ? <ZOVText v4 textKey={value} style={[styles.text, styles.value, style]} /> : value}
  </View>
);

/** Price summary of an order, from the order's own amounts. */
export function ZOVOrderSummary({ order, appExclusive, onCouponPress, deliveryTextStyle, couponStyle }: Props) {
  const { subtotal, discount, subtotalPromotion, subscriptionPricePromotion, coupon, total } = order;
  // With a subtotal of 100, a discount of 20 strikes it through, while a discount of 100 leaves it
  // as it is. The discount's own line appears in both cases.
  const isReduced = !!discount && discount !== subtotal;
  // Compares with 0 strictly, because an undefined price must not count as free.
  const isFree = order.freightPricePromotion === 0;
  return (
    <View>
      <ZOVCard base style={styles.card}>
        <ZOVText v4 semiBold accessibilityRole="header" textKey="cart:summary:title" style={styles.title} />
        <Row
          title="cart:summary:subtotal"
          value={
            <ZOVText
              v4
              textKey={Money.reais(subtotal)}
              style={[styles.text, styles.value, isReduced && styles.old, isReduced && styles.struck]}
            />
          }
          style={isReduced && styles.old}
        />
        {appExclusive && <ZOVText v4 textKey={appExclusive.name} style={styles.exclusive} />}
        {coupon && (
          <View style={[styles.row, couponStyle]}>
            <View style={styles.coupon}>
              <ZOVText v4 textKey="cart:summary:coupon" style={styles.text} />
              <ZOVText v4 semiBold textKey={coupon.cuponName} style={[styles.text, styles.good]} />
            </View>
            {onCouponPress && <ZOVLink v4 bold text="cart:summary:remove-coupon" onPress={onCouponPress} />}
          </View>
        )}
        {!!discount && <Row title="cart:discount:spared" value={`- ${Money.reais(discount)}`} style={styles.saved} />}
        {!!subscriptionPricePromotion && (
          <Row
            title="order-summary:card:subscription-discount"
            value={`- ${Money.reais(subscriptionPricePromotion)}`}
            style={styles.saved}
          />
        )}
        {!!discount && <Row title="cart:subtotal" value={Money.reais(subtotalPromotion)} />}
        <View style={styles.line} />
        <Row
          title="cart:freight"
          value={
            <ZOVText
              v4
              textKey={isFree ? 'cart:free' : `+ ${Money.reais(order.freightPrice)}`}
              style={[styles.text, styles.value, isFree && styles.good, isFree && deliveryTextStyle]}
            />
          }
        />
        <Row title="common:total" value={Money.reais(total)} style={styles.total} />
      </ZOVCard>
      <View style={styles.note}>
        <ZOVText v4 semiBold center textKey="cart:discount:title" style={styles.text} />
        <ZOVText v4 center textKey="cart:discount:message" style={styles.small} />
      </View>
    </View>
  );
}

/**
 * Later entries of a style list win, so the total's larger size replaces that of the common text
 * style. Values never shrink and use digits of equal width, which keeps the amounts aligned while
 * a long title gives way.
 */
const styles = createStyles({
  card: { padding: 16, gap: 8 },
  title: { marginBottom: 4, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  value: { flexShrink: 0, fontVariant: ['tabular-nums'] },
  old: { color: '$leadV2Colors' },
  struck: { textDecorationLine: 'line-through' },
  exclusive: { fontSize: 14, lineHeight: 20, fontFamily: '$secondaryFont', color: '$secondaryColor' },
  coupon: { flexDirection: 'row', flexShrink: 1 },
  good: { color: '$primaryColorV2Colors' },
  saved: { color: '$supportColorOfferV2Colors' },
  line: { height: 1, marginVertical: 4, backgroundColor: '$aluminumV2Colors' },
  total: { fontFamily: '$primaryFontSemiBoldV2Fonts', fontSize: 18, lineHeight: 24 },
  note: { alignSelf: 'center', maxWidth: 320, marginTop: 16, gap: 4 },
  small: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
});
