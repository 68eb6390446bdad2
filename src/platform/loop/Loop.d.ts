import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

/** A movement without end. Each list is spread evenly over a round. */
export interface Round {
  readonly durationMs: number;
  /** Begins each round slowly. */
  readonly isSlowAtFirst?: boolean;
  /** In points. */
  readonly x?: readonly number[];
  readonly y?: readonly number[];
  /** In degrees. */
  readonly turn?: readonly number[];
}

export interface LoopProps extends ViewProps {
  /** A new record starts the movement anew. */
  readonly round: Round;
}

/** A view that moves without end, off the JavaScript thread. Where motion is reduced it stands as in mid-round. */
export function Loop(props: LoopProps): ReactElement;
