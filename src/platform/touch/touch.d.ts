import type { Ref } from 'react';
import type { HostInstance, TouchableOpacityProps } from 'react-native';

export interface TouchHelp extends Pick<TouchableOpacityProps, 'accessibilityRole' | 'hitSlop' | 'onLayout'> {
  ref?: Ref<HostInstance> | undefined;
}

/**
 * Returns props that make a touchable easy to reach: a hit area of at least 44 points, and in a browser the keys that
 * press it.
 */
export declare function useTouchProps(given: TouchHelp): TouchHelp;

/** Sets the colour of the focus ring in a browser. Phones draw their own. */
export declare function drawFocusRing(color: string): void;
