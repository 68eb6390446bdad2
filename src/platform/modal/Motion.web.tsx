/*
 * Plays entry motions as CSS keyframes, built once from the shared motion table when the module
 * loads. Rendering only picks the style by name and adds the timing, so a new name brings a new
 * animation and plays it.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { MotionProps } from './Motion';
import { type MotionName, motions } from './motions';

const EASE_OUT = 'cubic-bezier(0.2, 0.8, 0.2, 1)';

/**
 * Counts as false where matchMedia doesn't exist.
 */
export const prefersReducedMotion = () => !!globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches;

/** Animated by CSS, which also runs while the JavaScript thread is busy. */
export function Motion({ play, durationMs = 250, delayMs = 0, style, ...others }: MotionProps) {
  // Reduced motion keeps only the final opacity, without any shift or scale.
  const motion = prefersReducedMotion()
    ? { opacity: motions[play].opacity[1] }
    : [styles[play], { animationDuration: `${durationMs}ms`, animationDelay: `${delayMs}ms` } as ViewStyle];
  return <View {...others} style={[style, motion]} />;
}

// react-native-web supports keyframes, but React Native's types don't have them.
const keyframes = ({ opacity, up, left, scale }: (typeof motions)[MotionName]) =>
  ({
    animationKeyframes: {
      from: {
        opacity: opacity[0],
        transform: `translate(${left}px, ${up === 'all' ? '100%' : `${up}px`}) scale(${scale})`,
      },
      to: { opacity: opacity[1], transform: 'none' },
    },
    animationTimingFunction: EASE_OUT,
    animationFillMode: 'both',
  }) as ViewStyle;

/**
 * The fill mode holds the starting pose during a delay and the final one afterwards. A shift of
 * 'all' becomes 100%, which CSS takes from the view's own height.
 */
const styles = StyleSheet.create({
  fadeIn: keyframes(motions.fadeIn),
  fadeOut: keyframes(motions.fadeOut),
  fadeInUp: keyframes(motions.fadeInUp),
  fadeInDown: keyframes(motions.fadeInDown),
  fadeInLeftwards: keyframes(motions.fadeInLeftwards),
  slideInUp: keyframes(motions.slideInUp),
  zoomIn: keyframes(motions.zoomIn),
  popIn: keyframes(motions.popIn),
});
