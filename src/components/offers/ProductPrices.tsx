/*
 * Draws the struck-through old price and the new price as separate components, so that callers can
 * arrange them as they need.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { ZOVText } from '../text/ZOVText';

/** Prices of a product. 0 counts as no price. */
export interface ProductPrices {
  from: number | null | undefined;
  to: number | null | undefined;
}

/**
 * Doesn't check for a missing price. The caller leaves the component out, as
 * `ZOVHorizontalProductPricePromotion` does.
 */
export const OldPrice = ({ from }: Pick<ProductPrices, 'from'>) => (
  <View style={styles.oldPrice}>
    <ZOVText v4 textKey="common:from" style={styles.old} />
    <ZOVText v4 textKey={Money.reais(from)} style={[styles.old, styles.struck]} />
  </View>
);

/**
 * Falls back to `from` if `to` is null or 0: from 10 and to 8 shows 8, from 10 and to 0 shows 10.
 */
export const NewPrice = ({ from, to, style }: ProductPrices & { style?: StyleProp<TextStyle> }) => (
  <ZOVText
    v4
    semiBold
    textKey="common:to-price"
    textParams={{ price: Money.reais(to || from) }}
    style={[styles.new, style]}
  />
);

const styles = createStyles({
  oldPrice: { flexDirection: 'row', gap: 3 },
  old: { fontSize: 12, lineHeight: 16, letterSpacing: 0, color: '$mediumGrayV2Colors' },
  struck: { textDecorationLine: 'line-through' },
  new: { lineHeight: 24, letterSpacing: -0.1 },
});
