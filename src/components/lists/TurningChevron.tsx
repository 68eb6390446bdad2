/*
 * Rotates an icon between its normal position and `degrees` by animating one value between 0 and
 * 1.
 */
import { useEffect, useState } from 'react';
import { Animated, type ColorValue, Platform } from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';
import type { IconName } from '@/theme/icons/iconList';

import { ZOVIcon } from '../text/ZOVIcon';

interface Props {
  readonly name: IconName;
  readonly size: number;
  readonly color: ColorValue;
  /** Rotation while `isTurned` is true. */
  readonly degrees: number;
  readonly isTurned: boolean;
}

const TURN_MS = 250;

/** Chevron of a section, which turns when the section opens or closes. */
export function TurningChevron({ degrees, isTurned, ...icon }: Props) {
  // Created once and already at its end position, so nothing turns on mount.
  const [turn] = useState(() => new Animated.Value(isTurned ? 1 : 0));
  useEffect(() => {
    const animation = Animated.timing(turn, {
      toValue: isTurned ? 1 : 0,
      duration: prefersReducedMotion() ? 0 : TURN_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    // A change halfway stops this animation, and the next one goes on from the angle reached.
    animation.start();
    return () => animation.stop();
  }, [turn, isTurned]);
  // With -90 degrees, a value of 0.5 gives -45deg.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${degrees}deg`] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <ZOVIcon {...icon} />
    </Animated.View>
  );
}
