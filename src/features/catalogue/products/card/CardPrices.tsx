/*
 * Shows the limit, prices and discount lines of a product card. What a promotion amounts to and
 * how it is worded comes from `unitPriceLine` and `expiryLine`; the components here only lay out
 * the result. Missing data gives null, so callers can place them without checking first.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { Reais } from '@/components/text/Reais';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import type { TextParams } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { type CardProduct, expiryLine, unitPriceLine } from './cardProduct';

/**
 * A limit of 0 counts as no limit, like null.
 */
export const Limit = ({ limit }: { readonly limit: number | null | undefined }) =>
  limit ? <ZOVText v4 textKey="cardproduct:limit" textParams={{ limit }} style={styles.limit} /> : null;

/**
 * The old price appears only if it is set and differs from the current one: `from` 10 and `to` 8
 * show both, 10 and 10 show a single price.
 */
interface PriceProps extends Pick<CardProduct, 'from' | 'to'> {
  readonly size?: 16 | 20;
}

/** Current price, with the old price above it. */
export const Price = ({ from, to, size = 20 }: PriceProps) => (
  <View style={styles.prices}>
    {!!from && from !== to && <ZOVText v4 numberOfLines={1} textKey={Money.reais(from)} style={styles.old} />}
    <Reais value={to} size={size} />
  </View>
);

interface Value {
  readonly label: TextKey;
  readonly params?: TextParams;
  readonly value: number;
  readonly isItalic?: boolean;
  /** Shows the value beside its label instead of below it. */
  readonly isInline?: boolean | undefined;
  readonly style?: StyleProp<TextStyle>;
}

/**
 * `style` goes to both the label and the amount, so a colour passed in reaches both. It comes last
 * for the label and overrides the basic look.
 */
export const ValueContainer = ({ label, params, value, isItalic, isInline, style }: Value) => (
  <View style={isInline ? styles.inline : styles.value}>
    <ZOVText v4 right italic={isItalic} textKey={label} textParams={params} style={[styles.label, style]} />
    <Reais value={value} size={14} style={style} />
  </View>
);

/** Unit price with a promotion or, without one, with a quantity discount. */
export function Stamps({ product, isInline }: { readonly product: CardProduct } & Pick<Value, 'isInline'>) {
  // The line is spread into `ValueContainer`, so the fields that `unitPriceLine` returns have to
  // match that component's props.
  const line = unitPriceLine(product);
  return line ? <ValueContainer isInline={isInline} {...line} /> : null;
}

export function ExpiresTextMyDiscount({ promotion }: { readonly promotion: CardProduct['productPromotion'] }) {
  const line = expiryLine(promotion);
  return line ? <ZOVText v4 bold right textKey={line.label} textParams={line.params} style={styles.expires} /> : null;
}

/**
 * The automatic left margin on `prices` keeps them at the right even when there is no limit beside
 * them; a lone child of a `space-between` row would otherwise sit at the left.
 */
const styles = createStyles(
  {
    limit: { paddingBottom: 3, fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
    prices: { marginLeft: 'auto', alignItems: 'flex-end' },
    old: {
      fontSize: 12,
      lineHeight: 16,
      color: '$leadV2Colors',
      textDecorationLine: 'line-through',
      fontVariant: ['tabular-nums'],
    },
    value: { alignItems: 'flex-end' },
    inline: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
    label: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
    expires: { fontSize: 12, lineHeight: 16, color: '$secondaryColor' },
  },
  { limit: { fontSize: 11 }, old: { fontSize: 11 }, label: { fontSize: 11 }, expires: { fontSize: 11 } },
);
