/*
 * Draws a wine card whose upper part opens the product and whose foot is either a counter or an
 * out-of-stock notice. The card first derives one current price and one earlier price from the
 * product and its promotion; the visible prices and the spoken label both use this pair. It holds
 * no quantity itself but gets the amount and handlers as props. The sample variant fills these
 * from `useProductCard`, so it needs only a product.
 */
import { useWindowDimensions, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVImage } from '@/components/media/ZOVImage';
import { Reais } from '@/components/text/Reais';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVProductPromotionTypeEnum as Discount } from '@/core/enums/ZOVProductPromotionTypeEnum';
import type { ListedProduct } from '@/features/catalogue/products/card/cardProduct';
import { useProductCard } from '@/features/catalogue/products/card/useProductCard';
import { ZOVCounter } from '@/features/checkout/cart/counter/ZOVCounter';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';
import { ImageManagerService } from '@/utils/ImageManagerService';
import { Money } from '@/utils/Money';

import { PromotionBadge, PromotionBox, SubscriptionPromotion } from './promotions';

/**
 * The owner of `amount` must update it after `onMinus` or `onPlus`, because the card only shows
 * the value it is given.
 */
interface Props {
  readonly product: ListedProduct;
  readonly amount: number;
  readonly onMinus: () => void;
  readonly onPlus: () => void;
  readonly onPress: () => void;
}

/** Share of the window's width that leaves the next card partly visible. `WIDEST` limits it on tablets. */
const CARD_WIDTH = 0.72;
/**
 * A window 400 wide gives a card of 288. One of 800 would give 576, which is cut to 320; the limit
 * takes effect from a width of about 445.
 */
const WIDEST = 320;

/** Wine with its prices, including the one for club members, and the counter. */
export function ZOVAdegaCardProduct({ product, amount, onMinus, onPlus, onPress }: Props) {
  const { width } = useWindowDimensions();
  const { name, productImages, discountType, stock, sellPrice, priceFrom, subscriptionPrice } = product;
  // A `discountType` without a promotion has no price.
  const promotion = discountType ? product.productPromotion : undefined;
  const unitPrice = promotion?.unitPrice;
  // Only a percentage changes the main price and gets a badge. Other promotions leave the prices
  // alone and are explained in a box below them.
  const isPercent = !!promotion && discountType === Discount.PERCENT;
  // `sellPrice` may already include the discount.
  const isDiscounted = isPercent && !!unitPrice && unitPrice !== sellPrice;
  // With a percentage, a `unitPrice` of 80 and a `sellPrice` of 100, the pair is 80 and 100. If
  // `sellPrice` is already 80, the pair is 80 and `priceFrom`, so the reduction isn't lost.
  const [price, before] = isDiscounted ? [unitPrice, sellPrice] : [sellPrice, priceFrom];
  // Other promotion types and a missing percentage both give 0, which hides the badge.
  const percentOff = (isPercent && promotion.promotionPercentOff) || 0;
  // An earlier price that is missing, zero or equal to the current one is neither shown nor
  // spoken.
  const isReduced = !!before && before !== price;
  // A screen reader can't convey the struck-through line, so the words "De" and "Por" tell the
  // prices apart. For Merlot reduced from 100 to 80, the label has the name, "De" with 100 and
  // "Por" with 80. The filter removes a missing name and the `false` of a wine that isn't reduced.
  const spoken = [name, isReduced && `De ${Money.reais(before)}`, `Por ${Money.reais(price)}`]
    .filter(Boolean)
    .join(', ');
  // The counter is a sibling of the touchable, not a child, so its buttons stay separately
  // reachable for screen readers and a press on them doesn't open the product. A `stock` of zero
  // or no value shows the notice instead.
  return (
    <ZOVCard base style={[styles.card, { width: Math.min(width * CARD_WIDTH, WIDEST) }]}>
      <ZOVTouchable
        avoidOpacityOnScroll
        activeOpacity={0.6}
        onPress={onPress}
        accessibilityLabel={spoken}
        style={styles.body}
      >
        <View style={styles.picture}>
          <ZOVImage
            source={{ uri: ImageManagerService.resize(productImages?.[0], ImageManagerService.size.MEDIUM) }}
            resizeMode="contain"
            style={styles.image}
          />
          {percentOff > 0 && (
            <View style={styles.badge}>
              <PromotionBadge percentOff={percentOff} />
            </View>
          )}
        </View>
        <ZOVText v4 numberOfLines={3} textKey={name} style={styles.name} />
        <View style={styles.prices}>
          <Reais value={price} size={20} style={styles.price} />
          {isReduced && <ZOVText v4 numberOfLines={1} textKey={Money.reais(before)} style={styles.before} />}
        </View>
        {!!subscriptionPrice && <SubscriptionPromotion subscriptionPrice={subscriptionPrice} />}
        {promotion && discountType && !isPercent && (
          <View style={styles.box}>
            <PromotionBox productPromotion={promotion} discountType={discountType} />
          </View>
        )}
      </ZOVTouchable>
      {stock ? (
        <ZOVCounter
          name={name ?? undefined}
          quantity={amount}
          onPlus={onPlus}
          onMinus={onMinus}
          style={styles.counter}
          touchableStyle={styles.touch}
          iconWrapperStyle={styles.block}
          iconStyle={styles.sign}
          quantityWrapperStyle={[styles.band, amount === 0 && styles.none]}
          quantityStyle={styles.quantity}
        />
      ) : (
        <View style={[styles.counter, styles.band]}>
          <ZOVText
            v4
            bold
            center
            uppercase
            maxFontSizeMultiplier={maxFontScale.line}
            textKey="common:out-of-stock"
            style={styles.outOfStock}
          />
        </View>
      )}
    </ZOVCard>
  );
}

