import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { PulseProps } from './Pulse';

export const Pulse = ({ style, durationMs }: PulseProps) => (
  <View style={[style, styles.pulse, { animationDuration: `${durationMs}ms` } as ViewStyle]} />
);

const styles = StyleSheet.create({
  // Keyframes are known to react-native-web, but not to React Native's types.
  pulse: {
    animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
});
