/*
 * Leaves the fading to a CSS animation. `alternate` plays every second run backwards, so
 * `durationMs` covers one direction: with 500, a full pulse takes 1000 ms.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { PulseProps } from './Pulse';

export const Pulse = ({ style, durationMs }: PulseProps) => (
  <View style={[style, styles.pulse, { animationDuration: `${durationMs}ms` } as ViewStyle]} />
);

const styles = StyleSheet.create({
  // react-native-web supports keyframes, but React Native's types don't have them.
  pulse: {
    animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
});
