/*
 * Draws one line of the cart: picture, name, offer, prices and the controls for its quantity.
 * Pressing the product dispatches a search for its details, while the chevron toggles local state
 * that reveals unit prices and more of the name. The lower part depends on two flags: an available
 * product shows its total with a counter or a fixed quantity, and an unavailable one shows a
 * notice and a delete button. A custom comparison skips renders for lines whose contents are
 * unchanged.
 */
import { memo, useMemo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVDetailOfferLabel } from '@/components/offers/ZOVDetailOfferLabel';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVOfferLabelProductTypeEnum } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import { ZOVProductPromotionTypeEnum } from '@/core/enums/ZOVProductPromotionTypeEnum';
import type { TextKey } from '@/core/getText';
import { getText } from '@/core/getText';
import type { CartProduct } from '@/core/models/CartProduct';
import { searchStoreProductById } from '@/core/shop/requests';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';
import { ImageManagerService } from '@/utils/ImageManagerService';
import { Money } from '@/utils/Money';
import { StampsHelper } from '@/utils/StampsHelper';

import { type BuyableProduct, deleteProduct } from '../actions';
import { useProductFunctions } from '../counter/useProductFunctions';
import { ZOVCounter } from '../counter/ZOVCounter';
import { useStoreColor } from '../useStoreColor';
import { spokenPromotion } from './ZOVCartOffersLabel';

interface Props {
  readonly product: CartProduct;
  /** Seller of the basket; null or undefined for the store itself. */
  readonly sellerId?: BuyableProduct['sellerId'];
  /**
   * Off by default, which blocks opening the details and replaces the counter with plain text. The
   * chevron and the delete button of an unavailable product work either way.
   */
  readonly canInteractWithProduct?: boolean;
  readonly wrapperStyle?: StyleProp<ViewStyle>;
}

/**
 * A component of its own, so that the counter's hook runs only for lines that can change their
 * quantity.
 */
function LineCounter({ product, sellerId }: Pick<Props, 'product' | 'sellerId'>) {
  // Adds the seller to a copy, leaving the product from the state untouched. The memo keeps the
  // same object between renders until the product or seller changes.
  const buyable = useMemo<BuyableProduct>(
    () => ({ ...(product as Omit<CartProduct, 'bind' | 'bindToMapper' | 'toString'>), sellerId }),
    [product, sellerId],
  );
  // The displayed quantity comes from this hook and not straight from the product, so the number
  // and the two handlers share one source.
  const { productQuantity, handleIncreaseProductQuantity, handleDecreaseProductQuantity } = useProductFunctions(
    buyable,
    false,
    true,
  );
  return (
    <ZOVCounter
      name={product.name ?? undefined}
      quantity={productQuantity}
      onPlus={handleIncreaseProductQuantity}
      onMinus={handleDecreaseProductQuantity}
      style={styles.counter}
    />
  );
}

/**
 * Shows one price, or the old price struck through above the new one. With totals of 20 and 15,
 * the 20 is struck and 15 follows; with 15 and 15, only one line appears.
 */
function Total({ product }: Pick<Props, 'product'>) {
  const { totalPrice, totalPricePromotion } = product;
  const isReduced = totalPrice !== totalPricePromotion;
  return (
    <View style={styles.total}>
      {isReduced && (
        <ZOVTextBlock
          v4
          texts={[
            { textKey: 'cart:cart-product:total-price-from' },
            { textKey: Money.reais(totalPrice), style: styles.struck },
          ]}
          commonTextStyle={styles.old}
        />
      )}
      <ZOVText
        v4
        semiBold
        textKey={isReduced ? 'cart:cart-product:total-price-to' : 'cart:cart-product:total-price'}
        textParams={{ value: Money.reais(totalPricePromotion) }}
        style={styles.price}
      />
    </View>
  );
}

