/*
 * Shows a framed label for one offer: a promotion open to everyone, or else a lower price from a
 * certain quantity on, together with the resulting unit price. `OfferLabel` decides whether there
 * is anything to show, `labelOf` picks the wording and its parameters, and `UnitPrice` adds the
 * price. The first progressive step is used by all of them and comes from `firstStep`. Quantity
 * discounts get a black frame and text, promotions the primary colour.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { ZOVProductPromotionTypeEnum as Discount } from '@/core/enums/ZOVProductPromotionTypeEnum';
import type { TextKey } from '@/core/getText';
import type { TextParams } from '@/core/getText';
import type { ProgressivePrice, SellInfo } from '@/core/models/CategoryProduct';
import { type ProductPromotion, whichDiscount } from '@/core/models/productPromotion';
import { createStoreStyles } from '@/theme/storeColors';
import { Money } from '@/utils/Money';
import { StampsHelper } from '@/utils/StampsHelper';

import { noStyles, type ProductDetailStyles } from './productDetailStyles';

/** Returns the progressive price with the lowest quantity. */
const firstStep = (prices: readonly ProgressivePrice[] | null | undefined) =>
  // Copied because the helper sorts in place, and the list is part of the state.
  StampsHelper.getFirstProgressivePrice([...(prices ?? [])]);

type Label = readonly [textKey: TextKey, params: TextParams];

/**
 * Returns a text key with its parameters, or undefined when neither a promotion nor a step
 * applies. A pack bought as 3 and paid as 2 gives `unit: 3` and `value: 2`.
 */
function labelOf(promotion: ProductPromotion | undefined, step: ProgressivePrice | undefined): Label | undefined {
  const { promotionQuantityBuy, promotionQuantityPayFor, promotionPercentOff, promotionPercentOffOnUnity } =
    promotion ?? {};
  // A promotion sealed as `NUR` is skipped by switching on null, which falls to the default and
  // leaves the label to the quantity discount.
  switch (promotion?.promotionSealColor === Discount.NUR ? null : whichDiscount(promotion)) {
    case Discount.PACK:
      return [
        'vertical-discountcard:packabsoulutediscount',
        { unit: promotionQuantityBuy, value: promotionQuantityPayFor },
      ];
    case Discount.PERCENT:
      return ['vertical-discountcard:percentdiscount', { value: promotionPercentOff }];
    case Discount.UNIT:
      return ['cardproduct:unit', { percent: promotionPercentOff, quantity: promotionPercentOffOnUnity }];
    default:
      // Also reached by kinds of discount without a wording above. Without a step this is
      // undefined, and the frame then holds no label.
      return step && ['offer-label:progressive-price', { quantity: step.quantity }];
  }
}

interface UnitPriceProps {
  readonly unitPrice?: number | null | undefined;
  readonly progressivePriceList?: readonly ProgressivePrice[] | null | undefined;
  readonly style?: StyleProp<TextStyle>;
}

/**
 * The step's price takes precedence: with a step at 8 and a unit price of 9, 8 is shown. A price
 * of 0 hides the line, and a step price of 0 doesn't fall back to the unit price, as `??` replaces
 * only null and undefined.
 */
function UnitPrice({ unitPrice, progressivePriceList, style }: UnitPriceProps) {
  const styles = useStyles();
  const value = firstStep(progressivePriceList)?.price ?? unitPrice;
  if (!value) return null;
  return (
    <ZOVText
      v4
      medium
      textKey="storeproductdetail:unit-price"
      textParams={{ unitPrice: Money.reais(value) }}
      style={[styles.unitPrice, style]}
    />
  );
}

interface Props {
  /** Offer of one seller. */
  readonly product: Pick<SellInfo, 'productPromotion' | 'progressivePriceList'>;
  readonly style?: ProductDetailStyles;
}

/** Promotion or quantity discount, with the resulting unit price. */
export function OfferLabel({ product: { productPromotion, progressivePriceList }, style = noStyles }: Props) {
  // Called before the early return, as hooks must run on every render.
  const styles = useStyles();
  const kind = whichDiscount(productPromotion);
  const step = firstStep(progressivePriceList);
  // False for a card discount and for no discount. The frame can then appear only because of a
  // step, and gets the wholesale look.
  const isForAll = kind && kind !== Discount.NUR;
  // A discount with the brand's card is shown by `NurStamp`.
  if (!isForAll && !step) return null;
  // Gets the same step that was tested above, so a frame shown for a step alone has a label.
  const label = labelOf(productPromotion, step);
  return (
    <View style={[styles.frame, !isForAll && styles.wholesaleFrame, style.offerContainer]}>
      {label && (
        <ZOVText
          v4
          bold
          textKey={label[0]}
          textParams={label[1]}
          style={[styles.text, style.offerText, !isForAll && styles.wholesaleText]}
        />
      )}
      <UnitPrice
        unitPrice={productPromotion?.unitPrice}
        progressivePriceList={progressivePriceList}
        style={style.sellPrice}
      />
    </View>
  );
}

/**
 * The wholesale text colour is applied after the page's `offerText` and so wins over it, whereas
 * the page's `offerContainer` comes last and can still change the frame.
 */
const useStyles = createStoreStyles({
  frame: {
    alignSelf: 'flex-start',
    marginTop: 12,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '$primaryColorV2Colors',
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
  },
  wholesaleFrame: { borderColor: '$black' },
  text: { fontSize: 15, lineHeight: 20, color: '$primaryColorV2Colors' },
  wholesaleText: { color: '$black' },
  unitPrice: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
});
