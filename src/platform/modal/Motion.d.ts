import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

import type { MotionName } from './motions';

export interface MotionProps extends ViewProps {
  /** Plays when the view appears and whenever the name changes. */
  play: MotionName;
  durationMs?: number | undefined;
  delayMs?: number | undefined;
}

/** A view that moves into its place, at once where the system is set to reduce motion. */
export function Motion(props: MotionProps): ReactElement;

export function prefersReducedMotion(): boolean;
