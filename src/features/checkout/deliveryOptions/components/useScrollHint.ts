import { type ComponentRef, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';

const TO_END_MS = 1000;
const BACK_MS = 1600;

/**
 * Scrolls to the end and back once to show that there is more below, unless the customer scrolls first. The time counts
 * from `isReady`: choices that have just appeared must not run away.
 */
export function useScrollHint(isReady: boolean) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  const hasPlayed = useRef(false);
  const stop = () => timers.current.forEach(clearTimeout);
  useEffect(() => {
    if (!isReady || hasPlayed.current || prefersReducedMotion()) return undefined;
    timers.current = [
      setTimeout(() => {
        hasPlayed.current = true;
        scroll.current?.scrollToEnd({ animated: true });
      }, TO_END_MS),
      setTimeout(() => scroll.current?.scrollTo({ y: 0, animated: true }), BACK_MS),
    ];
    return stop;
  }, [isReady]);
  return { ref: scroll, onScrollBeginDrag: stop, onTouchStart: stop };
}