/**
 * A parent's render reaches this line only if the comparison at the end finds a difference.
 * Whatever the line displays from the product must therefore be reflected in the product's string
 * form, or the line would keep old data. A new wrapper style alone doesn't cause a render. The
 * hooks inside still update the line by themselves.
 */
export const ZOVCartCardProduct = memo(
  function ZOVCartCardProduct({ product, sellerId, canInteractWithProduct = false, wrapperStyle }: Props) {
    const dispatch = useAppDispatch();
    const color = useStoreColor();
    const isAdega = useAppSelector(selectCurrentRunning) === ZOVEcomTypeEnum.ADEGA;
    const [isExpanded, setIsExpanded] = useState(false);
    const hasLargeText = useHasLargeText();
    const { id, name, available, quantity, thumbPath, discountType, subscriptionPrice, productPromotion } = product;
    // A promotional price of 0 counts as absent, like null, and gives way to the regular unit
    // price.
    const unitPrice = product.unitPricePromotion || product.unitPrice;
    const wholesaleFrom = StampsHelper.getQuantityForProgressivePrice(product.priceProgressiveMap);
    // Promotions with this seal get neither the offer label nor its spoken text; both places must
    // check the flag to stay in step.
    const isForCard = productPromotion?.promotionSealColor === ZOVProductPromotionTypeEnum.NUR;
    const fade = !available && styles.faded;

    // The order here is the order on the screen and in the spoken label.
    const lines: readonly (readonly [textKey: TextKey, price: number | null | undefined])[] = [
      ['cart:cart-product:price-from', unitPrice],
      ['cart:cart-product:subscription-price', subscriptionPrice],
    ];
    // A collapsed line shows no unit prices. An expanded one skips prices that are null, undefined
    // or 0, so a product without a subscription price has just the first.
    const shownLines = isExpanded ? lines.filter(([, price]) => price) : [];
    // The promotion's own text wins. The wholesale quantity is spoken only if the promotion has
    // none, for example from 3 units on.
    const spokenOffer =
      spokenPromotion(productPromotion, discountType) ??
      (wholesaleFrom && getText('cart:cart-product:price-progressive', { unit: wholesaleFrom }));
    // The button's label replaces the texts inside it for screen readers, so it has to repeat what
    // is visible there. It uses the same filtered prices as the screen. Parts that are false,
    // empty or missing are removed before joining, which avoids stray commas.
    const spoken = [
      name,
      ...shownLines.map(([textKey, price]) => `${getText(textKey).trim()} ${Money.reais(price)}`),
      !isForCard && spokenOffer,
    ];
    // Name and chevron are sibling buttons, not nested ones, so each can be reached and pressed
    // separately. The delete action needs only the product's id and the seller, which tells apart
    // the same product in different baskets.
    return (
      <View style={[styles.card, wrapperStyle]}>
        <View style={styles.top}>
          <ZOVTouchable
            disabled={!canInteractWithProduct}
            onPress={() => dispatch(searchStoreProductById({ productId: id, detailedFromCart: true }))}
            accessibilityLabel={spoken.filter(Boolean).join(', ')}
            style={[styles.product, hasLargeText && styles.stacked]}
          >
            <ZOVImage
              source={{ uri: ImageManagerService.resize(thumbPath ?? undefined, ImageManagerService.size.MEDIUM) }}
              resizeMode="contain"
              style={[styles.picture, fade]}
            />
            <View style={styles.texts}>
              <ZOVText v4 textKey={name} numberOfLines={isExpanded ? 4 : 2} style={[styles.name, fade]} />
              {shownLines.map(([textKey, price]) => (
                <ZOVTextBlock
                  key={textKey}
                  v4
                  texts={[{ textKey }, { textKey: Money.reais(price) }]}
                  commonTextStyle={[styles.unit, { color }, fade]}
                />
              ))}
              {(!!discountType || !!wholesaleFrom) && !isForCard && (
                <ZOVDetailOfferLabel
                  values={product.promotionValues}
                  type={discountType}
                  productType={isAdega ? ZOVOfferLabelProductTypeEnum.ADEGA : ZOVOfferLabelProductTypeEnum.ECOM}
                  progressivePriceQuantity={wholesaleFrom}
                />
              )}
            </View>
          </ZOVTouchable>
          <ZOVTouchable
            onPress={() => setIsExpanded(!isExpanded)}
            accessibilityLabel={`${getText(isExpanded ? 'cart:products:hide-products' : 'cart:products:show-details')} ${name}`}
            accessibilityState={{ expanded: isExpanded }}
            style={styles.chevron}
          >
            <ZOVIcon name={isExpanded ? 'chevron-up' : 'chevron-down'} size={24} style={{ color }} />
          </ZOVTouchable>
        </View>
        <View style={styles.bottom}>
          {available ? (
            <Total product={product} />
          ) : (
            <ZOVText v4 textKey="cart:unavailable:product:card:subtitle" style={styles.unavailable} />
          )}
          {available && canInteractWithProduct && <LineCounter product={product} sellerId={sellerId} />}
          {available && !canInteractWithProduct && (
            <View style={styles.units}>
              <ZOVText v4 semiBold textKey={quantity} style={styles.price} />
              <ZOVText v4 textKey="unit:abbreviation" style={styles.abbreviation} />
            </View>
          )}
          {!available && (
            <ZOVTouchable
              onPress={() => dispatch(deleteProduct({ id, sellerId }))}
              accessibilityLabel={`${getText('common:delete')} ${name}`}
              style={styles.delete}
            >
              <ZOVText v4 semiBold accessible={false} textKey="common:delete" style={[styles.deleteText, { color }]} />
            </ZOVTouchable>
          )}
        </View>
      </View>
    );
  },
  // Each response creates new objects for all lines, so this compares their contents.
  (before, after) =>
    before.sellerId === after.sellerId &&
    before.canInteractWithProduct === after.canInteractWithProduct &&
    (before.product === after.product || String(before.product) === String(after.product)),
);

