import { useLayoutEffect, useState } from 'react';
import { Animated, type ColorValue, type StyleProp, type TextStyle } from 'react-native';

import { getText } from '@/core/getText';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';

interface FieldLabelProps {
  text: string | undefined;
  /** Whether the label covers the empty field and moves up for the entered text. Otherwise it always stands above. */
  float: boolean;
  isUp: boolean;
  /** Whether the field has text, which a moving label would cross. */
  hasText: boolean;
  colors: readonly [atRest: ColorValue, up: ColorValue];
  style: StyleProp<TextStyle>;
}

const FLOAT_MS = 200;

export function FieldLabel({ text, float, isUp, hasText, colors, style }: FieldLabelProps) {
  const [progress] = useState(() => new Animated.Value(isUp ? 1 : 0));
  useLayoutEffect(() => {
    const duration = hasText || prefersReducedMotion() ? 0 : FLOAT_MS;
    // Font size and layout position can't be animated off the JavaScript thread.
    const animation = Animated.timing(progress, { toValue: isUp ? 1 : 0, duration, useNativeDriver: false });
    animation.start();
    return () => animation.stop();
  }, [progress, isUp, hasText]);

  const from = <T extends number | string>(atRest: T, up: T) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [atRest, up] as number[] });
  const floating = float && { top: from(22, 0), fontSize: from(20, 16) };

  return (
    <Animated.Text
      // Screen readers read the input's own label.
      aria-hidden
      numberOfLines={1}
      allowFontScaling={false}
      style={[styles.label, floating, { color: from(String(colors[0]), String(colors[1])) }, style]}
    >
      {getText(text)}
    </Animated.Text>
  );
}

const styles = createStyles({
  label: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    fontSize: 16,
    fontFamily: '$primaryFont',
    pointerEvents: 'none',
  },
});
