import { View, type ViewStyle } from 'react-native';

import { prefersReducedMotion } from '../modal/Motion';
import type { GlideProps } from './Glide';

export function Glide({ x = 0, y = 0, opacity = 1, style, ...others }: GlideProps) {
  // What can't be seen must not take the focus either, nor what lies on a hidden screen.
  const visibility = opacity === 0 ? 'hidden' : 'inherit';
  const place = { opacity, visibility, transform: [{ translateX: x }, { translateY: y }] } as ViewStyle;
  return <View {...others} style={[style, !prefersReducedMotion() && gliding, place]} />;
}

// Transitions are known to react-native-web, but not to React Native's types.
const gliding = {
  transitionProperty: 'transform, opacity, visibility',
  transitionDuration: '300ms',
  transitionTimingFunction: 'cubic-bezier(0.2, 0.9, 0.3, 1.1)',
} as ViewStyle;
