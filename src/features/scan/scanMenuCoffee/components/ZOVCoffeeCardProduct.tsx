/*
 * Shows one coffee product as a card with picture, name, price and a counter that changes its
 * quantity in the cart. The quantity isn't kept here: the counter gets a selector that reads it
 * from the scan cart. Adding goes by the product's barcode and shows a loading state, while
 * removing goes by id and SKU through the throttled minus action. The combo flag changes only the
 * size of the picture and the lines allowed for the name.
 */
import { useCallback, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVImage } from '@/components/media/ZOVImage';
import { Reais } from '@/components/text/Reais';
import { ZOVText } from '@/components/text/ZOVText';
import type { MenuCoffeeProduct } from '@/core/models/MenuCoffeeProduct';
import { type RootState, useAppDispatch } from '@/core/state';
import { useThrottlePlusMinusActions } from '@/features/checkout/cart/counter/useThrottlePlusMinusActions';
import { ZOVCounterWithButton } from '@/features/checkout/cart/counter/ZOVCounterWithButton';
import { LargeCounter } from '@/features/scan/frame/LargeCounter';
import { addProductByCode, removeProductUnit } from '@/features/scan/scanCart/actions';
import { selectScanCart } from '@/features/scan/scanCart/selectors';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly product: MenuCoffeeProduct;
  /** A combo has a larger picture and a longer name. */
  readonly combo: boolean;
  readonly style?: StyleProp<ViewStyle>;
}

const noop = () => {};

/** A product of the coffee counter, which is added with a press instead of a scan. */
export function ZOVCoffeeCardProduct({ product, combo, style }: Props) {
  const { id, sku, ean, uri, description, unitPrice } = product;
  const dispatch = useAppDispatch();
  const [loading, setLoading] = useState(false);
  // Both SKUs are compared as strings, so 123 in the cart matches "123" in the menu. No cart, no
  // list or no matching line counts as 0. The callback changes only with the SKU, which gives the
  // counter a stable selector.
  const quantityInCart = useCallback(
    (state: RootState) =>
      selectScanCart(state)?.productList?.find((line) => String(line.sku) === String(sku))?.quantity ?? 0,
    [sku],
  );
  // The action gets the id as a number, and `void` drops the result of the dispatch. Being
  // memoized, the callback stays the same between renders until the product changes.
  const remove = useCallback(
    (quantity: number) => void dispatch(removeProductUnit({ id: Number(id), sku, quantity })),
    [dispatch, id, sku],
  );
  // Only the minus side is taken from the hook. Its plus callback does nothing, because `add`
  // below handles adding.
  const { minus } = useThrottlePlusMinusActions(noop, remove);
  const add = () => {
    setLoading(true);
    // The action receives `setLoading` itself, so the loading state raised above can be ended from
    // there once the work is done.
    dispatch(addProductByCode(ean, setLoading));
  };

  // `useHasLargeText` is a hook called inside the style list. It must stay to the left of `&&`,
  // where it runs on every render. The caller's `style` comes last and so overrides the card's own
  // width.
  return (
    <ZOVCard
      base
      role="group"
      aria-label={description}
      style={[styles.card, useHasLargeText() && styles.wideCard, style]}
    >
      <ZOVImage source={{ uri }} resizeMode="contain" style={combo ? styles.comboPicture : styles.picture} />
      <ZOVText v4 numberOfLines={combo ? 4 : 3} textKey={description} style={styles.name} />
      <View style={styles.foot}>
        <Reais value={unitPrice} size={20} style={styles.price} />
        <ZOVCounterWithButton
          selectorFunction={quantityInCart}
          onPlus={add}
          onMinus={minus}
          loading={loading}
          buttonStyle={styles.button}
          Counter={LargeCounter}
        />
      </View>
    </ZOVCard>
  );
}

/**
 * Cards have a fixed width, 205 or 230 with large text, so they can stand side by side in a
 * horizontal row.
 */
const styles = createStyles({
  card: { width: 205, alignItems: 'center' },
  wideCard: { width: 230 },
  picture: { width: 94, height: 94 },
  comboPicture: { width: 118, height: 118 },
  name: { alignSelf: 'stretch', marginVertical: 8, fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  // Aligns the buttons of a row.
  foot: { alignSelf: 'stretch', marginTop: 'auto' },
  price: { marginBottom: 12 },
  button: { minHeight: 48, margin: 0 },
});
