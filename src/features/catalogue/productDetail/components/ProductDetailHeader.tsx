/*
 * Draws a close button that reports presses to its caller and takes the icon's look from the
 * shop's styles. `headerLeft` wraps the same component in a plain function with positional
 * arguments, for callers that need an element from a call.
 */
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { createStyles } from '@/theme/createStyles';

import type { ProductDetailStyles } from './productDetailStyles';

interface Props {
  readonly onPress: () => void;
  readonly style: ProductDetailStyles;
}

/** Close button for the shops that draw their own header. */
export const ProductDetailHeader = ({ onPress, style }: Props) => (
  <ZOVTouchable onPress={onPress} accessibilityLabel="accessibility:close-button" style={styles.close}>
    <ZOVIcon name="close" size={16} style={style.closeIcon} />
  </ZOVTouchable>
);
ProductDetailHeader.headerLeft = (onPress: () => void, style: ProductDetailStyles) => (
  <ProductDetailHeader onPress={onPress} style={style} />
);

/**
 * The 55 by 55 box gives the icon of 16 a larger area to press.
 */
const styles = createStyles({ close: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' } });
