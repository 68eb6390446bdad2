import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';

import { prefersReducedMotion } from '../modal/Motion';
import type { LoopProps, Round } from './Loop';

const EASE_IN = 'cubic-bezier(0.42, 0, 1, 1)';

/** Converts a round to CSS transforms. */
function stepsOf({ x = [], y = [], turn = [] }: Round) {
  const count = Math.max(x.length, y.length, turn.length);
  return Array.from(
    { length: count },
    (_, at) => `translate(${x[at] ?? 0}px, ${y[at] ?? 0}px) rotate(${turn[at] ?? 0}deg)`,
  );
}

export function Loop({ round, ...others }: LoopProps) {
  const view = useRef<HostInstance>(null);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    const transform = stepsOf(round);
    if (prefersReducedMotion()) {
      element?.style.setProperty('transform', transform[Math.floor(transform.length / 2)] ?? '');
      return undefined;
    }
    const animation = element?.animate?.(
      { transform },
      { duration: round.durationMs, iterations: Infinity, easing: round.isSlowAtFirst ? EASE_IN : 'linear' },
    );
    // Cancelling an animation rejects this promise.
    animation?.finished.catch(() => {});
    return () => animation?.cancel();
  }, [round]);
  return <View ref={view} {...others} />;
}
