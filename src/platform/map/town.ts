/*
 * Paints one tile of an invented town from nothing but the tile's position and zoom. The grid
 * turns tile corners into block coordinates, and its function "at" turns block coordinates back
 * into pixels on the tile. Blocks are counted over the whole world and chance depends on position
 * alone, so neighbouring tiles agree along their shared edge without knowing of one another.
 * Layers are painted from the ground up, and the size of a block in pixels decides which details
 * appear.
 */
import type { Tile } from './ground';

/** Light enough that markers stand out. */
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

// A made-up town: one grid of blocks over the whole world, turned and bent a little. Every so many blocks comes a road
// of a higher rank, which shows from further away.
const BLOCK_AT_ZOOM_16 = 72;
const [COS, SIN] = [Math.cos(0.22), Math.sin(0.22)];
const bend = (along: number) => 1.2 * Math.sin(along * 0.09) + 6 * Math.sin(along * 0.013);
/**
 * Must stay above the largest bend, 1.2 + 6 = 7.2 blocks, or lines that curve into a tile would be
 * missing from it.
 */
const WIDEST_BEND = 8;

/** The side of a park, in blocks. */
const SQUARE = 3;
const RIVER = 144;
/**
 * Ordered by rank, since later entries are painted over earlier ones. A multiple of 144 is also
 * one of 36, 9 and 3, so a highway covers the smaller roads on its own line.
 */
const roads = [
  { every: SQUARE, width: 0.17, thinnest: 1 },
  { every: 9, width: 0.26, thinnest: 2 },
  { every: 36, width: 0.42, thinnest: 2.5, isHighway: true },
  { every: 144, width: 0.5, thinnest: 3, isHighway: true },
];

type Point = [x: number, y: number];

