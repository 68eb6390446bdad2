import { Animated } from 'react-native';

/** In a file of its own, so that only a screen whose bar moves loads the animations. */
export const MovingView = Animated.View;
