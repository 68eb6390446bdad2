/*
 * Draws the promotion pieces of a wine card: a round percentage badge, a line with the club's
 * price, and a two-row box that gives the terms above the resulting unit price. They hold no state
 * and calculate nothing: the caller decides which piece to show and passes in finished numbers.
 * Labels come from text keys, amounts go through `Reais`, and all pieces share the style sheet at
 * the end.
 */
import { View } from 'react-native';

import { Reais } from '@/components/text/Reais';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVProductPromotionTypeEnum as Discount } from '@/core/enums/ZOVProductPromotionTypeEnum';
import type { ProductPromotion } from '@/core/models/productPromotion';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

/** Discount in percent. */
export const PromotionBadge = ({ percentOff }: { readonly percentOff: number }) => (
  <View style={styles.badge}>
    <ZOVText
      v4
      bold
      center
      adjustsFontSizeToFit
      numberOfLines={1}
      allowFontScaling={false}
      textKey="adega:cardproduct:sample:percent"
      textParams={{ percentOff }}
      style={styles.percent}
    />
    <ZOVText
      v4
      semiBold
      center
      numberOfLines={1}
      maxFontSizeMultiplier={maxFontScale.label}
      textKey="adega:cardproduct:sample:off"
      style={styles.off}
    />
  </View>
);

/** Price for members of the wine club. */
export const SubscriptionPromotion = ({ subscriptionPrice }: { readonly subscriptionPrice: number }) => (
  <View style={styles.subscription}>
    <ZOVText v4 textKey="adega:cardproduct:sample:subscribervinorra" style={styles.subscriber} />
    <Reais value={subscriptionPrice} size={16} style={styles.subscriberPrice} />
  </View>
);

/**
 * `discountType` picks both the wording and the fields that are read. `UNIT` takes the percentage
 * and the bottle it applies to, so 50 and 2 read "50% OFF NA 2ª UNID."; every other value takes
 * the bought and the paid quantity, so 3 and 2 read "LEVE 3 PAGUE 2". Nothing here checks that the
 * matching fields are filled.
 */
interface BoxProps {
  readonly productPromotion: ProductPromotion;
  readonly discountType: string;
}

/** Promotion for several bottles, with the resulting unit price. */
export const PromotionBox = ({ productPromotion, discountType }: BoxProps) => (
  <View style={styles.box}>
    <View style={styles.terms}>
      <ZOVText
        v4
        bold
        center
        numberOfLines={1}
        {...(discountType === Discount.UNIT
          ? {
              textKey: 'cardproduct:unit',
              textParams: {
                percent: productPromotion.promotionPercentOff,
                quantity: productPromotion.promotionPercentOffOnUnity,
              },
            }
          : {
              textKey: 'vertical-discountcard:packabsoulutediscount',
              textParams: {
                unit: productPromotion.promotionQuantityBuy,
                value: productPromotion.promotionQuantityPayFor,
              },
            })}
        style={styles.termsText}
      />
    </View>
    <View style={styles.unit}>
      <ZOVText v4 numberOfLines={1} textKey="adega:cardproduct:sample:unitPrice" style={styles.unitText} />
      <Reais value={productPromotion.unitPrice} size={14} style={styles.unitPrice} />
    </View>
  </View>
);

/**
 * Layout of both rows of the box. With `flex: 1` each, they share the 48 points that the two
 * borders leave of a height of 50, so 24 each. `as const` keeps values such as 'row' as literal
 * types when this is spread into the styles.
 */
const half = { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The badge is a circle because its radius of 33 is just over half of 65; a new size needs a new
 * radius. The box hides its overflow so that the coloured rows don't cover its rounded corners.
 */
const styles = createStyles({
  badge: {
    width: 65,
    height: 65,
    paddingHorizontal: 4,
    justifyContent: 'center',
    borderRadius: 33,
    backgroundColor: '$adegaSecondaryColor',
  },
  percent: { fontSize: 20, lineHeight: 24, color: '$adegaPrimaryColor' },
  off: { fontSize: 14, lineHeight: 16, color: '$adegaPrimaryColor' },
  subscription: { minWidth: '75%', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  subscriber: { fontSize: 13, lineHeight: 20, color: '$adegaSubscriptionStamp' },
  subscriberPrice: { color: '$adegaSubscriptionStamp' },
  box: {
    height: 50,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: '$defaultBorderRadius',
    borderColor: '$adegaPrimaryColor',
  },
  terms: { ...half, backgroundColor: '$adegaPrimaryColor' },
  termsText: { fontSize: 13, lineHeight: 16, color: '$tertiaryFontColor' },
  unit: { ...half, backgroundColor: '$tertiaryFontColor' },
  unitText: { fontSize: 13, lineHeight: 16, color: '$adegaPrimaryColor' },
  unitPrice: { fontSize: 13, lineHeight: 16, color: '$adegaPrimaryColor' },
});
