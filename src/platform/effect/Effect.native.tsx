/*
 * Plays named effects by running one progress value per effect from 0 to 1. The values are created
 * once per mounted view and mapped to opacity, scale and rotation, so mounting and the `play`
 * handle drive the same style.
 */
import { useEffect, useImperativeHandle, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { prefersReducedMotion } from '../modal/Motion';
import type { EffectProps } from './Effect';
import { type EffectName, effects } from './effects';

/**
 * Three values are placed at 0, 0.5 and 1. At least two are needed, since one would divide by
 * zero.
 */
const steps = (count: number) => Array.from({ length: count }, (_, step) => step / (count - 1));
const follow = <T extends number | string>(progress: Animated.Value, values: readonly T[]) =>
  progress.interpolate({ inputRange: steps(values.length), outputRange: [...values] as number[] });

/** Creates a progress value for each effect; 1 is the resting state. */
function createMoves(enter?: EffectName) {
  // The entering effect begins at 0, so the first render already shows its start.
  const clock = (name: EffectName) => new Animated.Value(enter === name && !prefersReducedMotion() ? 0 : 1);
  const clocks = { bounceIn: clock('bounceIn'), flash: clock('flash'), swing: clock('swing') };
  const { bounceIn, flash, swing } = effects;
  // Multiplying lets both effects change the opacity at once.
  const style = {
    opacity: Animated.multiply(follow(clocks.bounceIn, bounceIn.opacity), follow(clocks.flash, flash.opacity)),
    transform: [
      { scale: follow(clocks.bounceIn, bounceIn.scale) },
      {
        rotate: follow(
          clocks.swing,
          swing.turn.map((angle) => `${angle}deg`),
        ),
      },
    ],
  };
  const play = (name: EffectName, delay = 0) => {
    if (prefersReducedMotion()) return;
    // Starts from the beginning even if the effect is still running; during a delay its first
    // values are shown.
    clocks[name].setValue(0);
    const { durationMs: duration } = effects[name];
    const easing = Easing.inOut(Easing.ease);
    Animated.timing(clocks[name], { toValue: 1, duration, delay, easing, useNativeDriver: true }).start();
  };
  return { style, play };
}

export function Effect({ ref, enter, delayMs = 0, style, children }: EffectProps) {
  const [moves] = useState(() => createMoves(enter));
  useImperativeHandle(ref, () => ({ play: (name) => moves.play(name) }), [moves]);
  useEffect(() => {
    if (enter) moves.play(enter, delayMs);
    // Plays only on mount.
    // oxlint-disable-next-line react/exhaustive-deps
  }, []);

  // The moves come last, so they override an opacity or transform in `style`.
  return <Animated.View style={[style, moves.style]}>{children}</Animated.View>;
}
