/*
 * Loops the opacity from 0 to 1 and back on the native driver. A new duration stops the running
 * loop and starts another on the same value.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import type { PulseProps } from './Pulse';

export function Pulse({ style, durationMs }: PulseProps) {
  // Kept in state so that renders don't replace the value that the loop is driving.
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const go = (toValue: number) => Animated.timing(opacity, { toValue, duration: durationMs, useNativeDriver: true });
    const pulse = Animated.loop(Animated.sequence([go(1), go(0)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity, durationMs]);

  return <Animated.View style={[style, { opacity }]} />;
}
