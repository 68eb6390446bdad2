/*
 * Picks the text of a card's offer label and draws it inside a thin frame. The choice lives in a
 * plain function without hooks, so code outside a component, such as spokenCard, can call it too.
 * A promotion with a known discount type comes first, then a quantity discount; with neither,
 * nothing is drawn. Text and border share one colour, which depends on the kind of offer.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { ZOVProductPromotionTypeEnum as Discount } from '@/core/enums/ZOVProductPromotionTypeEnum';
import type { TextParams } from '@/core/getText';
import type { ProgressivePrice } from '@/core/models/CategoryProduct';
import type { ProductPromotion } from '@/core/models/productPromotion';
import { createStyles, styleText } from '@/theme/createStyles';
import { useStoreText } from '@/theme/storeColors';
import { Money } from '@/utils/Money';

import { hasSteps, isForCard } from './cardProduct';

/**
 * Here `text` is a translation key, and `params` is a function because the numbers in the text
 * come from the promotion at hand.
 */
interface Label {
  readonly text: string;
  readonly isLong?: boolean;
  readonly params: (promotion: ProductPromotion) => TextParams;
}

/**
 * The key is the discount type. A type without an entry gives undefined, and offerLabel then tries
 * the quantity discount.
 */
const labels: Readonly<Record<string, Label>> = {
  [Discount.PACK]: {
    text: 'card-product-offer-label:pack',
    isLong: true,
    // Buying 3 and paying for 2 gives unit 3 and value 2, shown as "Leve 3 pague 2".
    params: (promotion) => ({ unit: promotion.promotionQuantityBuy, value: promotion.promotionQuantityPayFor }),
  },
  [Discount.PERCENT]: {
    text: 'card-product-offer-label:percent',
    params: (promotion) => ({ value: promotion.promotionPercentOff }),
  },
  [Discount.UNIT]: {
    text: 'card-product-offer-label:unit',
    isLong: true,
    // With 50 percent off on unit 2 this becomes "50% OFF na 2ª".
    params: (promotion) => ({ value: promotion.promotionPercentOff, unit: promotion.promotionPercentOffOnUnity }),
  },
  [Discount.ABSOLUTE]: {
    text: 'card-product-offer-label:absolute',
    isLong: true,
    // For this type `unitPrice` is shown as the amount off: 5 becomes "R$ 5,00 OFF". That is why
    // promotionalUnitPrice skips the type.
    params: (promotion) => ({ value: Money.reais(promotion.unitPrice) }),
  },
};

export interface OffersLabelStyles {
  readonly containerLabel?: StyleProp<ViewStyle>;
  readonly containerLabelText?: StyleProp<TextStyle>;
}

interface Offer {
  readonly productPromotion: ProductPromotion | null;
  readonly discountType: string | null | undefined;
  readonly progressivePrice?: ProgressivePrice[] | null | undefined;
}

interface Props extends Offer {
  readonly style?: OffersLabelStyles | undefined;
}

/**
 * Has the same fields as the result for a promotion, so callers can read either without a check.
 */
const wholesale = {
  text: 'card-product-offer-label:progressive-price',
  isLong: false,
  params: undefined,
  isOfPromotion: false,
};

/** Returns the label's text and whether it uses small letters; undefined without an offer. */
export function offerLabel({ productPromotion, discountType, progressivePrice }: Offer) {
  // A promotion of the brand's card gets no label here; if the product also has quantity prices,
  // their label appears instead.
  const label = productPromotion && !isForCard(productPromotion) && discountType ? labels[discountType] : undefined;
  // The later `params` replaces the function from the table with its result.
  if (label) return { ...label, params: label.params(productPromotion!), isOfPromotion: true };
  return hasSteps(progressivePrice) ? wholesale : undefined;
}

/** Label of a promotion or, without one, of a quantity discount. */
export function ZOVCardOffersLabel({ style, ...offer }: Props) {
  // Must stay above the early return, since hooks have to run in the same order on each render.
  const storeColor = useStoreText('$ecommercePrimaryColor');
  const label = offerLabel(offer);
  if (!label) return null;
  // Quantity discounts are black and personal ones have their own colour; undefined leaves the
  // store's colour to other promotions.
  const own = !label.isOfPromotion ? '$black' : offer.productPromotion?.myDiscount ? '$secondaryColor' : undefined;
  const color = own ? styleText(own) : storeColor;
  return (
    <View style={[styles.frame, { borderColor: color }, style?.containerLabel]}>
      <ZOVText
        v4
        bold
        center
        textBreakStrategy="balanced"
        textKey={label.text}
        textParams={label.params}
        style={[styles.text, label.isLong && styles.long, { color }, style?.containerLabelText]}
      />
    </View>
  );
}

const styles = createStyles(
  {
    frame: { marginTop: 4, paddingVertical: 1, paddingHorizontal: 2, borderWidth: 1, borderRadius: 4 },
    // Balances the two lines in browsers; phones use `textBreakStrategy`.
    text: { fontSize: 12, lineHeight: 16, textWrap: 'balance' } as TextStyle,
    long: { fontSize: 11, lineHeight: 14 },
  },
  { text: { fontSize: 10, lineHeight: 14 }, long: { fontSize: 10, lineHeight: 12 } },
);