/** Where the grid lies on a tile: how large a block is, and the rows and columns that may show. */
function grid({ x, y, z, size }: Tile) {
  // Doubles with the zoom and grows with the tile: 72 pixels at zoom 16 and size 256, 144 at zoom
  // 17 or at size 512.
  const block = BLOCK_AT_ZOOM_16 * 2 ** (z - 16) * (size / 256);
  // The grid is turned against the tile, so the extremes of u and v lie at the tile's corners.
  const corners = [0, 1].flatMap((right) =>
    [0, 1].map((low) => {
      const [a, b] = [((x + right) * size) / block, ((y + low) * size) / block];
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
      // The shift by 100 keeps the two directions from bending alike.
      const [u, v] = [across + bend(down), down + bend(across + 100)];
      // Turns back what the corners were turned by, then subtracts the tile's origin to get pixels
      // on this tile.
      return [(u * COS - v * SIN) * block - x * size, (u * SIN + v * COS) * block - y * size];
    },
  };
}
type Grid = ReturnType<typeof grid>;

export function drawTown(canvas: CanvasRenderingContext2D, tile: Tile) {
  const town = grid(tile);
  canvas.fillStyle = paint.block;
  canvas.fillRect(0, 0, tile.size, tile.size);
  canvas.lineJoin = 'round';
  // The order matters: rivers cover houses and parks, and roads cross over the rivers.
  drawSquares(canvas, town);
  drawRivers(canvas, town);
  drawRoads(canvas, town);
}

/** Parks, houses and small streets. */
function drawSquares(canvas: CanvasRenderingContext2D, town: Grid) {
  const { block, at } = town;
  if (block < 4) return;
  const [parks, houses, streets] = [new Path2D(), new Path2D(), new Path2D()];
  // Starts one square early, so that a square reaching in from outside is drawn too.
  for (const u of steps(town.left - SQUARE, town.right, SQUARE)) {
    for (const v of steps(town.top - SQUARE, town.bottom, SQUARE)) {
      const chance = dice(u, v);
      // One number decides the whole square. Below 0.05 it is a park; up to 0.25 its streets run
      // only along v, from 0.85 only along u, and in between both ways.
      if (chance < 0.05) {
        addArea(parks, at, u, v, SQUARE, SQUARE);
        continue;
      }
      if (block > 44) addHouses(houses, at, u, v);
      if (block < 12) continue;
      for (const inner of [1, 2]) {
        if (chance < 0.85) addLine(streets, v, v + SQUARE, 1, (along) => at(u + inner, along));
        if (chance > 0.25) addLine(streets, u, u + SQUARE, 1, (along) => at(along, v + inner));
      }
    }
  }
  canvas.fillStyle = paint.park;
  canvas.fill(parks);
  canvas.fillStyle = paint.house;
  canvas.fill(houses);
  stroke(canvas, streets, Math.max(1, 0.11 * block), paint.road, block > 30 ? paint.roadEdge : undefined);
}

/** Two rows of three houses in each block, along its streets. */
function addHouses(path: Path2D, at: Grid['at'], u: number, v: number) {
  for (let row = 0; row < 2 * SQUARE; row++) {
    for (let column = 0; column < 3 * SQUARE; column++) {
      const depth = 0.22 + 0.12 * dice(u + column, v + row);
      // Even rows start 0.14 from the block's upper edge, odd rows end 0.14 from its lower one.
      // Depths stay between 0.22 and 0.34, so the backs keep a gap: at most 0.48 against at least
      // 0.52.
      const top = row / 2 + (row % 2 ? 0.36 - depth : 0.14);
      const [left, width] = column % 3 === 1 ? [0.03, 0.27] : [column % 3 ? 0.03 : 0.12, 0.18];
      addArea(path, at, u + column / 3 + left, v + top, width, depth);
    }
  }
}

function drawRivers(canvas: CanvasRenderingContext2D, { block, left, right, top, bottom, at }: Grid) {
  const river = new Path2D();
  for (const v of steps(top - RIVER, bottom, RIVER)) {
    // A river swings between 54 and 86 blocks past its multiple of 144, so starting one multiple
    // above the tile is enough. Adding v to the sine gives the rivers different curves.
    addLine(river, left, right, SQUARE, (along) => at(along, v + 70 + 16 * Math.sin(along * 0.027 + v)));
  }
  stroke(canvas, river, Math.max(3, 0.9 * block), paint.water);
}

function drawRoads(canvas: CanvasRenderingContext2D, { block, left, right, top, bottom, at }: Grid) {
  // Small blocks need fewer points for a curve that still looks smooth.
  const bit = block < 6 ? SQUARE : 1;
  for (const { every, width, thinnest, isHighway } of roads) {
    const apart = every * block;
    // Leaves out ranks whose lines would crowd. At zoom 12 and size 256 a block is 4.5 pixels:
    // roads every 3 blocks would be 13.5 apart and are skipped, those every 9 are drawn.
    if (apart < 14) continue;
    const path = new Path2D();
    for (const u of steps(left, right, every)) addLine(path, top, bottom, bit, (along) => at(u, along));
    for (const v of steps(top, bottom, every)) addLine(path, left, right, bit, (along) => at(along, v));
    const [fill, edge] = isHighway && apart > 80 ? [paint.highway, paint.highwayEdge] : [paint.road, paint.roadEdge];
    stroke(canvas, path, Math.max(thinnest, width * block), fill, edge);
  }
}

function stroke(canvas: CanvasRenderingContext2D, path: Path2D, width: number, fill: string, edge?: string) {
  // The edge goes first and 1.5 wider, leaving a rim of 0.75 on both sides. As the path holds all
  // lines of a rank, the fill also clears the rims inside crossings.
  for (const [color, extra] of [[edge, 1.5] as const, [fill, 0] as const]) {
    if (!color) continue;
    canvas.lineWidth = width + extra;
    canvas.strokeStyle = color;
    canvas.stroke(path);
  }
}

function addLine(path: Path2D, from: number, to: number, bit: number, point: (along: number) => Point) {
  path.moveTo(...point(from));
  for (let along = from + bit; along < to; along += bit) path.lineTo(...point(along));
  // Ends exactly at the limit, even where the step doesn't divide the length.
  path.lineTo(...point(to));
}

function addArea(path: Path2D, at: Grid['at'], u: number, v: number, width: number, height: number) {
  path.moveTo(...at(u, v));
  for (const corner of [at(u + width, v), at(u + width, v + height), at(u, v + height)]) path.lineTo(...corner);
  path.closePath();
}

/** The multiples of a number within a range. */
function* steps(from: number, to: number, every: number) {
  // From -10 to 5 by 3 this gives -9, -6, -3, 0 and 3. Counting from zero rather than from the
  // tile's edge puts the lines in the same places on all tiles.
  for (let value = Math.ceil(from / every) * every; value <= to; value += every) yield value;
}

/** Always the same number from 0 to 1 for the same place. */
function dice(u: number, v: number) {
  // Keeps the fraction of a large, fast-changing value. Subtracting the floor makes it positive
  // for negative values too.
  const noise = Math.sin(u * 12.9898 + v * 78.233) * 43758.5453;
  return noise - Math.floor(noise);
}
