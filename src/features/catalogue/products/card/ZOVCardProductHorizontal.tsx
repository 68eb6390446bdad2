/*
 * Draws the product card for horizontal lists, with a pressable body above a foot that changes the
 * cart. useProductCard supplies the prepared product, its quantity in the cart and the handlers.
 * The foot lies outside the pressable body, so a press on its controls does not open the product.
 * It shows one of three things: a note when the product is unavailable, a counter once the
 * quantity is above 0, or else the buy button.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { announceQuantity } from '@/components/hooks/useSpokenCount';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVCounter } from '@/features/checkout/cart/counter/ZOVCounter';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { AddedIcon, Attribute, Overlay } from './CardMarks';
import { ExpiresTextMyDiscount, Limit, Price, Stamps } from './CardPrices';
import { type CardProduct, discountOf } from './cardProduct';
import { spokenCard } from './spokenCard';
import { isSameCard, type ProductCardProps, useProductCard } from './useProductCard';
import { ZOVCardOffersLabel } from './ZOVCardOffersLabel';

interface Props extends ProductCardProps {
  readonly styleProps?: { readonly counter?: StyleProp<ViewStyle> };
}

/**
 * Stock alone is not enough: one of the two validity flags must be set as well. With `valid` and
 * no stock the result is false, so the price disappears and the foot shows the note. The
 * conversion to a boolean matters because a bare 0 in front of `&&` would be rendered as text.
 */
const isAvailable = ({ validOnStore, valid, stock }: CardProduct) => Boolean((validOnStore || valid) && stock);

/**
 * Returns a fragment, so its parts are direct children of the card's body and the automatic top
 * margin of `prices` can push them to the bottom. The label receives the type from discountOf,
 * which also covers products without a `discountType`. With large text the marks may wrap, since
 * label and volume may not fit side by side.
 */
const Description = ({ product, isSuggestion }: { readonly product: CardProduct; readonly isSuggestion: boolean }) => (
  <>
    <ZOVText v4 textKey={product.description} numberOfLines={isSuggestion ? 2 : 3} style={styles.name} />
    <View style={[styles.marks, useHasLargeText() && styles.wrapped]}>
      <ZOVCardOffersLabel
        productPromotion={product.productPromotion}
        discountType={discountOf(product)}
        progressivePrice={product.progressivePriceList}
        style={{ containerLabel: styles.label }}
      />
      {!!product.attribute && <Attribute isWide text={product.attribute} />}
    </View>
    <View style={styles.prices}>
      <Stamps isInline product={product} />
      {isAvailable(product) && (
        <View style={styles.price}>
          <Limit limit={product.item_limit} />
          <Price size={16} from={product.from} to={product.to} />
        </View>
      )}
      <ExpiresTextMyDiscount promotion={product.productPromotion} />
    </View>
  </>
);

/** Product card of a horizontal list: a press opens the product, button and counter change the cart. */
export const ZOVCardProductHorizontal = memo(function ZOVCardProductHorizontal({ styleProps, ...card }: Props) {
  // `amount` decides both the mark on the picture and the control in the foot, so the two change
  // together.
  const { product, amount, deleted, isSuggestion, onPlus, onMinus, onPress } = useProductCard(card);
  // Announced here, since button and counter replace each other and neither could announce the change.
  const buy = () => {
    onPlus();
    // The button is there only while the quantity is 0, so the new quantity is 1.
    announceQuantity(1);
  };
  // Wraps only the counter's minus; its plus goes straight to `onPlus`, because the counter stays
  // in place when the quantity grows.
  const removeUnit = () => {
    onMinus();
    // `amount` is still the quantity before the press. At 1 the counter is about to give way to
    // the button, so 0 is announced here; going from 3 to 2 keeps the counter, and nothing is
    // announced here.
    if (amount === 1) announceQuantity(0);
  };
  return (
    <ZOVCard base style={styles.card}>
      <ZOVTouchable
        avoidOpacityOnScroll
        activeOpacity={0.6}
        onPress={onPress}
        accessibilityLabel={spokenCard(product)}
        testID={card.testID}
        style={styles.body}
      >
        <View style={styles.picture}>
          <ZOVImage source={{ uri: product.uri }} resizeMode="contain" style={styles.image} />
          {amount > 0 && <AddedIcon style={styles.added} />}
        </View>
        <Description product={product} isSuggestion={isSuggestion} />
      </ZOVTouchable>
      <View style={styles.foot}>
        {!isAvailable(product) ? (
          <ZOVText v4 bold center uppercase numberOfLines={2} textKey="common:out-of-stock" style={styles.outOfStock} />
        ) : amount > 0 ? (
          <ZOVCounter
            name={product.description ?? undefined}
            quantity={amount}
            onPlus={onPlus}
            onMinus={removeUnit}
            style={[styles.counter, styleProps?.counter]}
            quantityStyle={styles.quantity}
            iconStyle={styles.sign}
            iconWrapperStyle={styles.circle}
          />
        ) : (
          <ZOVButton
            secondary
            uppercase
            text="common:to-buy"
            color="$cozivoPrimaryColor"
            onPress={buy}
            containerStyle={styles.buy}
          />
        )}
      </View>
      {deleted && <Overlay onPress={() => onPlus()} />}
    </ZOVCard>
  );
}, isSameCard);

/**
 * The growing `body` takes up spare height, which keeps the foot at the bottom of cards taller
 * than their content. The minimum height of the foot stops it from shrinking around a one-line
 * note, which needs just 24 with its padding.
 */
const styles = createStyles(
  {
    card: { width: 216, minHeight: 280, flexGrow: 1, padding: 0 },
    body: { flexGrow: 1, padding: 12, paddingBottom: 4 },
    picture: { alignSelf: 'center', marginTop: 4 },
    image: { width: 80, height: 80 },
    added: { right: -16, backgroundColor: '$cozivoPrimaryColor' },
    name: { marginTop: 12, fontSize: 12, lineHeight: 16, color: '$graphiteV2Colors' },
    marks: { flexDirection: 'row', alignItems: 'stretch', gap: 4 },
    wrapped: { flexWrap: 'wrap', rowGap: 0 },
    label: { flexShrink: 1, paddingHorizontal: 6, justifyContent: 'center' },
    prices: { marginTop: 'auto', paddingTop: 4 },
    price: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
    foot: { minHeight: 48, paddingHorizontal: 12, paddingBottom: 8, justifyContent: 'center' },
    outOfStock: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
    buy: { margin: 0 },
    counter: { justifyContent: 'space-between' },
    quantity: { fontSize: 24, lineHeight: 32 },
    circle: {
      width: 32,
      height: 32,
      borderWidth: 1,
      borderColor: '$cozivoPrimaryColor',
      backgroundColor: '$secondaryBackgroundColor',
    },
    sign: { color: '$cozivoPrimaryColor' },
  },
  { image: { width: 60, height: 60 } },
);
