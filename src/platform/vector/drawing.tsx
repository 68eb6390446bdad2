import type { ComponentType } from 'react';

import { Vector } from './Vector';

interface DrawingProps {
  fill?: string;
  width?: number | string;
  height?: number | string;
}

/** A vector picture that takes a colour and a size; what is passed wins over its own defaults. */
export type Drawing = ComponentType<DrawingProps>;

export interface Art {
  /** SVG elements. Those without a colour, and those in "currentColor", follow the colour that is passed. */
  markup: string;
  /** The size of the grid it is drawn on, and its own when none is passed. */
  grid: readonly [width: number, height: number];
  fill?: string;
}

/** A drawing whose SVG is built lazily, when it is first shown. */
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

/** Lines grow more slowly than the icon: small icons stay readable, large ones light. */
const lineWidth = (size: unknown) => (typeof size === 'number' && size > 0 ? 1.75 * (26 / size) ** 0.35 : 1.75);
