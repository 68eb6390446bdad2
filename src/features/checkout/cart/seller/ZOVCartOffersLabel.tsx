/*
 * Turns a product's promotion into a short text, once for the screen and once for screen readers.
 * Both forms look up the discount type in a table that gives a text key and a function for its
 * parameters. The spoken table extends the visible one, so a change to a shared entry affects
 * both. A type without an entry yields no text.
 */
import { type StyleProp, type TextStyle, useWindowDimensions, View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { ZOVProductPromotionTypeEnum as Discount } from '@/core/enums/ZOVProductPromotionTypeEnum';
import { getText, type TextKey, type TextParams } from '@/core/getText';
import type { ProductPromotion } from '@/core/models/productPromotion';
import { createStoreStyles } from '@/theme/storeColors';
import { Money } from '@/utils/Money';

interface Props {
  readonly productPromotion: ProductPromotion;
  readonly discountType: string;
  /** Adds the price of one unit, or the end of a personal discount. */
  readonly showSecondText: boolean;
  readonly style?: StyleProp<TextStyle>;
  readonly v4?: boolean;
}

/**
 * The record type promises an entry for any string, but a missing one is undefined at run time, so
 * look-ups have to check.
 */
type Labels = Readonly<Record<string, readonly [textKey: TextKey, params: (offer: ProductPromotion) => TextParams]>>;

/**
 * Each function renames the promotion's fields to the placeholders of its text. Buying 3 and
 * paying for 2 becomes unit 3 and value 2.
 */
const labels: Labels = {
  [Discount.PACK]: [
    'vertical-discountcard:packabsoulutediscount',
    ({ promotionQuantityBuy: unit, promotionQuantityPayFor: value }) => ({ unit, value }),
  ],
  [Discount.PERCENT]: ['vertical-discountcard:percentdiscount', ({ promotionPercentOff: value }) => ({ value })],
  [Discount.UNIT]: [
    'cardproduct:unit',
    ({ promotionPercentOff: percent, promotionPercentOffOnUnity: quantity }) => ({ percent, quantity }),
  ],
};

/**
 * Absolute discounts are only spoken from here; the component below renders nothing for them.
 * Their amount off is read from the field for the unit price.
 */
const spokenLabels: Labels = {
  ...labels,
  [Discount.ABSOLUTE]: [
    'card-product-offer-label:absolute',
    ({ unitPrice: amountOff }) => ({ value: Money.reais(amountOff) }),
  ],
};

/** Returns what screen readers say for a promotion; undefined if a cart's line shows no label for it. */
export function spokenPromotion(
  promotion: ProductPromotion | null | undefined,
  discountType: string | null | undefined,
) {
  // An absent promotion or an unlisted type ends without text, which lets the cart line fall back
  // to its wholesale offer.
  const label = promotion && spokenLabels[discountType ?? ''];
  return label && getText(label[0], label[1](promotion));
}

/** Short text of a promotion. */
export function ZOVCartOffersLabel({ productPromotion, discountType, showSecondText, style, v4 = false }: Props) {
  const styles = useStyles();
  const isNarrow = useWindowDimensions().width < 370;
  const label = labels[discountType];
  // Leaves only after the hooks above have run, since their number must not vary between renders.
  if (!label) return null;
  const [textKey, params] = label;
  const { myDiscount, end_date_days: days, unitPrice } = productPromotion;
  // A personal discount is a percentage with its own mark. Its second text is the end date, never
  // the unit price, and its colour is applied last, over the caller's style.
  const isOwn = discountType === Discount.PERCENT && !!myDiscount;
  const second = [styles.second, isNarrow && styles.narrow];
  return (
    <View>
      <ZOVText
        v4={v4}
        bold
        textKey={textKey}
        textParams={params(productPromotion)}
        style={[styles.label, style, isOwn && styles.own]}
      />
      {showSecondText && isOwn && (
        <ZOVText
          v4={v4}
          textKey={days === 0 ? 'cardproduct:expires:today' : 'cardproduct:expires'}
          textParams={{ days }}
          style={[second, styles.own]}
        />
      )}
      {showSecondText && !isOwn && !!unitPrice && (
        <View style={styles.row}>
          <ZOVText v4={v4} textKey="cart:card-product:unit-price" style={second} />
          <ZOVText v4={v4} bold textKey={Money.reais(unitPrice)} style={styles.price} />
        </View>
      )}
    </View>
  );
}

/**
 * The narrow style reduces only the font size of the second text; its line height stays at 18.
 */
const useStyles = createStoreStyles({
  label: { fontSize: 12, lineHeight: 16, color: '$ecommercePrimaryColor' },
  own: { color: '$secondaryColor' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  second: { fontSize: 13, lineHeight: 18 },
  narrow: { fontSize: 11 },
  price: { fontSize: 16, lineHeight: 20, fontVariant: ['tabular-nums'] },
});
