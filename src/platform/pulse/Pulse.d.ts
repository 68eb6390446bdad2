import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PulseProps {
  style: StyleProp<ViewStyle>;
  /** Duration of the fade-in, and of the fade-out. */
  durationMs: number;
}

/** A view that fades in and out endlessly, off the JavaScript thread. */
export function Pulse(props: PulseProps): ReactElement;
