/*
 * Springs a view to its offset and opacity, with a separate animated value for each of the three
 * numbers.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { prefersReducedMotion } from '../modal/Motion';
import type { GlideProps } from './Glide';

function useGlide(toValue: number) {
  // Created once, at the first target, so the view appears in place and only later changes move
  // it.
  const [value] = useState(() => new Animated.Value(toValue));
  useEffect(() => {
    if (prefersReducedMotion()) value.setValue(toValue);
    else Animated.spring(value, { toValue, useNativeDriver: true }).start();
  }, [value, toValue]);
  return value;
}

export function Glide({ x = 0, y = 0, opacity = 1, style, ...others }: GlideProps) {
  const place = { opacity: useGlide(opacity), transform: [{ translateX: useGlide(x) }, { translateY: useGlide(y) }] };
  return <Animated.View {...others} style={[style, place]} />;
}
