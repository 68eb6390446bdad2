import { useEffect, useEffectEvent } from 'react';

import { getText } from '@/core/getText';
import { screenReader } from '@/platform/screenReader/screenReader';

/** For who doesn't see the figure. */
export const announceQuantity = (quantity: number) =>
  screenReader.announce(
    getText(quantity === 1 ? 'cart:products:items:singular' : 'cart:products:items:plural', {
      itemsQuantity: quantity,
    }),
  );

/** Reads out how much a new list begins with; what a scroll adds comes by itself. */
export function useSpokenCount(count: number, isFirstPage: boolean) {
  const announceCount = useEffectEvent(() => announceQuantity(count));
  useEffect(() => {
    if (isFirstPage) announceCount();
  }, [isFirstPage]);
}
