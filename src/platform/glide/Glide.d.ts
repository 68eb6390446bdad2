import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

export interface GlideProps extends ViewProps {
  /** Points by which the view is moved from its place. */
  x?: number | undefined;
  y?: number | undefined;
  opacity?: number | undefined;
}

/** A view that glides to a new position and opacity, off the JavaScript thread; at once where motion is reduced. */
export function Glide(props: GlideProps): ReactElement;
