import { useEffect, useEffectEvent } from 'react';

import { getText } from '@/core/getText';
import { screenReader } from '@/platform/screenReader/screenReader';

export const countText = (count: number) =>
  getText(count === 1 ? 'cart:products:items:singular' : 'cart:products:items:plural', { itemsQuantity: count });

/** Announces a quantity to screen readers. */
export const announceQuantity = (quantity: number) => screenReader.announce(countText(quantity));

/** Announces the length of a new list. Pages added by scrolling are silent. */
export function useSpokenCount(count: number, isFirstPage: boolean) {
  const announceCount = useEffectEvent(() => announceQuantity(count));
  useEffect(() => {
    if (isFirstPage) announceCount();
  }, [isFirstPage]);
}
