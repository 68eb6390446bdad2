/*
 * Draws one product of an offer: picture, name and code, and in the shop also the price and the
 * cart control. The row keeps no state of its own. A press on CartControl comes back with an
 * addToCart callback, which the row passes up together with the product, so the owner of
 * onPressPurchase decides when the cart really changes. The owner likewise computes isBusy and
 * isWaiting, which go straight to CartControl.
 */
import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import type { OfferProduct } from '@/core/models/Offer';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { CartControl } from '../card/CartControl';

interface OfferProductRowProps {
  readonly product: OfferProduct;
  readonly isFirst: boolean;
  /** Shows the price and the cart control. */
  readonly isInShop: boolean;
  /** The offer is being activated for this product. */
  readonly isBusy: boolean;
  /** An offer is being activated, maybe another one. */
  readonly isWaiting: boolean;
  /**
   * The row never runs addToCart itself. Whoever handles the press has to call it, for instance
   * after activating the offer.
   */
  readonly onPressPurchase: (product: OfferProduct, addToCart: () => void) => void;
}

/** Row of a product that an offer covers. */
export const OfferProductRow = memo(function OfferProductRow({
  product,
  isFirst,
  isInShop,
  isBusy,
  isWaiting,
  onPressPurchase,
}: OfferProductRowProps) {
  // ecom may be absent, so each read of it below uses `?.`. CartControl then gets an undefined id
  // and stock, and Price falls back to 0.
  const { plu, name, image, ecom } = product;
  // Spoken in place of the visible label and code. Outside the shop the whole product block is a
  // single accessible element, while in the shop its parts stay separate.
  const spokenCode = getText('fidelity:guided-purchase:accessibility:detail:plu-code', { plu });
  return (
    <View style={[styles.row, !isFirst && styles.line]}>
      <View accessible={!isInShop} style={styles.product}>
        <ZOVImage source={{ uri: image }} resizeMode="contain" style={styles.picture} />
        <View style={styles.texts}>
          <ZOVText v4 textKey={name} numberOfLines={2} style={styles.name} />
          <ZOVText
            v4
            textKey={`${getText('fidelity:guided-purchase:promotion-detail:plu-code:label')}${plu}`}
            accessibilityLabel={spokenCode}
            style={styles.code}
          />
        </View>
      </View>
      {isInShop && (
        <View style={styles.shop}>
          <Price price={ecom?.price} originalPrice={ecom?.originalPrice} />
          <View style={styles.control}>
            <CartControl
              product={{ id: ecom?.id, stock: ecom?.stock, sku: plu, totalPrice: ecom?.price, description: name }}
              onPressPurchase={(addToCart) => onPressPurchase(product, addToCart)}
              isBusy={isBusy}
              isWaiting={isWaiting}
            />
          </View>
        </View>
      )}
    </View>
  );
});

/**
 * The default covers undefined only, so a product without a price shows the formatted value of 0.
 */
function Price({ price = 0, originalPrice }: { price?: number | undefined; originalPrice?: number | undefined }) {
  // Both limits are strict: at a width of 360 a price of 1000 gets the small style, but 999 does
  // not, nor does 1000 at a width of 370.
  const isSmall = useWindowDimensions().width < 370 && price > 999;
  // The `!!` matters for an original price of 0: a bare `0 && ...` would yield the number 0, which
  // React Native can't render outside a text element.
  return (
    <View style={styles.price}>
      {!!originalPrice && (
        <View style={styles.oldPrice}>
          <ZOVText v4 textKey="promotion:price:from" style={styles.code} />
          <ZOVText v4 textKey={Money.reais(originalPrice)} style={[styles.code, styles.struck]} />
        </View>
      )}
      <ZOVText
        v4
        semiBold
        textKey="promotion-detail:price:to"
        textParams={{ price: Money.reais(price) }}
        style={isSmall ? styles.smallPrice : styles.newPrice}
      />
    </View>
  );
}

const styles = createStyles({
  row: { minHeight: 64, justifyContent: 'center', paddingVertical: 8 },
  line: { borderTopWidth: 1, borderTopColor: '$aluminumV2Colors' },
  product: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 40, height: 40 },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  code: { fontSize: 12, lineHeight: 16, color: '$mutedFontColor' },
  struck: { textDecorationLine: 'line-through' },
  shop: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 8 },
  price: { flex: 1 },
  oldPrice: { flexDirection: 'row' },
  newPrice: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  smallPrice: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  control: { width: 136 },
});
