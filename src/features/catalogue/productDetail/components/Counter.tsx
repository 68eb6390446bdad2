/*
 * Lets the customer change how many units of an offer are in the cart. One of four states is
 * rendered: nothing, a loader, an out-of-stock box, or the counter with optional shortcut
 * quantities below it. The component holds no state; the quantity comes from the parent, and
 * presses go back through `handleOnPlus` and `handleOnMinus`. Page styles are placed after the
 * local ones, so they take precedence.
 */
import { View } from 'react-native';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
import type { SellInfo } from '@/core/models/CategoryProduct';
import { ZOVFastSelection } from '@/features/catalogue/products/card/ZOVFastSelection';
import { ZOVCounter } from '@/features/checkout/cart/counter/ZOVCounter';
import { createStyles } from '@/theme/createStyles';

import { noStyles, type ProductDetailStyles } from './productDetailStyles';

/**
 * Replaces the counter, so with no stock there is no button left to press.
 */
const OutOfStockBox = () => (
  <View style={styles.soldOut}>
    <ZOVText v4 bold center textKey="productdetail:nostock" testID="detail-product" style={styles.soldOutText} />
  </View>
);

interface Props {
  /**
   * Only the stock is read, and only as present or not; it puts no upper limit on the counter
   * here.
   */
  readonly product: Pick<SellInfo, 'stock'>;
  readonly loading: boolean;
  readonly style?: ProductDetailStyles;
  /** Adds one unit when `amount` is undefined. */
  readonly handleOnPlus: (amount?: number) => void;
  /**
   * Takes no amount, unlike its counterpart: removal has no shortcut quantities.
   */
  readonly handleOnMinus: () => void;
  /** Without a cart the counter is hidden. */
  readonly cart: object | null | undefined;
  readonly showCounter?: boolean | undefined;
  /**
   * Displayed as it is. A press changes the number only once the parent passes a new one.
   */
  readonly productQuantityInCart: number;
  readonly fastSelectionQuantities?: readonly number[] | undefined;
}

/** Adds the offer to the cart and removes it. */
export function Counter({
  product,
  loading,
  style = noStyles,
  handleOnPlus,
  handleOnMinus,
  cart,
  showCounter = true,
  productQuantityInCart,
  fastSelectionQuantities = [],
}: Props) {
  // The order of the three checks matters. A hidden counter must not show a loader, and while
  // loading the stock isn't judged yet, so a product with stock 0 shows the loader first and the
  // out-of-stock box afterwards.
  if (!cart || !showCounter) return null;
  if (loading) return <ZOVLoader />;
  // Stock of 0, null and undefined all count as sold out.
  if (!product.stock) return <OutOfStockBox />;
  // The shortcuts hand their argument straight to `handleOnPlus`, where it is the amount to add,
  // while the plus button passes none. An empty list leaves the shortcuts out.
  return (
    <>
      <View style={[styles.card, style.actionsCard]}>
        <ZOVCounter
          quantity={productQuantityInCart}
          // Called without the press event, which would count as the amount.
          onPlus={() => handleOnPlus()}
          onMinus={() => handleOnMinus()}
          testIdPlus="checkout:product:product-detail:icon-plus"
          testIdMinus="checkout:product:detail-product:icon-minus"
          style={[styles.counter, style.actionsContainer]}
          quantityStyle={styles.quantity}
          quantityWrapperStyle={[styles.quantityBox, style.productQuantityWrapper]}
          touchableStyle={styles.touch}
          iconSize={26}
          iconStyle={style.actionIcon}
          iconWrapperStyle={[styles.circle, style.actionIconWrapper]}
          plusIconWrapperStyle={style.plusIconWrapperStyle}
          minusIconWrapperStyle={style.minusIconWrapperStyle}
        />
      </View>
      {fastSelectionQuantities.length > 0 && (
        <ZOVFastSelection quantities={fastSelectionQuantities} onPress={handleOnPlus} />
      )}
    </>
  );
}

/**
 * The circle's radius is half its side of 48, and the touch area has the same size. Change the
 * three numbers together.
 */
const styles = createStyles({
  card: { height: 80, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  counter: { gap: 32 },
  touch: { width: 48, height: 48 },
  circle: { width: 48, height: 48, borderRadius: 24 },
  quantityBox: { minWidth: 32, alignItems: 'center' },
  quantity: { fontSize: 22, lineHeight: 28 },
  soldOut: {
    marginTop: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: '$lightGrayV2Colors',
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
  },
  soldOutText: { fontSize: 18, lineHeight: 24, color: '$leadV2Colors' },
});
