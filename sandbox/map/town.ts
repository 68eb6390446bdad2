import { filled, ground, Path, type Point, SIZE, stroked, type Tile } from './tile.ts';

/** Pale colours, so that markers stand out. */
const paint = {
  block: '#eceeef',
  house: '#e0e4e7',
  park: '#cfe9cf',
  water: '#b7dcf0',
  road: '#ffffff',
  roadEdge: '#dfe3e6',
  highway: '#fbe3a2',
  highwayEdge: '#ecc977',
};

// A made-up town: one grid of blocks covers the whole world, rotated and slightly bent. Wider roads lie between groups
// of blocks and are visible from lower zoom levels.
const BLOCK_AT_ZOOM_16 = 72;
const [COS, SIN] = [Math.cos(0.22), Math.sin(0.22)];
const bend = (along: number) => 1.2 * Math.sin(along * 0.09) + 6 * Math.sin(along * 0.013);
const WIDEST_BEND = 8;

/** Width of a park in blocks. */
const SQUARE = 3;
const RIVER = 144;
const roads = [
  { every: SQUARE, width: 0.17, thinnest: 1 },
  { every: 9, width: 0.26, thinnest: 2 },
  { every: 36, width: 0.42, thinnest: 2.5, isHighway: true },
  { every: 144, width: 0.5, thinnest: 3, isHighway: true },
];

/** Returns the grid's position on a tile: the size of a block, and the rows and columns that may be visible. */
function grid({ x, y, z }: Tile) {
  const block = BLOCK_AT_ZOOM_16 * 2 ** (z - 16);
  const corners = [0, 1].flatMap((right) =>
    [0, 1].map((low) => {
      const [a, b] = [((x + right) * SIZE) / block, ((y + low) * SIZE) / block];
      return { u: a * COS + b * SIN, v: b * COS - a * SIN };
    }),
  );
  const [us, vs] = [corners.map(({ u }) => u), corners.map(({ v }) => v)];
  return {
    block,
    left: Math.floor(Math.min(...us)) - WIDEST_BEND,
    right: Math.ceil(Math.max(...us)) + WIDEST_BEND,
    top: Math.floor(Math.min(...vs)) - WIDEST_BEND,
    bottom: Math.ceil(Math.max(...vs)) + WIDEST_BEND,
    at: (across: number, down: number): Point => {
      const [u, v] = [across + bend(down), down + bend(across + 100)];
      return [(u * COS - v * SIN) * block - x * SIZE, (u * SIN + v * COS) * block - y * SIZE];
    },
  };
}
type Grid = ReturnType<typeof grid>;

export function drawTown(tile: Tile) {
  const town = grid(tile);
  return [ground(paint.block), drawSquares(town), drawRivers(town), drawRoads(town)].join('');
}

/** Parks, houses and small streets. */
function drawSquares({ block, left, right, top, bottom, at }: Grid) {
  if (block < 4) return '';
  const [parks, houses, streets] = [new Path(), new Path(), new Path()];
  for (const u of steps(left - SQUARE, right, SQUARE)) {
    for (const v of steps(top - SQUARE, bottom, SQUARE)) {
      const chance = dice(u, v);
      if (chance < 0.05) {
        addArea(parks, at, u, v, SQUARE, SQUARE);
        continue;
      }
      if (block > 44) addHouses(houses, at, u, v);
      if (block < 12) continue;
      for (const inner of [1, 2]) {
        if (chance < 0.85) streets.line(along(v, v + SQUARE, 1, (place) => at(u + inner, place)));
        if (chance > 0.25) streets.line(along(u, u + SQUARE, 1, (place) => at(place, v + inner)));
      }
    }
  }
  const edge = block > 30 ? paint.roadEdge : undefined;
  return filled(parks, paint.park) + filled(houses, paint.house) + road(streets, Math.max(1, 0.11 * block), edge);
}

/** Adds two rows of three houses to each block, along its streets. */
function addHouses(path: Path, at: Grid['at'], u: number, v: number) {
  for (let row = 0; row < 2 * SQUARE; row++) {
    for (let column = 0; column < 3 * SQUARE; column++) {
      const depth = 0.22 + 0.12 * dice(u + column, v + row);
      const top = row / 2 + (row % 2 ? 0.36 - depth : 0.14);
      const [left, width] = column % 3 === 1 ? [0.03, 0.27] : [column % 3 ? 0.03 : 0.12, 0.18];
      addArea(path, at, u + column / 3 + left, v + top, width, depth);
    }
  }
}

function drawRivers({ block, left, right, top, bottom, at }: Grid) {
  const river = new Path();
  for (const v of steps(top - RIVER, bottom, RIVER)) {
    river.line(along(left, right, SQUARE, (place) => at(place, v + 70 + 16 * Math.sin(place * 0.027 + v))));
  }
  return stroked(river, paint.water, Math.max(3, 0.9 * block));
}

function drawRoads({ block, left, right, top, bottom, at }: Grid) {
  const bit = Math.max(1, Math.round(8 / block));
  return roads
    .map(({ every, width, thinnest, isHighway }) => {
      const apart = every * block;
      if (apart < 14) return '';
      const path = new Path();
      for (const u of steps(left, right, every)) path.line(along(top, bottom, bit, (place) => at(u, place)));
      for (const v of steps(top, bottom, every)) path.line(along(left, right, bit, (place) => at(place, v)));
      const [fill, edge] = isHighway && apart > 80 ? [paint.highway, paint.highwayEdge] : [paint.road, paint.roadEdge];
      return road(path, Math.max(thinnest, width * block), edge, fill);
    })
    .join('');
}

const road = (path: Path, width: number, edge?: string, fill = paint.road) =>
  (edge ? stroked(path, edge, width + 1.5) : '') + stroked(path, fill, width);

/** Returns points at the same positions for every tile, so that lines continue on the next one. */
function along(from: number, to: number, bit: number, point: (place: number) => Point) {
  const points: Point[] = [];
  for (let place = Math.floor(from / bit) * bit; place < to + bit; place += bit) points.push(point(place));
  return points;
}

const addArea = (path: Path, at: Grid['at'], u: number, v: number, width: number, height: number) =>
  path.area([at(u, v), at(u + width, v), at(u + width, v + height), at(u, v + height)]);

/** Yields the multiples of `every` within a range. */
function* steps(from: number, to: number, every: number) {
  for (let value = Math.ceil(from / every) * every; value <= to; value += every) yield value;
}

/** Returns a number from 0 to 1 that is always the same for a place. */
function dice(u: number, v: number) {
  const noise = Math.sin(u * 12.9898 + v * 78.233) * 43758.5453;
  return noise - Math.floor(noise);
}
