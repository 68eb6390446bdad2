/*
 * Plays named animations on a wrapping view with the browser's Web Animations API, on mount if
 * `enter` is set and later through the `play` handle on the ref.
 */
import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';

import { prefersReducedMotion } from '../modal/Motion';
import type { EffectProps } from './Effect';
import { type EffectName, effects, type Movement } from './effects';

/**
 * Leaves out what a movement lacks: swing's angle of 10 becomes `rotate(10deg)`, with no opacity.
 */
const keyframes = ({ opacity, scale, turn }: Movement) => ({
  ...(opacity && { opacity: [...opacity] }),
  ...(scale && { transform: scale.map((size) => `scale(${size})`) }),
  ...(turn && { transform: turn.map((angle) => `rotate(${angle}deg)`) }),
});

export function Effect({ ref, enter, delayMs = 0, style, children }: EffectProps) {
  const view = useRef<HostInstance>(null);
  const play = (name: EffectName, delay = 0) => {
    const element = view.current as unknown as HTMLElement | null;
    if (prefersReducedMotion()) return;
    const { durationMs: duration } = effects[name];
    // `backwards` applies the first keyframe during the delay, so bounceIn stays at opacity 0
    // until it starts.
    element?.animate?.(keyframes(effects[name]), { duration, delay, easing: 'ease-in-out', fill: 'backwards' });
  };
  useImperativeHandle(ref, () => ({ play }));
  // Runs before the browser paints, or the content would flash in its resting state.
  useLayoutEffect(() => {
    if (enter) play(enter, delayMs);
    // Plays only on mount.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
