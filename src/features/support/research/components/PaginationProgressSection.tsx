/*
 * Animates a bar from its current fill to the given percentage.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, View } from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';

/** Progress bar of the survey. `value` is a percentage. */
export function PaginationProgressSection({ value }: { readonly value: number }) {
  // The initializer runs once, so the same animated value survives re-renders and each change
  // continues from the fill already reached.
  const [filled] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Limits the fraction to 0 to 1: 60 becomes 0.6 and 120 becomes 1. The bar is scaled instead
    // of resized because the native driver can animate transforms but not width. Reduced motion
    // makes the change immediate.
    const animation = Animated.timing(filled, {
      toValue: Math.min(Math.max(value / 100, 0), 1),
      duration: prefersReducedMotion() ? 0 : 400,
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start();
    // Stops a running animation before the next one starts or the component unmounts.
    return () => animation.stop();
  }, [filled, value]);
  return (
    <View aria-hidden style={styles.track}>
      <Animated.View style={[styles.bar, { transform: [{ scaleX: filled }] }]} />
    </View>
  );
}

const styles = createStyles({
  track: { height: 3, borderRadius: 2, overflow: 'hidden', backgroundColor: '$defaultBorderColor' },
  bar: { height: 3, transformOrigin: 'left', backgroundColor: '$primaryColor' },
});
