import type { ReactElement } from 'react';

export interface VectorProps {
  /** SVG elements in a view box of `grid`; "currentColor" in them stands for `fill`. */
  markup: string;
  grid: readonly [width: number, height: number];
  fill?: string | undefined;
  /** Default line width, in units of the grid. */
  strokeWidth?: number | undefined;
  width?: number | string | undefined;
  height?: number | string | undefined;
}

/** A vector drawing. Shapes without a colour are filled with `fill`. */
export function Vector(props: VectorProps): ReactElement;
