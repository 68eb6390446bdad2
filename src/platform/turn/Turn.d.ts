import type { ReactElement, ReactNode } from 'react';
import type { ViewProps } from 'react-native';

export interface TurnProps extends Omit<ViewProps, 'children'> {
  readonly front: ReactNode;
  readonly back: ReactNode;
  readonly isTurned: boolean;
}

/**
 * A view with two sides that flips around its vertical axis; without animation if the customer prefers reduced motion.
 */
export function Turn(props: TurnProps): ReactElement;
