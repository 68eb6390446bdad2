/*
 * Stacks a scrolling area over the scan button, which stays in place. The start picture replaces
 * the lines when the cart is empty or the mode is SCAN_GO; if currentMode is left out, isEmpty
 * alone decides.
 */
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import type { GroupedLines } from '@/features/scan/scanCart/CartReducer';

import { Camera } from './Camera';
import { Products } from './Products';
import { Start } from './Start';

interface Props {
  readonly orderedCurrentCart: GroupedLines;
  readonly isEmpty: boolean;
  readonly currentMode?: ZOVScanGoModes | null;
}

/** The scanned products, with a button to scan the next one. */
export const Cart = ({ orderedCurrentCart, isEmpty, currentMode }: Props) => (
  <>
    <ZOVScrollView>
      {isEmpty || currentMode === ZOVScanGoModes.SCAN_GO ? <Start /> : <Products products={orderedCurrentCart} />}
    </ZOVScrollView>
    <Camera />
  </>
);
