/*
 * Shows the added product in a card at the foot of the camera, or a spinner until there is a
 * product with a uri field. Presses on the counter go to the cart through useLineCounter, and the
 * new quantity comes back as a new product prop. Two clocks run side by side: the saga's delay,
 * which closes the preview, and the bar, which only displays it. Every action that restarts the
 * one therefore needs a matching change for the other.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFootButton } from '@/components/buttons/useFootButton';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { CART_FOOTER_HEIGHT } from '@/features/scan/scanCart/bars/ZOVScanCartFooterBar';
import { useLineCounter } from '@/features/scan/scanCart/lines/useLineCounter';
import { isUsingKeyboard } from '@/platform/focus/keepFocus';
import { screenReader } from '@/platform/screenReader/screenReader';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { onChangeQuantity, setPreviewFocused } from '../actions';
import { PREVIEW_MS } from '../previewTime';
import { CameraCardProduct } from './CameraCardProduct';
import { TimeLeft } from './TimeLeft';

/** The product preview over the camera; while the product is being added, a spinner of the same height. */
export function ZOVCameraCardProduct({ product }: { readonly product?: ScanAndGoProduct | null }) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  // Zero until the first layout; the expression below then passes 0 instead of the height of the
  // cart footer and the inset alone.
  const [height, setHeight] = useState(0);
  // Keeps toasts off the counter.
  useFootButton(height && height + CART_FOOTER_HEIGHT + bottom);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onFocus={() => isUsingKeyboard() && dispatch(setPreviewFocused(true))}
      onBlur={() => dispatch(setPreviewFocused(false))}
      style={styles.card}
    >
      {product && 'uri' in product ? (
        <Preview product={product} />
      ) : (
        <View style={styles.waiting}>
          <ZOVLoader color="$primaryColorV2Colors" />
        </View>
      )}
    </View>
  );
}

/**
 * A component of its own, so that its hooks run only when there is a product to count and
 * announce.
 */
function Preview({ product }: { readonly product: ScanAndGoProduct }) {
  const dispatch = useAppDispatch();
  const { plus, minus, isWaiting } = useLineCounter(product);
  // With the keyboard's focus inside, the saga doesn't count down, so the bar is removed. When
  // focus leaves, the bar mounts again at full length while the saga starts a new delay.
  const isFocused = useAppSelector(({ scanProduct }) => scanProduct.isPreviewFocused);
  // Counts presses so that the bar restarts at once, even before the cart answers with another
  // quantity.
  const [presses, setPresses] = useState(0);
  const { name, unitPrice, unitPricePromotion } = product;
  // A promotional price that is missing or zero gives way to the unit price. The quantity isn't
  // part of the text, so pressing plus doesn't announce the product again.
  const added = `${name}, ${Money.reais(unitPricePromotion || unitPrice)}`;
  // Reads the added product to customers who don't see the preview.
  useEffect(() => screenReader.announce(added), [added]);
  // Wraps a counter press so that both clocks start again: the action restarts the saga's delay
  // and the press count restarts the bar. Without either of them the bar and the closing would
  // drift apart.
  const keepOpen = (press: () => void) => () => {
    dispatch(onChangeQuantity());
    setPresses(presses + 1);
    press();
  };
  return (
    <>
      {!isFocused && <TimeLeft durationMs={PREVIEW_MS} startedBy={`${product.id} ${product.quantity} ${presses}`} />}
      <CameraCardProduct
        product={product}
        amount={product.quantity}
        onPlus={keepOpen(plus)}
        onMinus={keepOpen(minus)}
        isWaiting={isWaiting}
      />
    </>
  );
}

const styles = createStyles({
  card: {
    minHeight: 127,
    justifyContent: 'center',
    paddingTop: 20,
    paddingHorizontal: 16,
    paddingBottom: 12,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: '$secondaryBackgroundColor',
  },
  waiting: { alignItems: 'center' },
});
