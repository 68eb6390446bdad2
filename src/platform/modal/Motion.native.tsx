/*
 * Plays entry motions with React Native's Animated. A single progress value runs from 0 to 1, and
 * opacity, shift and scale are all interpolated from it. The reduced motion setting is kept in a
 * variable of the module, which the effect reads when a motion starts.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Dimensions, Easing } from 'react-native';

import type { MotionProps } from './Motion';
import { motions } from './motions';

// Prefetched, since the system returns the setting asynchronously.
let isReduced = false;
const remember = (value: boolean) => void (isReduced = value);
// If the query fails, motion stays on.
AccessibilityInfo.isReduceMotionEnabled().then(remember, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', remember);

export const prefersReducedMotion = () => isReduced;

export function Motion({ play, durationMs = 250, delayMs = 0, style, ...others }: MotionProps) {
  // Starts at 0, so the first frame, drawn before the effect runs, already shows the starting
  // pose.
  const [progress] = useState(() => new Animated.Value(0));
  const { opacity, up, left, scale } = motions[play];

  useEffect(() => {
    // Rewinds for a replay when the name or timing changes, or goes straight to the end for
    // reduced motion.
    progress.setValue(isReduced ? 1 : 0);
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: isReduced ? 0 : durationMs,
      delay: isReduced ? 0 : delayMs,
      easing: Easing.out(Easing.poly(3)),
      useNativeDriver: true,
    });
    animation.start();
    return () => animation.stop();
  }, [progress, play, durationMs, delayMs]);

  const from = (start: number, end: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  const moving = {
    opacity: from(opacity[0], opacity[1]),
    transform: [
      { translateX: from(left, 0) },
      { translateY: from(up === 'all' ? Dimensions.get('window').height : up, 0) },
      { scale: from(scale, 1) },
    ],
  };
  // Placed last, so the motion overrides opacity and transform from the caller's style.
  return <Animated.View {...others} style={[style, moving]} />;
}
