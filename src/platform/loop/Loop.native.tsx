import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { prefersReducedMotion } from '../modal/Motion';
import type { LoopProps } from './Loop';

const EASE_IN = Easing.bezier(0.42, 0, 1, 1);
const REST = [0, 0] as const;
const MID_ROUND = 0.5;

export function Loop({ round, style, ...others }: LoopProps) {
  const [progress] = useState(() => new Animated.Value(MID_ROUND));

  useEffect(() => {
    if (prefersReducedMotion()) return undefined;
    progress.setValue(0);
    const animation = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: round.durationMs,
        easing: round.isSlowAtFirst ? EASE_IN : Easing.linear,
        useNativeDriver: true,
      }),
    );
    animation.start();
    return () => animation.stop();
  }, [progress, round]);

  const follow = <T extends number | string>(values: readonly T[]) =>
    progress.interpolate({
      inputRange: values.map((_, step) => step / (values.length - 1)),
      outputRange: [...values] as number[],
    });
  const transform = [
    { translateX: follow(round.x ?? REST) },
    { translateY: follow(round.y ?? REST) },
    { rotate: follow((round.turn ?? REST).map((degrees) => `${degrees}deg`)) },
  ];
  return <Animated.View {...others} style={[style, { transform }]} />;
}
