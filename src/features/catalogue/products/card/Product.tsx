/*
 * Assembles a product card from a pressable body and a side column with the cart counter. The card
 * holds no quantity of its own: `amount` comes in from the parent, and presses go back through
 * `onPlus`, `onMinus` and `onPress`. Its only own means of action are two animation handles,
 * filled by `CardPicture` and played when a unit is added. The cover for removed products and the
 * ribbon are drawn over this layout.
 */
import { memo, useCallback, useRef } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { NurRibbon } from '@/components/offers/VerticalRibbons';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVSellTypeEnum } from '@/core/enums/ZOVSellTypeEnum';
import { getText } from '@/core/getText';
import { IS_KE } from '@/environments/brand';
import { ZOVCounter } from '@/features/checkout/cart/counter/ZOVCounter';
import type { EffectHandle } from '@/platform/effect/Effect';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { CardDescription } from './CardDescription';
import { Overlay } from './CardMarks';
import { CardPicture } from './CardPicture';
import { type CardProduct, hasSteps, isForCard } from './cardProduct';
import { spokenCard } from './spokenCard';
import type { OffersLabelStyles } from './ZOVCardOffersLabel';

/**
 * These styles are applied after the card's own, so they can override them. The exception is the
 * column direction for large text, which wins over `productContainer`.
 */
export interface ProductCardStyles {
  /** Whole card. */
  readonly product?: StyleProp<ViewStyle>;
  /** Row with the picture and the texts. */
  readonly productContainer?: StyleProp<ViewStyle>;
  readonly counter?: StyleProp<ViewStyle>;
  readonly offersLabel?: OffersLabelStyles;
  /** Price for subscribers. */
  readonly subscription?: StyleProp<TextStyle>;
}

/**
 * The card is memoised, so lists should pass stable handlers and a stable `styleProps`; inline
 * ones would render every card again with the list.
 */
interface Props {
  readonly product: CardProduct;
  /** Quantity in the cart. */
  readonly amount?: number;
  /**
   * Lays the cover over the card; the content stays mounted beneath it.
   */
  readonly deleted?: boolean;
  readonly isSuggestion?: boolean;
  readonly isDeliveryOnly?: boolean;
  readonly isSponsored?: boolean | undefined;
  readonly onPlus?: () => void;
  readonly onMinus?: () => void;
  readonly onPress?: () => void;
  readonly styleProps?: ProductCardStyles;
  readonly testID?: string;
}

/**
 * Defined outside the component so that the default handler is the same function on each render
 * and `add` isn't rebuilt because of it.
 */
const ignore = () => {};
const noStyles: ProductCardStyles = {};

/**
 * Limited to one line at normal text size; large text may wrap, so that a long seller name isn't
 * cut off.
 */
const Seller = ({ name }: { readonly name: string }) => (
  <ZOVTextBlock
    v4
    texts={[{ textKey: `${getText('cardproduct:sold-by')} ` }, { textKey: name, bold: true }]}
    textContainerProps={useHasLargeText() ? undefined : { numberOfLines: 1 }}
    textContainerStyle={styles.seller}
    commonTextStyle={styles.sellerText}
  />
);

