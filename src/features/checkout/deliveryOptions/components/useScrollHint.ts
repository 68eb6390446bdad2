import { type ComponentRef, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';

const START_MS = 1000;
const BACK_MS = 600;

/**
 * Scrolls to the end and back once to show that there is more below, unless the customer scrolls first. The time counts
 * from `isReady`: choices that have just appeared must not run away.
 */
export function useScrollHint(isReady: boolean) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const isOver = useRef(false);
  const back = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = () => {
    isOver.current = true;
    clearTimeout(back.current);
  };
  useEffect(() => {
    if (!isReady || prefersReducedMotion()) return undefined;
    const start = setTimeout(() => {
      if (isOver.current) return;
      isOver.current = true;
      scroll.current?.scrollToEnd({ animated: true });
      back.current = setTimeout(() => scroll.current?.scrollTo({ y: 0, animated: true }), BACK_MS);
    }, START_MS);
    return () => clearTimeout(start);
  }, [isReady]);
  return { ref: scroll, onScrollBeginDrag: stop, onTouchStart: stop };
}
