import type { ReactElement } from 'react';

export interface VectorProps {
  /** SVG elements on a grid of `grid[0]` by `grid[1]`; "currentColor" in them stands for `fill`. */
  markup: string;
  grid: readonly [width: number, height: number];
  fill?: string | undefined;
  /** For lines that have no width of their own, on the grid's scale. */
  strokeWidth?: number | undefined;
  width?: number | string | undefined;
  height?: number | string | undefined;
}

/** A vector drawing. Shapes without a colour of their own are painted with `fill`. */
export function Vector(props: VectorProps): ReactElement;