/** `ZOVAdegaCardProduct` connected to the cart. */
export function ZOVAdegaCardProductSample({ product }: Pick<Props, 'product'>) {
  // The hook supplies the amount and the three handlers, and the product is passed on unchanged.
  const { amount, onMinus, onPlus, onPress } = useProductCard({ product, testID: '' });
  return <ZOVAdegaCardProduct {...{ product, amount, onMinus, onPlus, onPress }} />;
}

/**
 * The automatic margin below `name` pushes the prices to the bottom of the body, whatever the
 * length of the name. `counter` sets the height of both the counter and the notice, so the foot
 * stays 48 high in either case. `none` must follow `band` in the style list to replace its
 * background at a quantity of 0.
 */
const styles = createStyles({
  card: { flexGrow: 1, padding: 0, overflow: 'hidden' },
  body: { flexGrow: 1, minHeight: 300, padding: 16 },
  picture: { alignItems: 'center' },
  image: { width: 120, height: 120 },
  badge: { position: 'absolute', top: 0, right: 5 },
  name: { marginTop: 12, marginBottom: 'auto', fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  prices: { marginTop: 8, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  price: { color: '$adegaPrimaryColor' },
  before: {
    fontSize: 13,
    lineHeight: 20,
    color: '$leadV2Colors',
    textDecorationLine: 'line-through',
    fontVariant: ['tabular-nums'],
  },
  box: { marginTop: 8 },
  counter: { height: 48, alignItems: 'stretch' },
  touch: { width: 56, height: 48 },
  block: { width: 56, height: 48, borderWidth: 0, borderRadius: 0, backgroundColor: '$adegaPrimaryColor' },
  sign: { color: '$tertiaryFontColor' },
  band: { flex: 1, justifyContent: 'center', backgroundColor: '$adegaProdCardQuantityWrapperBackgroundColor' },
  none: { backgroundColor: '$secondaryBackgroundColor' },
  quantity: { textAlign: 'center', fontSize: 18, lineHeight: 24, color: '$adegaProdCardQuantityColor' },
  outOfStock: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
});
