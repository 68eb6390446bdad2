import { View, type ViewStyle } from 'react-native';

import { prefersReducedMotion } from '../modal/Motion';
import type { GlideProps } from './Glide';

export function Glide({ x = 0, y = 0, opacity = 1, style, ...others }: GlideProps) {
  // An invisible view must not receive the focus, nor a view on a hidden screen.
  const visibility = opacity === 0 ? 'hidden' : 'inherit';
  const place = { opacity, visibility, transform: [{ translateX: x }, { translateY: y }] } as ViewStyle;
  return <View {...others} style={[style, !prefersReducedMotion() && gliding, place]} />;
}

// react-native-web supports transitions, but React Native's types don't have them.
const gliding = {
  transitionProperty: 'transform, opacity, visibility',
  transitionDuration: '300ms',
  transitionTimingFunction: 'cubic-bezier(0.2, 0.9, 0.3, 1.1)',
} as ViewStyle;