/**
 * The chevron's 24-point icon sits in a 44-point touch area, and the margin of -12 cancels the
 * card's padding, so the area reaches the card's top edge. In the lower part, the delete text of
 * 20 is centred in 44, leaving 12 below it; the notice has the same 12 as padding, so both texts
 * stand level. Digits of equal width keep prices from shifting as they change.
 */
const styles = createStyles(
  {
    card: { paddingVertical: 12 },
    top: { flexDirection: 'row', alignItems: 'flex-start' },
    product: { flex: 1, flexDirection: 'row', gap: 10 },
    picture: { width: 68, height: 68 },
    stacked: { flexDirection: 'column' },
    texts: { flex: 1, gap: 4 },
    name: { fontSize: 12, lineHeight: 16, color: '$graphiteV2Colors' },
    unit: { fontSize: 12, lineHeight: 16 },
    faded: { opacity: 0.5 },
    chevron: {
      width: 44,
      height: 44,
      marginTop: -12,
      marginRight: -14,
      alignItems: 'center',
      justifyContent: 'center',
    },
    bottom: {
      minHeight: 44,
      marginTop: 8,
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      gap: 8,
    },
    total: { flexShrink: 1, paddingBottom: 8 },
    old: { fontSize: 12, lineHeight: 16, color: '$inactiveFieldColor', fontVariant: ['tabular-nums'] },
    struck: { textDecorationLine: 'line-through' },
    price: { fontSize: 15, lineHeight: 20, color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
    counter: { width: 123, marginRight: -4, justifyContent: 'space-between' },
    units: { alignItems: 'center' },
    abbreviation: { fontSize: 13, lineHeight: 16, color: '$leadV2Colors' },
    unavailable: { fontSize: 14, lineHeight: 20, paddingBottom: 12, color: '$errorRed' },
    delete: { minHeight: 44, justifyContent: 'center' },
    deleteText: { fontSize: 14, lineHeight: 20 },
  },
  { counter: { width: 104 } },
);
