import type { ComponentType } from 'react';

import { Vector } from './Vector';

interface DrawingProps {
  fill?: string;
  width?: number | string;
  height?: number | string;
}

/** A vector image. Its props override the defaults. */
export type Drawing = ComponentType<DrawingProps>;

export interface Art {
  /** SVG elements. Shapes without a colour, or with "currentColor", take the colour of `fill`. */
  markup: string;
  /** Size of the view box, and the default size in points. */
  grid: readonly [width: number, height: number];
  fill?: string;
}

/** Creates a drawing whose SVG is built when it is first rendered. */
export function drawing(getArt: () => Art): Drawing {
  let art: Art | undefined;
  return function Icon({ fill, width, height }) {
    art ??= getArt();
    return (
      <Vector
        markup={art.markup}
        grid={art.grid}
        fill={fill ?? art.fill}
        strokeWidth={lineWidth(width ?? height)}
        width={width ?? art.grid[0]}
        height={height ?? art.grid[1]}
      />
    );
  };
}

/** Line width for an icon's size. Grows more slowly than the icon: small icons stay legible, large ones light. */
const lineWidth = (size: unknown) => (typeof size === 'number' && size > 0 ? 1.75 * (26 / size) ** 0.35 : 1.75);