/** Product card of a list, with the counter that changes the cart. Large text stands below the picture. */
export const Product = memo(function Product({
  product,
  amount = 0,
  deleted = false,
  isSuggestion = false,
  isDeliveryOnly = false,
  isSponsored,
  onPlus = ignore,
  onMinus = ignore,
  onPress = ignore,
  styleProps = noStyles,
  testID = '',
}: Props) {
  const picture = useRef<EffectHandle>(null);
  const added = useRef<EffectHandle>(null);
  const hasLargeText = useHasLargeText();
  // Used by the counter and by the cover's button, so restoring a removed product also goes
  // through `onPlus`. For the first unit the tick isn't mounted yet: `added.current` is null, the
  // flash is skipped, and the tick plays its own entrance once `amount` rises above 0.
  const add = useCallback(() => {
    onPlus();
    added.current?.play('flash');
    picture.current?.play('swing');
  }, [onPlus]);

  const { stock, inmetroCode, sellerName, sellType, productPromotion, progressivePriceList } = product;
  // Needs a seller name. With a name but no `sellType`, the product counts as sold by another
  // seller.
  const isSoldByOther = !!sellerName && sellType !== ZOVSellTypeEnum.ZOV;
  // The counter is placed beside the touchable, not inside it, so pressing it doesn't also open
  // the product. The cover follows both in the tree and therefore lies on top of them. The ribbon
  // is limited to one brand and is left out when the product has quantity steps.
  return (
    <ZOVCard base style={[styles.card, styleProps.product]}>
      <ZOVTouchable
        avoidOpacityOnScroll
        activeOpacity={0.6}
        onPress={onPress}
        accessibilityLabel={spokenCard(product, { isDeliveryOnly, isSponsored })}
        testID={testID}
        style={styles.body}
      >
        <View style={[styles.columns, styleProps.productContainer, hasLargeText && styles.stacked]}>
          <CardPicture
            product={product}
            isAdded={amount > 0}
            isSponsored={isSponsored}
            labelStyle={styleProps.offersLabel}
            pictureRef={picture}
            addedRef={added}
          />
          <View style={styles.texts}>
            {!!inmetroCode && (
              <ZOVText
                v4
                numberOfLines={1}
                textKey="store-product-detail:product-inmetro-code"
                textParams={{ inmetroCode }}
                style={styles.code}
              />
            )}
            <CardDescription
              product={product}
              isSuggestion={isSuggestion}
              isDeliveryOnly={isDeliveryOnly}
              subscriptionStyle={styleProps.subscription}
            />
          </View>
        </View>
        {isSoldByOther && <Seller name={sellerName} />}
      </ZOVTouchable>
      <View style={styles.side}>
        {stock ? (
          <ZOVCounter
            vertical
            name={product.description ?? undefined}
            quantity={amount}
            onPlus={add}
            onMinus={onMinus}
            style={styleProps.counter}
          />
        ) : (
          <ZOVText
            v4
            bold
            center
            uppercase
            numberOfLines={2}
            maxFontSizeMultiplier={maxFontScale.label}
            textKey="common:out-of-stock"
            style={styles.outOfStock}
          />
        )}
      </View>
      {deleted && <Overlay onPress={add} />}
      {IS_KE && !hasSteps(progressivePriceList) && isForCard(productPromotion) && (
        <View style={styles.ribbon}>
          <NurRibbon />
        </View>
      )}
    </ZOVCard>
  );
});

/**
 * The card has no padding, so the side column's border reaches its full height; the body adds 12
 * instead. In a body 290 wide, 266 remain inside the padding, and the texts get 174 after the
 * picture's 80 and the gap of 12. The seller stands outside that row and can use all 266.
 */
const styles = createStyles(
  {
    card: { flexDirection: 'row', padding: 0 },
    body: { flex: 1, padding: 12 },
    columns: { flexDirection: 'row', gap: 12 },
    stacked: { flexDirection: 'column' },
    texts: { flex: 1 },
    code: { fontSize: 11, lineHeight: 16, color: '$leadV2Colors' },
    // Ends above the label with the volume.
    ribbon: { position: 'absolute', top: -11, left: 0 },
    seller: { marginTop: 8 },
    sellerText: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
    side: {
      width: 70,
      paddingVertical: 4,
      alignItems: 'center',
      justifyContent: 'center',
      borderLeftWidth: 1,
      borderLeftColor: '$silverV2Colors',
    },
    outOfStock: { fontSize: 11, lineHeight: 16, color: '$leadV2Colors' },
  },
  { side: { width: 60 }, outOfStock: { fontSize: 10 } },
);
