import type { ReactElement, ReactNode } from 'react';
import type { ViewProps } from 'react-native';

export interface TurnProps extends Omit<ViewProps, 'children'> {
  readonly front: ReactNode;
  readonly back: ReactNode;
  readonly isTurned: boolean;
}

/** A view with a back, turned about its upright axis; at once where motion is reduced. */
export function Turn(props: TurnProps): ReactElement;
