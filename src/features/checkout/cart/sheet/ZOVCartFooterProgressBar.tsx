/*
 * Runs a short bar along the top of the cart's bar again and again until it is unmounted.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { createStyles } from '@/theme/createStyles';

const WIDTH = 120;
const SWEEP_MS = 1000;

/** Shown on the bar while the cart changes. */
export function ZOVCartFooterProgressBar({ color }: { readonly color: StyleProp<ViewStyle> }) {
  const { width } = useWindowDimensions();
  // Starts one bar's width left of the edge, fully hidden: on a window 400 wide it travels from
  // -120 to 400.
  const [offset] = useState(() => new Animated.Value(-WIDTH));
  // The end of the sweep is the window's width, so turning the device stops the loop and starts
  // one with the new end.
  useEffect(() => {
    const easing = Easing.bezier(0.42, 0, 1, 1);
    const useNativeDriver = Platform.OS !== 'web';
    const sweep = Animated.loop(
      Animated.timing(offset, { toValue: width, duration: SWEEP_MS, easing, useNativeDriver }),
    );
    sweep.start();
    return () => sweep.stop();
  }, [offset, width]);
  return (
    <View style={styles.strip}>
      <Animated.View style={[styles.bar, color, { transform: [{ translateX: offset }] }]} />
    </View>
  );
}

const styles = createStyles({
  strip: { position: 'absolute', top: 0, left: 0, right: 0, height: 3, pointerEvents: 'none' },
  bar: { width: WIDTH, height: 3 },
});
