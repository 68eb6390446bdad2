/*
 * Connects a cart line to its counter: `useLineCounter` turns presses into cart changes, and
 * `CardProduct` draws the result.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';

import { CardProduct } from './CardProduct';
import { useLineCounter } from './useLineCounter';

interface Props {
  readonly product: ScanAndGoProduct;
  readonly style?: StyleProp<ViewStyle>;
}

/** A line of the cart whose quantity can be changed. */
export function ZOVScanCardProduct({ product, style }: Props) {
  // The quantity shown is the cart's own, so it moves when the cart does, not on the press.
  const { plus, minus, isWaiting } = useLineCounter(product);
  return (
    <CardProduct
      product={product}
      amount={product.quantity}
      onPlus={plus}
      onMinus={minus}
      isWaiting={isWaiting}
      style={style}
    />
  );
}
