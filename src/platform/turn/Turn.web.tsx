import { StyleSheet, View, type ViewStyle } from 'react-native';

import { prefersReducedMotion } from '../modal/Motion';
import type { TurnProps } from './Turn';

/** Animated by CSS transitions. */
export function Turn({ front, back, isTurned, ...others }: TurnProps) {
  const side = (degrees: number) => [
    StyleSheet.absoluteFill,
    { backfaceVisibility: 'hidden', transform: [{ perspective: 2000 }, { rotateY: `${degrees}deg` }] } as const,
    !prefersReducedMotion() && turning,
  ];
  return (
    <View {...others}>
      <View aria-hidden={isTurned} style={side(isTurned ? 180 : 0)}>
        {front}
      </View>
      <View aria-hidden={!isTurned} style={side(isTurned ? 360 : 180)}>
        {back}
      </View>
    </View>
  );
}

// react-native-web supports transitions, but React Native's types don't have them.
const turning = {
  transitionProperty: 'transform',
  transitionDuration: '500ms',
  transitionTimingFunction: 'cubic-bezier(0.3, 1.3, 0.5, 1)',
} as ViewStyle;
