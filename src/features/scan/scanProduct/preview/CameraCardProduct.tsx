/*
 * Lays out one product with its picture, name, price and quantity counter. It holds no state: the
 * quantity and both press handlers come from the parent, so a press changes nothing here until the
 * parent passes a new amount.
 */
import { View } from 'react-native';

import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';
import { LargeCounter } from '@/features/scan/frame/LargeCounter';
import { OfferLabel } from '@/features/scan/frame/OfferLabel';
import { Price } from '@/features/scan/frame/Price';
import { createStyles } from '@/theme/createStyles';

/**
 * The card trusts its parent to keep these values in step with the cart.
 */
interface Props {
  readonly product: ScanAndGoProduct;
  /**
   * The number shown in the counter; the card doesn't read the quantity of the product itself.
   */
  readonly amount: number;
  readonly onPlus: () => void;
  /**
   * Called for each press on minus, also at a quantity of one if the counter lets it through; what
   * happens to the line then is up to the parent.
   */
  readonly onMinus: () => void;
  /**
   * Handed to the counter unchanged, and may be left out.
   */
  readonly isWaiting?: boolean;
}

/** The product that was just added. */
export const CameraCardProduct = ({ product, amount, onPlus, onMinus, isWaiting }: Props) => (
  <View style={styles.row}>
    <View>
      <ZOVImage source={{ uri: product.uri ?? '' }} resizeMode="contain" style={styles.picture} />
      <View style={styles.tick}>
        <ZOVIcon name="check" size={16} style={styles.tickIcon} />
      </View>
    </View>
    <View style={styles.words}>
      <ZOVText v4 semiBold numberOfLines={3} textKey={product.name} style={styles.name} />
      <View style={styles.buy}>
        <View style={styles.price}>
          <OfferLabel product={product} />
          <Price from={product.unitPrice} to={product.unitPricePromotion} />
        </View>
        <View style={styles.counter}>
          <LargeCounter
            name={product.name ?? undefined}
            quantity={amount}
            onPlus={onPlus}
            onMinus={onMinus}
            isWaiting={isWaiting}
          />
        </View>
      </View>
    </View>
  </View>
);

/**
 * The words take the width that the picture leaves, and inside them the price may shrink or the
 * counter may wrap to a second line. The tick is a circle because its radius of 14 is half its
 * size of 28; its negative offsets let it stick out 4 above and 6 to the right of the picture.
 */
const styles = createStyles({
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 78, height: 78 },
  tick: {
    position: 'absolute',
    top: -4,
    right: -6,
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: '$secondaryBackgroundColor',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$primaryColorV2Colors',
  },
  tickIcon: { color: '$tertiaryFontColor' },
  words: { flex: 1 },
  name: { fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  buy: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: 8,
  },
  price: { flexShrink: 1 },
  // Keeps the counter on the right, close to the thumb, also if it wraps.
  counter: { marginLeft: 'auto', marginRight: -4 },
});
