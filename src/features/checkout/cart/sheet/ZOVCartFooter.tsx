/*
 * Draws the head of the cart's sheet, the bar that stays visible while the sheet is closed. Two
 * layers lie on top of each other, the count with the total and the title with its chevron, and
 * the sheet's position fades one into the other without a render. The figures come from the store,
 * and while the cart changes a progress bar runs along the top. One press handler serves both
 * states; the parent swaps it.
 */
import { useMemo, useState } from 'react';
import { Animated, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { getStoreTheme } from '@/core/shop/storeTheme';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { selectAreProductsComing, selectBasketGroup, selectShownUnits } from '../selectors';
import { CART_FOOTER_HEIGHT, useCartEdges } from './footerHeight';
import { ZOVCartFooterProgressBar } from './ZOVCartFooterProgressBar';

interface Props {
  readonly isOpen: boolean;
  readonly onPress: () => void;
  /** Position of the sheet, from 0 (open) to 1 (closed). */
  readonly position: Animated.Value;
}

/**
 * Maps the sheet's position to an opacity; the two ranges pair up value by value and need the same
 * length.
 */
const fade = (position: Animated.Value, inputRange: number[], outputRange: number[]) => ({
  opacity: position.interpolate({ inputRange, outputRange }),
});

/** Item count and total of the closed cart, or the header of the open one. */
export function ZOVCartFooter({ isOpen, onPress, position }: Props) {
  const cart = useAppSelector(selectBasketGroup);
  // Gives a plain boolean, so this selector causes a render only when it flips, not at each new
  // quantity. A single entry in `shownQuantities` is enough to count as a change.
  const isChanging = useAppSelector(
    ({ cart: { isLoading, isAdding, shownQuantities } }) =>
      isLoading || isAdding || Object.keys(shownQuantities).length > 0,
  );
  const { dragBarCart } = getStoreTheme(useAppSelector(selectCurrentRunning) ?? undefined);
  const count = useAppSelector(selectShownUnits);
  // `||` also passes over 0: a promotional total of 0 with a total of 50 gives 50, and without a
  // cart the amount is 0.
  const amount = cart?.totalPricePromotion || cart?.totalPrice || 0;
  // Only the response tells what the first products cost.
  const total = useAppSelector(selectAreProductsComing) && isChanging && !amount ? '' : Money.reais(amount);
  // Goes only into the accessibility label; the visible layer shows the bare number.
  const items = getText(count === 1 ? 'cart:products:items:singular' : 'cart:products:items:plural', {
    itemsQuantity: count,
  });
  const { bottom } = useCartEdges();
  // Created once, so that `layers` can stay memoised; a different `position` passed later would
  // not be picked up. Halfway, at 0.5, the header has fallen to 0.2 and the closed layer is still
  // invisible: that one appears between 0.85 and 1 and reaches half strength at 0.925.
  const [openOpacity] = useState(() => fade(position, [0, 0.5, 1], [1, 0.2, 0]));
  const [closedOpacity] = useState(() => fade(position, [0, 0.85, 1], [0, 0, 1]));
  // Memoised: each change of the cart shows and hides the progress bar, also on the covered screens.
  const layers = useMemo(
    () => (
      <>
        <Animated.View style={[styles.layer, styles.head, openOpacity]}>
          <ZOVIcon name="chevron-down" size={30} style={[styles.chevron, styles.ink]} />
          <ZOVText v4 semiBold accessible={false} textKey="common:cart" style={[styles.title, styles.ink]} />
        </Animated.View>
        <Animated.View style={[styles.layer, closedOpacity]}>
          <View style={[styles.handle, dragBarCart]} testID="cart-icon" />
          <View style={styles.row}>
            <View style={styles.count}>
              <ZOVIcon name="shopping-cart" size={21} style={styles.ink} />
              <ZOVText v4 accessible={false} textKey={count} style={[styles.title, styles.ink]} />
            </View>
            <ZOVText v4 bold accessible={false} textKey={total} style={[styles.total, styles.ink]} />
          </View>
        </Animated.View>
      </>
    ),
    [openOpacity, closedOpacity, dragBarCart, count, total],
  );
  // The label speaks for the whole bar, which is why the texts in the layers are marked as not
  // accessible.
  return (
    <>
      <ZOVTouchable
        activeOpacity={1}
        onPress={onPress}
        accessibilityLabel={isOpen ? 'common:cart' : `${getText('common:cart')}, ${items}, ${total}`}
        accessibilityState={{ expanded: isOpen, busy: isChanging }}
        testID="checkout:home:cartFooter"
        style={styles.bar}
      >
        {layers}
        {isChanging && <ZOVCartFooterProgressBar color={dragBarCart} />}
      </ZOVTouchable>
      {/* Extends the closed bar's colour to the edge of the screen. */}
      <Animated.View style={[styles.band, { height: bottom }, closedOpacity]} />
    </>
  );
}

/**
 * The band lies outside the bar, whose hidden overflow would cut it off, and starts right at its
 * lower edge. It lets presses through to what lies beneath.
 */
const styles = createStyles({
  bar: { height: CART_FOOTER_HEIGHT, overflow: 'hidden', backgroundColor: '$defaultFooterColor' },
  band: {
    position: 'absolute',
    top: CART_FOOTER_HEIGHT,
    right: 0,
    left: 0,
    backgroundColor: '$defaultFooterColor',
    pointerEvents: 'none',
  },
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  head: { alignItems: 'center', justifyContent: 'center' },
  chevron: { position: 'absolute', left: 10, top: 12 },
  handle: { alignSelf: 'center', width: 40, height: 4, marginTop: 6, borderRadius: 2 },
  row: {
    flex: 1,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  count: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'] },
  total: { fontSize: 16, lineHeight: 24, fontVariant: ['tabular-nums'] },
  ink: { color: '$tertiaryFontColor' },
});
