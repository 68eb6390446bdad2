import type { ComponentType } from 'react';

import { Vector } from '@/platform/vector/Vector';
import { joinTables } from '@/utils/joinTables';

export interface DrawingProps {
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

/** One-colour icon on a grid of 24: the path of its lines, or that and the path of its filled shapes. */
export type Glyph = string | readonly [lines: string, filled: string];

function glyphArt(glyph: Glyph): Art {
  const [lines, filled] = typeof glyph === 'string' ? [glyph, ''] : glyph;
  const pen = 'fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round"';
  return {
    grid: [24, 24],
    markup:
      (filled && `<path fill="currentColor" fill-rule="evenodd" d="${filled}"/>`) +
      (lines && `<path ${pen} d="${lines}"/>`),
  };
}

export function glyphs<Name extends string>(table: Readonly<Record<Name, Glyph>>) {
  const made = joinTables() as Record<Name, Drawing>;
  for (const name of Object.keys(table) as Name[]) made[name] = drawing(() => glyphArt(table[name]));
  return made;
}
