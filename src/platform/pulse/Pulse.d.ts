import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PulseProps {
  style: StyleProp<ViewStyle>;
  /** The time from invisible to visible, and that of the way back. */
  durationMs: number;
}

/** A view that comes and goes without end, off the JavaScript thread. */
export function Pulse(props: PulseProps): ReactElement;
