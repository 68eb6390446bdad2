import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { prefersReducedMotion } from '../modal/Motion';
import type { TurnProps } from './Turn';

export function Turn({ front, back, isTurned, ...others }: TurnProps) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const toValue = isTurned ? 1 : 0;
    if (prefersReducedMotion()) turn.setValue(toValue);
    else Animated.spring(turn, { toValue, friction: 10, useNativeDriver: true }).start();
  }, [turn, isTurned]);
  const side = (from: number) => {
    const rotateY = turn.interpolate({ inputRange: [0, 1], outputRange: [`${from}deg`, `${from + 180}deg`] });
    return [StyleSheet.absoluteFill, styles.side, { transform: [{ perspective: 2000 }, { rotateY }] }];
  };
  const isHidden = (hidden: boolean) =>
    ({
      accessibilityElementsHidden: hidden,
      importantForAccessibility: hidden ? 'no-hide-descendants' : 'auto',
    }) as const;
  return (
    <View {...others}>
      <Animated.View {...isHidden(isTurned)} style={side(0)}>
        {front}
      </Animated.View>
      <Animated.View {...isHidden(!isTurned)} style={side(180)}>
        {back}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ side: { backfaceVisibility: 'hidden' } });
