import type { Ref } from 'react';
import type { HostInstance, TouchableOpacityProps } from 'react-native';

export interface TouchHelp extends Pick<TouchableOpacityProps, 'accessibilityRole' | 'hitSlop' | 'onLayout'> {
  ref?: Ref<HostInstance> | undefined;
}

/**
 * The props with which a touchable is easy to reach: what is smaller than a fingertip gets that much room to be hit,
 * and in a browser the keyboard presses whatever it can reach.
 */
export declare function useTouchProps(given: TouchHelp): TouchHelp;

/** In a browser, the ring round what the keyboard has reached. A phone draws its own. */
export declare function drawFocusRing(color: string): void;
