/** A square of the map: zoom level `z`, and its column and row in the world's grid. */
export interface Tile {
  readonly x: number;
  readonly y: number;
  readonly z: number;
}

/** Width and height in pixels. */
export const SIZE = 256;

export type Point = readonly [x: number, y: number];

const written = ([x, y]: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;

/** An SVG path that leaves out areas beside the tile. */
export class Path {
  data = '';

  line(points: readonly Point[]) {
    this.data += `M${points.map(written).join('L')}`;
  }

  area(corners: readonly Point[]) {
    const isBeside = [0, 1].some((axis) => {
      const places = corners.map((corner) => corner[axis]!);
      return Math.max(...places) < 0 || Math.min(...places) > SIZE;
    });
    if (!isBeside) this.data += `M${corners.map(written).join('L')}Z`;
  }
}

export const ground = (color: string) => `<rect width="${SIZE}" height="${SIZE}" fill="${color}"/>`;

export const filled = ({ data }: Path, color: string) => `<path d="${data}" fill="${color}"/>`;

export const stroked = ({ data }: Path, color: string, width: number) =>
  `<path d="${data}" fill="none" stroke="${color}" stroke-width="${width.toFixed(1)}" stroke-linejoin="round"/>`;
