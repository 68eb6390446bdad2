/*
 * Animates a value from 1 to 0 over the given duration and draws it as a strip sliding out to the
 * left. It only shows the time: nothing is called at the end, so the closing itself has to be
 * timed elsewhere with the same duration.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly durationMs: number;
  /** The time starts again when this value changes. */
  readonly startedBy: unknown;
}

/** A bar that shrinks until the preview closes. */
export function TimeLeft({ durationMs, startedBy }: Props) {
  const { width } = useWindowDimensions();
  // The state initializer creates the animated value once, so it survives renders.
  const [left] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // A stopped animation leaves the value where it was, so a restart has to fill the bar first.
    left.setValue(1);
    const run = Animated.timing(left, {
      toValue: 0,
      duration: durationMs,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    run.start();
    return () => run.stop();
  }, [left, durationMs, startedBy]);

  // Returns after the hooks, which must run in the same order on each render.
  if (prefersReducedMotion()) return null;
  // Moving the strip instead of changing its width lets the native driver run the animation, as it
  // can't animate layout. With a width of 400 and a value of 0.25 the offset is -300, which leaves
  // 100 visible.
  const offset = left.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  return (
    <View aria-hidden style={layout.track}>
      <Animated.View style={[styles.strip, { transform: [{ translateX: offset }] }]} />
    </View>
  );
}

const layout = StyleSheet.create({
  track: { position: 'absolute', top: 0, left: 0, right: 0, height: 4, overflow: 'hidden' },
});
const styles = createStyles({ strip: { width: '100%', height: 4, backgroundColor: '$primaryColorV2Colors' } });
