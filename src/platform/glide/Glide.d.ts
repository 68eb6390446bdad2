import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

export interface GlideProps extends ViewProps {
  /** Offset from the view's position, in points. */
  x?: number | undefined;
  y?: number | undefined;
  opacity?: number | undefined;
}

/**
 * A view that animates to a new offset and opacity off the JavaScript thread; without animation if the customer prefers
 * reduced motion.
 */
export function Glide(props: GlideProps): ReactElement;
