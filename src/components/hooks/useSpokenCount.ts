import { useEffect, useEffectEvent } from 'react';

import { getText } from '@/core/getText';
import { screenReader } from '@/platform/screenReader/screenReader';

/** Announces a quantity to screen readers. */
export const announceQuantity = (quantity: number) =>
  screenReader.announce(
    getText(quantity === 1 ? 'cart:products:items:singular' : 'cart:products:items:plural', {
      itemsQuantity: quantity,
    }),
  );

/** Announces the length of a new list. Pages added by scrolling are silent. */
export function useSpokenCount(count: number, isFirstPage: boolean) {
  const announceCount = useEffectEvent(() => announceQuantity(count));
  useEffect(() => {
    if (isFirstPage) announceCount();
  }, [isFirstPage]);
}
