import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

/** An endless animation. The values of a list are spread evenly over one round. */
export interface Round {
  readonly durationMs: number;
  /** Whether each round starts slowly (ease-in). */
  readonly isSlowAtFirst?: boolean;
  /** Offsets in points. */
  readonly x?: readonly number[];
  readonly y?: readonly number[];
  /** Angles in degrees. */
  readonly turn?: readonly number[];
}

export interface LoopProps extends ViewProps {
  /** Must be memoised: a new object restarts the animation. */
  readonly round: Round;
}

/**
 * A view with an endless animation off the JavaScript thread. If the customer prefers reduced motion, it rests at the
 * middle of a round.
 */
export function Loop(props: LoopProps): ReactElement;
