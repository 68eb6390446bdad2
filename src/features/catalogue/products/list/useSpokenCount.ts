import { useEffect, useEffectEvent } from 'react';

import { announceQuantity } from '@/features/checkout/cart/counter/ZOVCounter';

/** Reads out how many products a new list begins with; those that a scroll adds come by themselves. */
export function useSpokenCount(count: number, isFirstPage: boolean) {
  const say = useEffectEvent(() => announceQuantity(count));
  useEffect(() => {
    if (isFirstPage) say();
  }, [isFirstPage]);
}
