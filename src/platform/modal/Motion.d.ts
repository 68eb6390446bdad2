import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

import type { MotionName } from './motions';

export interface MotionProps extends ViewProps {
  /** Played on mount and whenever the name changes. */
  play: MotionName;
  durationMs?: number | undefined;
  delayMs?: number | undefined;
}

/** A view with an entry animation; without animation if the customer prefers reduced motion. */
export function Motion(props: MotionProps): ReactElement;

export function prefersReducedMotion(): boolean;
