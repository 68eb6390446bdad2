import { type ComponentRef, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';

const TO_END_MS = 1000;
const BACK_MS = 1600;

/** Scrolls to the end and back once to show that there is more below, unless the customer scrolls first. */
export function useScrollHint() {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  const stop = () => timers.current.forEach(clearTimeout);
  useEffect(() => {
    if (prefersReducedMotion()) return undefined;
    timers.current = [
      setTimeout(() => scroll.current?.scrollToEnd({ animated: true }), TO_END_MS),
      setTimeout(() => scroll.current?.scrollTo({ y: 0, animated: true }), BACK_MS),
    ];
    return stop;
  }, []);
  return { ref: scroll, onScrollBeginDrag: stop, onTouchStart: stop };
}
